import { FieldName } from '@core/database/FieldName'
import { ListingEditPermissionsKey } from '@service/wrapper-listings/ListingEditPermissionsKey'
import { useSetAtom } from 'jotai'
import * as building from '../../../fields/unit-details/buildingAtoms'
import { detailsMember } from '../../../fields/unit-details/detailsUIAtom'
import { useTexts } from '../../../texts/useTexts'
import { NumberField } from '../../frame/NumberField'
import { CountField } from '../controls/CountField'
import { Section } from '../controls/Section'

const LiftCargoComponent = () => (
  <CountField
    id="test-cargo-lifts"
    label="total_cargo_lifts"
    fieldName={FieldName.UnitDetailsLiftCargo}
    fieldKey={ListingEditPermissionsKey.TotalCargoLifts}
    valueAtom={detailsMember('liftCargo')}
    setAtom={building.setLiftCargoActionAtom}
    max={99}
  />
)

const LiftPassengerComponent = () => (
  <CountField
    id="test-passenger-lifts"
    label="total_passenger_lifts"
    fieldName={FieldName.UnitDetailsLiftTotalPassenger}
    fieldKey={ListingEditPermissionsKey.TotalPassengerLifts}
    valueAtom={detailsMember('liftPassenger')}
    setAtom={building.setLiftPassengerActionAtom}
    max={99}
  />
)

const LiftCapacityComponent = () => (
  <NumberField
    id="test-lift-capacity"
    label="maximum_lift_capacity"
    fieldName={FieldName.UnitDetailsLiftCapacity}
    fieldKey={ListingEditPermissionsKey.MaximumLiftCapacity}
    valueAtom={detailsMember('liftCapacity')}
    onChange={useSetAtom(building.setLiftCapacityActionAtom)}
    maxDigits={6}
    suffix={useTexts()('lift_capacity_unit')}
  />
)

export const Lift = () => (
  <Section when={detailsMember('isLiftVisible')} title="lift" id="test-lift" isOptional gap="x4">
    <LiftCargoComponent />
    <LiftPassengerComponent />
    <LiftCapacityComponent />
  </Section>
)

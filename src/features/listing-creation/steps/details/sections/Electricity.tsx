import { FieldName } from '@core/database/FieldName'
import { ListingEditPermissionsKey } from '@service/wrapper-listings/ListingEditPermissionsKey'
import { useSetAtom } from 'jotai'
import {
  setElectricityPhaseActionAtom,
  setElectricitySupplyActionAtom
} from '../../../fields/unit-details/buildingAtoms'
import { detailsMember } from '../../../fields/unit-details/detailsUIAtom'
import { electricityPhaseAtom } from '../../../fields/unit-details/options'
import { useTexts } from '../../../texts/useTexts'
import { NumberField } from '../../frame/NumberField'
import { ChipsField } from '../controls/ChipsField'
import { Section } from '../controls/Section'

const ElectricityPhaseComponent = () => (
  <ChipsField
    id="test-electricity-phase"
    label="electricity_phase"
    fieldName={FieldName.UnitDetailsElectricityPhase}
    fieldKey={ListingEditPermissionsKey.ElectricityPhase}
    valueAtom={detailsMember('electricityPhase')}
    optionsAtom={electricityPhaseAtom}
    setAtom={setElectricityPhaseActionAtom}
  />
)

const ElectricitySupplyComponent = () => (
  <NumberField
    id="test-electricity-supply"
    label="electricity_supply"
    fieldName={FieldName.UnitDetailsElectricitySupply}
    fieldKey={ListingEditPermissionsKey.ElectricitySupply}
    valueAtom={detailsMember('electricitySupply')}
    onChange={useSetAtom(setElectricitySupplyActionAtom)}
    maxDigits={6}
    suffix={useTexts()('electricity_unit')}
  />
)

export const Electricity = () => (
  <Section when={detailsMember('isElectricityVisible')} title="electricity" id="test-electricity" isOptional gap="x4">
    <ElectricityPhaseComponent />
    <ElectricitySupplyComponent />
  </Section>
)

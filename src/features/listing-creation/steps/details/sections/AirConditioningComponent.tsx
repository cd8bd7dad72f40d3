import { FieldName } from '@core/database/FieldName'
import { ListingEditPermissionsKey } from '@service/wrapper-listings/ListingEditPermissionsKey'
import { useAtomValue } from 'jotai'
import { detailsMember } from '../../../fields/unit-details/detailsUIAtom'
import { setAirConActionAtom } from '../../../fields/unit-details/fittingAtoms'
import { airConditionerAtom } from '../../../fields/unit-details/options'
import { RadiosField } from '../controls/RadiosField'

export const AirConditioningComponent = () => (
  <RadiosField
    id="test-aircon"
    radioID="test-radio-item-aircon-"
    label="air_conditioning"
    isSection
    isOptional
    description="air_conditioning_description"
    descriptionTestID="test-aircon-radio-group-description"
    fieldName={FieldName.UnitDetailsCentralAirconHours}
    fieldKey={ListingEditPermissionsKey.Airconditioning}
    valueAtom={detailsMember('airCon')}
    options={useAtomValue(airConditionerAtom)}
    setAtom={setAirConActionAtom}
  />
)

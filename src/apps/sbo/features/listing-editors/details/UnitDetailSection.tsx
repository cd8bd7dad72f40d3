/*
 * Asks for the numbers of rooms and car parks, the unit type and the furnishing. Answers come from
 * the shared form, and each field writes its own part back through `change`. The listing itself is
 * needed for the unit types, which depend on its property type.
 */
import { referenceData } from '../../../base/codes/referenceData'
import { translate } from '../../../base/texts/translate'
import { type AppData, useStudio } from '../../../stores/studio/useStudio'
import type { EditedListing } from '../listing/EditedListing'
import { detailsPart } from './detailsPart'
import { UNIT_TYPE } from './fieldRules'
import { OptionalDropDown } from './OptionalDropDown'
import { RoomCountField } from './RoomCountField'

/**
 * Selecting this code for the bedrooms hides the store rooms.
 */
const { studio } = referenceData.bedroomCodes

/** Returns the unit types for the listing's property type. Adds the listing's current unit type if it is missing. */
function unitTypesOf(unitTypes: AppData['unitTypes'] = [], { propertyType, unitType }: EditedListing) {
  // Compares codes through optional chaining, so a listing without a property type matches the
  // unit types without a parent.
  const own = unitTypes.filter(({ parent }) => parent?.code === propertyType?.code)
  const { code, description } = unitType ?? {}
  // The current type is added only if it has a numeric code that isn't in the list yet. "Prefer
  // not to say" is left out because the drop-down adds that option itself. With own types 1 and 2
  // and a current type 7, the result is 1, 2 and 7; with a current type 2 it stays 1 and 2.
  const isOther =
    typeof code === 'number' && code !== UNIT_TYPE.PREFER_NOT_TO_SAY && !own.some(each => each.code === code)
  return isOther ? [...own, { code, description: description ?? '' }] : own
}

/** Form section for rooms, unit type and furnishing. */
export const UnitDetailSection = detailsPart(
  ['bedroom', 'storeRoom', 'bathroom', 'carPark', 'unitTypeCode', 'conditionCodes'],
  function UnitDetailSection({ form }) {
    // `listing` may be undefined, unlike the form data.
    const { data, listing, errors, change, isShown, isMandatory } = form
    const { appData } = useStudio()
    // An empty list hides the whole unit type field, including "prefer not to say".
    const unitTypes = listing ? unitTypesOf(appData?.unitTypes, listing) : []
    // The furnishing is a single choice stored as a list: picking code 3 gives [3], and clearing
    // it gives an empty list, which `OptionalDropDown` treats as unanswered.
    return (
      <>
        <RoomCountField
          label={translate('bedrooms')}
          mandatory={isMandatory('bedroom')}
          first={{ code: studio, description: translate('studio') }}
          value={data.bedroom}
          onChange={bedroom => change({ bedroom })}
          errorMessage={errors.bedroom}
        />
        {data.bedroom.code === studio ? null : (
          <RoomCountField
            label={translate('store_rooms')}
            allowsZero
            value={data.storeRoom}
            onChange={storeRoom => change({ storeRoom })}
          />
        )}
        <RoomCountField
          label={translate('bathrooms')}
          mandatory={isMandatory('bathroom')}
          value={data.bathroom}
          onChange={bathroom => change({ bathroom })}
          errorMessage={errors.bathroom}
        />
        <RoomCountField
          label={translate('property_configuration_carparks')}
          mandatory={isMandatory('carPark')}
          allowsZero
          value={data.carPark}
          onChange={carPark => change({ carPark })}
          errorMessage={errors.carPark}
        />
        {isShown('unitType') && unitTypes.length > 0 ? (
          <OptionalDropDown
            label={translate('additional_details_unit_type')}
            options={[{ code: UNIT_TYPE.PREFER_NOT_TO_SAY, description: translate('prefer_not_to_say') }, ...unitTypes]}
            value={data.unitTypeCode}
            onChange={unitTypeCode => change({ unitTypeCode })}
          />
        ) : null}
        <OptionalDropDown
          label={translate('additional_details_furnishing')}
          options={appData?.conditions}
          value={data.conditionCodes}
          onChange={code => change({ conditionCodes: code === null ? [] : [code] })}
        />
      </>
    )
  }
)

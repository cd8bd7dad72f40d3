import { referenceData } from '../../../../base/codes/referenceData'
import { localize } from '../../../../base/formats/localize'
import { type StepLocation, type StepMap, withTypedTownship } from '../../../../stores/listing-creation/StepLocation'
import type { PlaceLevel } from '../../../../stores/places/SuggestedPlace'
import { clearInapplicableFields } from '../../details/detailsData'
import type { EditedListing } from '../../listing/EditedListing'
import type { ListingInput } from '../../listing/ListingInput'
import { getShouldShowField } from '../rules/fields'
import { hasBlockAndFloor } from './hasBlockAndFloor'
import { isLot, positionOf, stepOfListing } from './placeStep'

const { terraceHouse } = referenceData.propertyTypeCodes

/** Returns the ID of a known place, or the name of a typed one. */
function levelInput({ nanoId, text }: PlaceLevel) {
  const name = localize(text)?.trim()
  if (nanoId) return { nanoId }
  return name ? { text: { en_GB: name } } : null
}

interface StepState {
  location: StepLocation
  map: StepMap
  freeTextTownship: string | null
  /** The listing as loaded. */
  listing?: EditedListing
  listingCreationV3: boolean
}

/** Returns the input of the first step. If the type has changed, clears the fields that it doesn't have. */
export function inputOfStep({ location, map, freeTextTownship, listing, listingCreationV3 }: StepState): ListingInput {
  const {
    selectedPropertyTypeCode: typeCode,
    selectedPropertyGroupTypeCode: groupCode,
    selectedPropertyCategoryTypeCode: categoryCode
  } = location
  const isSameType = Boolean(typeCode) && listing?.propertyType?.code === typeCode
  const hasUnits = isSameType || getShouldShowField('blockUnitFloor', typeCode, [], groupCode, categoryCode, false)
  const hasBlock = isSameType || hasBlockAndFloor(typeCode)
  const hasStorey = typeCode === terraceHouse && !listingCreationV3
  const saved = listing && stepOfListing(listing, { isEdit: false, hasStreet: false })
  const isSameStreet = location.street === saved?.location.street
  const input: ListingInput = {
    propertyTypeCode: typeCode,
    propertyGroupTypeCode: groupCode,
    propertyCategoryTypeCode: categoryCode,
    ...(hasStorey ? { storeyCode: location.storeyTypeCode || null } : !isSameType && { storeyCode: null }),
    location: {
      level1: levelInput(location.state),
      level2: levelInput(location.city),
      level3: levelInput(withTypedTownship(location, freeTextTownship).township),
      level5: levelInput(isLot(groupCode, categoryCode) ? location.commercialLot : location.property),
      // The saved address has more than the field shows, such as the house number.
      address: { en_GB: isSameStreet ? (localize(listing?.location?.address) ?? '') : location.street.trim() },
      postalCode: location.postCode.trim() || null,
      block: hasUnits && hasBlock ? location.block : null,
      unit: hasUnits ? location.unit : null,
      floor: hasUnits && hasBlock ? location.floor : null,
      hideUnitFloor: location.hideUnitFloorNumberDetails,
      ...positionOf(map, saved?.map.address)
    }
  }
  return isSameType || !listing ? input : clearInapplicableFields(input, typeCode)
}

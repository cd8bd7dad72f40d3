import type { FieldName } from '@core/database/FieldName'
import { getFieldsConfig } from '@core/database/getFieldsConfig'
import { visibilityIn } from '@feature/listing-creation/draft/isFieldVisible'
import { BuildProfile } from '@platform/build/BuildProfile'
import { ListingTypeCodes } from '../../../stores/listings/ListingTypeCodes'
import type { ListingRecord } from '../record/ListingRecord'
import { isRoom } from '../record/listingType'
import { isBusiness, propertyOf } from './propertyOf'

const { Rent, Sale } = ListingTypeCodes

/** Returns the values that decide which fields apply, under the names that the newest listing editor uses. */
function draftOf(listing: ListingRecord): Record<string, unknown> {
  const { group, type } = propertyOf(listing)
  const { typeCode, referenceNumber, location, property, propertyUnit } = listing
  const isOfRoom = isRoom(listing)
  const isRent = isOfRoom || typeCode === Rent
  return {
    projectCategoryTypeCode: group && (isBusiness(listing) ? 'C' : 'R'),
    propertyType: group,
    propertySubType: type,
    listingTypeCode: typeCode && (isRent ? Rent : Sale),
    unitDetailsRentalType: isOfRoom ? 'ROOM' : isRent ? 'ENTIRE' : undefined,
    referenceNumber,
    tenure: propertyUnit?.tenureCode ?? property?.tenureCode,
    township: location?.areaCode,
    unitDetailsSellerResidency: propertyUnit?.sellerResidency
  }
}

const known = new WeakMap<ListingRecord, (field: FieldName) => boolean>()

/**
 * Returns whether a field applies to the listing. Uses the rules of the newest listing editor, so that both editors
 * have the same fields.
 */
export function isFieldShown(field: FieldName, listing: ListingRecord): boolean {
  const isShown = known.get(listing) ?? visibilityIn(draftOf(listing), getFieldsConfig(BuildProfile.current))
  known.set(listing, isShown)
  return isShown(field)
}

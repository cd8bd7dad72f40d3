import { ListingStatus } from '@service/dorvelle-api/ListingStatus'
import type { Lcv3Store } from '../store/Lcv3Store'
import type { FieldPath } from '../store/paths'
import { valueAt } from '../store/records'

const fixedOncePosted: readonly FieldPath[] = [
  'listing.data.isCommercial',
  'listing.data.typeCode',
  'listing.data.property.name',
  'listing.data.property.typeGroup',
  'listing.data.property.typeCode',
  'listing.data.location.id',
  'listing.data.location.postalCode',
  'listing.data.location.streetName1'
]

/** Once a listing has been posted, its kind and location can't be changed, but empty fields can be filled in. */
export function isFieldDisabled({ listing: { fetchedData } }: Lcv3Store, field: FieldPath): boolean {
  if (!fetchedData || fetchedData.statusCode === ListingStatus.Draft || !fixedOncePosted.includes(field)) return false
  const value = valueAt(fetchedData, field.replace(/^listing\.data\./, ''))
  return value !== null && value !== undefined && value !== ''
}

import { ListingSubType } from '../../../base/constants/listingCodes'
import type { Lcv3Store } from '../store/Lcv3Store'
import type { Rules } from '../store/ReferenceData'
import type { FieldRules } from './validation'

/** Returns the key of a set of rules, such as "CONDO__SALE". */
export const getRulesKey = (propertyTypeCode: string, listingTypeCode: string): string =>
  `${propertyTypeCode}__${listingTypeCode}`

/** In the service's rules, a room for rent is a listing type of its own. */
export function getPropertyAndListTypeCodes({ listing }: Lcv3Store) {
  const { typeCode, rentalType, property } = listing.data
  return {
    propertyTypeCode: property.typeCode,
    listingTypeCode: rentalType === ListingSubType.Room ? ListingSubType.Room : typeCode
  }
}

/** The service nests some of a field's rules. Puts all of them on one level. */
export const flattenFieldEntityRules = ({ field: _, ...entity }: Rules): FieldRules =>
  Object.assign(
    {},
    ...Object.entries(entity).map(([name, value]) =>
      typeof value === 'object' && !Array.isArray(value) ? value : { [name]: value }
    )
  )

/** The service's rules for a field, by the service's own field name, such as "unit_photos". */
export function getValidationRules(name: string, store: Lcv3Store): FieldRules {
  const { propertyTypeCode, listingTypeCode } = getPropertyAndListTypeCodes(store)
  if (!propertyTypeCode || !listingTypeCode) return {}
  const { rules } = store.validationsData
  return flattenFieldEntityRules(rules?.[getRulesKey(propertyTypeCode, listingTypeCode)]?.fields?.[name] ?? {})
}

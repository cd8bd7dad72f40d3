import { ListingSubType } from '../../../base/constants/listingCodes'
import type { Lcv3Store } from '../store/Lcv3Store'
import type { Rules } from '../store/ReferenceData'
import type { FieldRules } from './validation'

/** Returns the key of a set of rules, such as "CONDO__SALE". */
export const getRulesKey = (propertyTypeCode: string, listingTypeCode: string): string =>
  `${propertyTypeCode}__${listingTypeCode}`

/** Returns the property type and listing type that determine the rules. Rooms for rent have their own listing type. */
export function getPropertyAndListTypeCodes({ listing }: Lcv3Store) {
  const { typeCode, rentalType, property } = listing.data
  return {
    propertyTypeCode: property.typeCode,
    listingTypeCode: rentalType === ListingSubType.Room ? ListingSubType.Room : typeCode
  }
}

/** Flattens a field's rules, because the service nests some of them. */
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

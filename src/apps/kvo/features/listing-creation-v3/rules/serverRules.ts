import { ListingSubType } from '../../../base/constants/listingCodes'
import type { Lcv3Store } from '../store/Lcv3Store'
import type { Rules } from '../store/ReferenceData'
import type { FieldRules } from './validation'

/** As in "CONDO__SALE". */
export const getRulesKey = (propertyTypeCode: string, listingTypeCode: string): string =>
  `${propertyTypeCode}__${listingTypeCode}`

/** To the service, a room for rent is a type of listing. */
export function getPropertyAndListTypeCodes({ listing }: Lcv3Store) {
  const { typeCode, rentalType, property } = listing.data
  return {
    propertyTypeCode: property.typeCode,
    listingTypeCode: rentalType === ListingSubType.Room ? ListingSubType.Room : typeCode
  }
}

/** The service groups some rules of a field; here all stand side by side. */
export const flattenFieldEntityRules = ({ field: _, ...entity }: Rules): FieldRules =>
  Object.assign(
    {},
    ...Object.entries(entity).map(([name, value]) =>
      typeof value === 'object' && !Array.isArray(value) ? value : { [name]: value }
    )
  )

/** What the service checks of a field, by the name that it has there, such as "unit_photos". */
export function getValidationRules(name: string, store: Lcv3Store): FieldRules {
  const { propertyTypeCode, listingTypeCode } = getPropertyAndListTypeCodes(store)
  if (!propertyTypeCode || !listingTypeCode) return {}
  const { rules } = store.validationsData
  return flattenFieldEntityRules(rules?.[getRulesKey(propertyTypeCode, listingTypeCode)]?.fields?.[name] ?? {})
}

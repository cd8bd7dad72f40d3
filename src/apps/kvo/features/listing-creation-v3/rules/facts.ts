import { FieldName } from '@core/database/FieldName'
import { getFieldsConfig } from '@core/database/getFieldsConfig'
import { visibilityIn } from '@feature/listing-creation/draft/isFieldVisible'
import { BuildProfile } from '@platform/build/BuildProfile'
import { ListingSubType, ListingType } from '../../../base/constants/listingCodes'
import type { Lcv3Store } from '../store/Lcv3Store'

/** Returns the values that most conditions depend on, such as the property type and whether the listing is for rent. */
export function factsOf({ listing }: Lcv3Store) {
  const { isCommercial, typeCode, rentalType, property, propertyUnit } = listing.data
  return {
    /** Null until the agent has chosen. */
    isCommercial,
    isForRent: typeCode === ListingType.Rent,
    isForSale: typeCode === ListingType.Sale,
    isRoom: rentalType === ListingSubType.Room,
    type: property.typeCode,
    typeGroup: property.typeGroup,
    isResidentialLand: property.typeCode === 'RLAND',
    isCommercialLand: property.typeGroup === 'D',
    furnishing: propertyUnit.furnishingCode
  }
}

export type Facts = ReturnType<typeof factsOf>

/** Returns whether the app's other listing editors show this field for the listing. */
export function isShownInOtherEditors({ listing }: Lcv3Store, field: FieldName): boolean {
  const { isCommercial, typeCode, rentalType, property, propertyUnit } = listing.data
  const draft = {
    [FieldName.ProjectCategoryTypeCode]: isCommercial === null ? null : isCommercial ? 'C' : 'R',
    [FieldName.ListingTypeCode]: typeCode,
    [FieldName.UnitDetailsRentalType]: rentalType,
    [FieldName.PropertyType]: property.typeGroup,
    [FieldName.PropertySubType]: property.typeCode,
    [FieldName.UnitDetailsSellerResidency]: propertyUnit.sellerResidency
  }
  return visibilityIn(draft, getFieldsConfig(BuildProfile.Singapore))(field)
}

import { FieldName } from '@core/database/FieldName'
import { ListingEditPermissionsKey as Key } from '@service/wrapper-listings/ListingEditPermissionsKey'

const otherNames: { readonly [F in FieldName]?: Key } = {
  [FieldName.ProjectCategoryTypeCode]: Key.PropertyTypeGroup,
  // Saved listings only have a sub-type, so its permission also applies to the type.
  [FieldName.PropertyType]: Key.PropertySubType,
  [FieldName.PropertyName]: Key.LocationText,
  [FieldName.AlternatePropertyName]: Key.LocationText,
  [FieldName.ListingTypeCode]: Key.ListingType,
  [FieldName.AuctionDateToggled]: Key.AuctionListing,
  [FieldName.PriceValue]: Key.SellingPrice,
  [FieldName.PricePerSqft]: Key.SellingPrice,
  [FieldName.UnitDetailsRentalType]: Key.RentalType,
  [FieldName.UnitDetailsBedrooms]: Key.Bedrooms,
  [FieldName.UnitDetailsBathrooms]: Key.Bathrooms,
  [FieldName.UnitDetailsRoomSizeValue]: Key.RoomSize,
  [FieldName.UnitDetailsFloorSizeValue]: Key.FloorSize,
  [FieldName.UnitDetailsFloorWidthValue]: Key.FloorSize,
  [FieldName.UnitDetailsLandSizeUom]: Key.LandAreaUnit,
  [FieldName.UnitDetailsMaxTenants]: Key.MaximumTenants,
  [FieldName.UnitDetailsSellerResidency]: Key.SellerResidency,
  [FieldName.UnitDetailsQuotaSpr]: Key.SellerSprQuota,
  [FieldName.UnitDetailsQuotaEthnic]: Key.SellerEthnicQuota,
  [FieldName.UnitDetailsFurnishing]: Key.Furnishing,
  [FieldName.UnitDetailsCondition]: Key.Condition,
  [FieldName.UnitDetailsRamp]: Key.Ramp
}

/** Returns the name of a field in a listing's permissions. */
export const permissionOf = (field: FieldName): string => otherNames[field] ?? field

import type { FieldName } from '@core/database/FieldName'
import type { ListingCreationEntity } from '@core/database/ListingCreationEntity'
import { ListingEditPermissionsKey as Key } from '@service/wrapper-listings/ListingEditPermissionsKey'

export type Fact = readonly [field: FieldName & keyof ListingCreationEntity, key?: Key]

/**
 * Properties of `unitDetails` that are copied from the draft, each with its draft field and the permission that may
 * lock the field.
 */
export const unitFacts = {
  rentalType: ['unitDetailsRentalType', Key.RentalType],
  roomType: ['unitDetailsRoomType'],
  hdbTypeCode: ['unitDetailsHdbTypeCode'],
  floorLevel: ['unitDetailsFloorLevel'],
  directionCode: ['direction'],
  isAvailableNow: ['unitDetailsIsAvailableNow'],
  furnishing: ['unitDetailsFurnishing', Key.Furnishing],
  condition: ['unitDetailsCondition', Key.Condition],
  maxTenants: ['unitDetailsMaxTenants', Key.MaximumTenants],
  tenantGender: ['unitDetailsTenantGender'],
  ownerStays: ['unitDetailsOwnerStays', Key.OwnerStayUnit],
  cookingType: ['unitDetailsCookingType'],
  petFriendly: ['unitDetailsPetFriendly', Key.PetsAllowed],
  wifiIncluded: ['unitDetailsWifiIncluded', Key.WifiIncluded],
  utilitiesIncluded: ['unitDetailsUtilitiesIncluded', Key.UtilitiesIncluded],
  visitorsAllowed: ['unitDetailsVisitorsAllowed', Key.VisitorsAllowed],
  tenantEligibility: ['unitDetailsTenantEligibility'],
  parkingSpots: ['unitDetailsParkingSpots', Key.Parking],
  floorLoadingCapacity: ['unitDetailsFloorLoadingCapacity', Key.FloorLoadingCapacity],
  floorLoadingCategory: ['unitDetailsFloorLoadingCategory'],
  isHighCeiling: ['unitDetailsIsHighCeiling'],
  ceilingHeight: ['unitDetailsCeilingHeight'],
  ramp: ['unitDetailsRamp', Key.Ramp],
  sellerResidency: ['unitDetailsSellerResidency', Key.SellerResidency],
  sellerEthnic: ['unitDetailsSellerEthnic'],
  quotaEthnic: ['unitDetailsQuotaEthnic', Key.SellerEthnicQuota],
  quotaSpr: ['unitDetailsQuotaSpr', Key.SellerSprQuota]
} as const satisfies Record<string, Fact>

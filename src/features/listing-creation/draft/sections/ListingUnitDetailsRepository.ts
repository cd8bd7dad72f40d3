import { singleton } from '@core/container/container'
import type { ListingCreationEntity } from '@core/database/ListingCreationEntity'
import { ListingDao } from '@core/database/ListingDao'
import { clearFields } from './clearFields'

@singleton(ListingDao)
export class ListingUnitDetailsRepository {
  constructor(private drafts: ListingDao) {}

  updateListingType(
    draftId: string,
    code?: string | null,
    subTypeCode?: string | null
  ): Promise<ListingCreationEntity> {
    return this.drafts.upsertListing(draftId, draft => {
      draft.listingTypeCode = code
      draft.listingTypeSubTypeCode = subTypeCode
      draft.auctionDateToggled = false
      clearFields(draft, ofSaleOrRent)
    })
  }

  updateRentalType(draftId: string, code?: string | null): Promise<ListingCreationEntity> {
    return this.drafts.upsertListing(draftId, draft => {
      draft.unitDetailsRentalType = code
      clearFields(draft, ofUnitOrRoom)
    })
  }
}

const ofTenancies = [
  'unitDetailsMaxTenants',
  'unitDetailsTenantGender',
  'unitDetailsOwnerStays',
  'unitDetailsCookingType',
  'unitDetailsPetFriendly',
  'unitDetailsWifiIncluded',
  'unitDetailsUtilitiesIncluded',
  'unitDetailsVisitorsAllowed'
] as const

const ofFittings = [
  'unitDetailsFurnishingDetails',
  'visibleFurnishingOptions',
  'unitDetailsFeatures',
  'visibleFeatureOptions'
] as const

const ofUnitOrRoom = [
  'unitDetailsFloorSizeUom',
  'unitDetailsFloorSizeValue',
  'unitDetailsFloorWidthValue',
  'unitDetailsFloorLengthValue',
  ...ofTenancies,
  ...ofFittings,
  'priceValue'
] as const

const ofSaleOrRent = [
  'datesAuction',
  'unitDetailsRentalType',
  'unitDetailsRoomType',
  'unitDetailsRoomSizeValue',
  'unitDetailsExtrarooms',
  'unitDetailsSellerResidency',
  'unitDetailsSellerEthnic',
  'unitDetailsQuotaSpr',
  'unitDetailsQuotaEthnic',
  ...ofTenancies,
  'unitDetailsTenantEligibility',
  ...ofFittings,
  'unitDetailsFurnishing',
  'unitDetailsCondition',
  'priceValue',
  'priceMaintenanceFee'
] as const

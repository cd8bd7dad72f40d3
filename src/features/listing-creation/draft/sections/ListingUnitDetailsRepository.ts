import { singleton } from '@core/container/container'
import type { ListingCreationEntity } from '@core/database/ListingCreationEntity'
import { ListingDao } from '@core/database/ListingDao'
import { FormerAnswers } from './FormerAnswers'

@singleton(ListingDao, FormerAnswers)
export class ListingUnitDetailsRepository {
  constructor(
    private drafts: ListingDao,
    private former: FormerAnswers
  ) {}

  updateListingType(
    draftId: string,
    code?: string | null,
    subTypeCode?: string | null
  ): Promise<ListingCreationEntity> {
    return this.drafts.upsertListing(draftId, draft => {
      const answer = { listingTypeCode: code }
      const fresh = { listingTypeSubTypeCode: subTypeCode, auctionDateToggled: false }
      this.former.change(draft, kind, answer, ofSaleOrRent, fresh)
    })
  }

  updateRentalType(draftId: string, code?: string | null): Promise<ListingCreationEntity> {
    return this.drafts.upsertListing(draftId, draft => {
      const answer = { unitDetailsRentalType: code }
      this.former.change(draft, [...kind, 'unitDetailsRentalType'], answer, ofUnitOrRoom)
    })
  }
}

/** What is offered: a home that is let is asked other questions than an office for sale. */
export const kind = ['projectCategoryTypeCode', 'listingTypeCode'] as const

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
  'listingTypeSubTypeCode',
  'auctionDateToggled',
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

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
      const dependent = draft.listingTypeCode ? ofSaleOrRent : ofOffers
      const auction = this.former.leave(draft, ['auctionDateToggled'])
      this.former.change(draft, kind, answer, dependent, fresh)
      auction.turnTo(ofAuctions)
    })
  }

  updateRentalType(draftId: string, code?: string | null): Promise<ListingCreationEntity> {
    return this.drafts.upsertListing(draftId, draft => {
      const answer = { unitDetailsRentalType: code }
      // What was said before the first answer belongs to no other one.
      const dependent = draft.unitDetailsRentalType ? ofUnitOrRoom : []
      this.former.change(draft, [...kind, 'unitDetailsRentalType'], answer, dependent)
    })
  }
}

/** An auction takes these away, and gives them back. */
export const ofAuctions = ['unitDetailsIsAvailableNow', 'datesAvailable'] as const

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

/** Whatever the listing was before, these say how it is sold or let. */
const ofOffers = ['listingTypeSubTypeCode', 'auctionDateToggled', 'datesAuction'] as const

export const ofSaleOrRent = [
  ...ofOffers,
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

import { singleton } from '@core/container/container'
import type { ListingCreationEntity } from '@core/database/ListingCreationEntity'
import { ListingDao } from '@core/database/ListingDao'
import { type Draft, FormerAnswers } from './FormerAnswers'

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
      const terms = { listingTypeSubTypeCode: subTypeCode, auctionDateToggled: false, datesAuction: undefined }
      const auction = this.former.leave(draft, ['auctionDateToggled'])
      const fresh = { ...this.unanswered(draft, kind, 'listingTypeCode'), ...terms }
      this.former.change(draft, kind, { listingTypeCode: code }, ofSaleOrRent, fresh)
      auction.turnTo(ofAuctions)
    })
  }

  updateRentalType(draftId: string, code?: string | null): Promise<ListingCreationEntity> {
    return this.drafts.upsertListing(draftId, draft => {
      const questions = [...kind, 'unitDetailsRentalType'] as const
      const fresh = this.unanswered(draft, questions, 'unitDetailsRentalType')
      this.former.change(draft, questions, { unitDetailsRentalType: code }, ofUnitOrRoom, fresh)
    })
  }

  /** What was said before the first answer to a question belongs to whichever one the agent means. */
  private unanswered(draft: Draft, questions: readonly (keyof Draft)[], question: keyof Draft): Partial<Draft> {
    return (draft[question] ? this.former.under(draft, questions, { [question]: null }) : draft) ?? {}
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

/** What is asked only of what is sold, or only of what is let, and what does not hold for both. */
export const ofOffer = [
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

const ofSaleOrRent = ['listingTypeSubTypeCode', 'auctionDateToggled', 'datesAuction', ...ofOffer] as const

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

  /** Returns the answers given before this question was answered. They apply to whichever option the agent chooses. */
  private unanswered(draft: Draft, questions: readonly (keyof Draft)[], question: keyof Draft): Partial<Draft> {
    return (draft[question] ? this.former.under(draft, questions, { [question]: null }) : draft) ?? {}
  }
}

/** Cleared for an auction, and restored afterwards. */
export const ofAuctions = ['unitDetailsIsAvailableNow', 'datesAvailable'] as const

/** What is offered. Homes for rent have other questions than offices for sale. */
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

/** Answers that only sales or only rentals have, or that differ between them. */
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

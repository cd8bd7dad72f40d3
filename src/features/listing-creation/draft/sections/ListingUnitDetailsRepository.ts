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
      const formerAuction = this.former.remember(draft, ['auctionDateToggled'])
      const defaults = { ...this.answersBefore(draft, offerQuestions, 'listingTypeCode'), ...terms }
      this.former.change(draft, offerQuestions, { listingTypeCode: code }, listingTypeFields, defaults)
      formerAuction.restore(availabilityFields)
    })
  }

  updateRentalType(draftId: string, code?: string | null): Promise<ListingCreationEntity> {
    return this.drafts.upsertListing(draftId, draft => {
      const questions = [...offerQuestions, 'unitDetailsRentalType'] as const
      const defaults = this.answersBefore(draft, questions, 'unitDetailsRentalType')
      this.former.change(draft, questions, { unitDetailsRentalType: code }, rentalTypeFields, defaults)
    })
  }

  /**
   * Returns the draft as it was before the agent answered this question. When an option is selected for the first time,
   * the fields that depend on it get their values from that draft.
   */
  private answersBefore(draft: Draft, questions: readonly (keyof Draft)[], question: keyof Draft): Partial<Draft> {
    return (draft[question] ? this.former.findUnder(draft, questions, { [question]: null }) : draft) ?? {}
  }
}

/** Fields that are cleared when the listing becomes an auction, and restored when it no longer is one. */
export const availabilityFields = ['unitDetailsIsAvailableNow', 'datesAvailable'] as const

/** Questions that determine which other fields are shown: homes for rent have other fields than offices for sale. */
export const offerQuestions = ['projectCategoryTypeCode', 'listingTypeCode'] as const

const tenancyFields = [
  'unitDetailsMaxTenants',
  'unitDetailsTenantGender',
  'unitDetailsOwnerStays',
  'unitDetailsCookingType',
  'unitDetailsPetFriendly',
  'unitDetailsWifiIncluded',
  'unitDetailsUtilitiesIncluded',
  'unitDetailsVisitorsAllowed'
] as const

const fittingFields = [
  'unitDetailsFurnishingDetails',
  'visibleFurnishingOptions',
  'unitDetailsFeatures',
  'visibleFeatureOptions'
] as const

const rentalTypeFields = [
  'unitDetailsFloorSizeUom',
  'unitDetailsFloorSizeValue',
  'unitDetailsFloorWidthValue',
  'unitDetailsFloorLengthValue',
  ...tenancyFields,
  ...fittingFields,
  'priceValue'
] as const

/** Fields that only sales or only rentals have, or whose values differ between them. */
export const offerFields = [
  'unitDetailsRentalType',
  'unitDetailsRoomType',
  'unitDetailsRoomSizeValue',
  'unitDetailsExtrarooms',
  'unitDetailsSellerResidency',
  'unitDetailsSellerEthnic',
  'unitDetailsQuotaSpr',
  'unitDetailsQuotaEthnic',
  ...tenancyFields,
  'unitDetailsTenantEligibility',
  ...fittingFields,
  'unitDetailsFurnishing',
  'unitDetailsCondition',
  'priceValue',
  'priceMaintenanceFee'
] as const

const listingTypeFields = ['listingTypeSubTypeCode', 'auctionDateToggled', 'datesAuction', ...offerFields] as const

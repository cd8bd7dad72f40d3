import { AdProductResponseStatus } from '@feature/listing-creation/posting/preview/getAdProductErrorMessageId'
import { ListingStatus } from '@service/dorvelle-api/ListingStatus'
import { COUNTRY } from '../../../base/constants/build'
import { Module } from '../../../base/constants/listingModules'
import type { TextId } from '../../../base/texts/Texts'
import { REGION_BASED_FEATURES_MAP } from '../requests/regions'
import type { Lcv3Store } from '../store/Lcv3Store'

/** What the main button of the preview does. */
export const FinalActionType = {
  Post: 'post',
  Repost: 'repost',
  Resume: 'resume',
  Reactivate: 'reactivate'
} as const
export type FinalActionType = (typeof FinalActionType)[keyof typeof FinalActionType]

export interface FinalAction {
  actionType: FinalActionType
  /** Price of the action in credits. Undefined until the prices are loaded. */
  finalCharge: number | undefined
}

export function getFinalAction({ app, listing }: Lcv3Store, country = COUNTRY): FinalAction {
  const charges = listing.listingPrices?.result?.charges
  // Once the charges are loaded, an action without a charge is free.
  const activate = charges && (charges.activate ?? 0)
  const repost = charges && (charges.repost ?? 0)
  const { statusCode, dates } = listing.data
  const isPreview = app.modules[app.activeModuleIndex]?.name === Module.Preview
  if (!isPreview || statusCode === ListingStatus.Draft) {
    return { actionType: FinalActionType.Post, finalCharge: isPreview ? activate : undefined }
  }
  if (statusCode === ListingStatus.Active || !REGION_BASED_FEATURES_MAP[country].isResumeEnabled) {
    return { actionType: FinalActionType.Repost, finalCharge: repost }
  }
  const isExpired = Number(dates.expiry?.unix ?? 0) * 1000 < Date.now()
  return { actionType: isExpired ? FinalActionType.Reactivate : FinalActionType.Resume, finalCharge: activate }
}

const messages: Partial<Record<number | string, TextId>> = {
  [AdProductResponseStatus.CreditMismatch]: 'errors.ad_products.credit_mismatch',
  [AdProductResponseStatus.ListingLimitReached]: 'errors.ad_products.listing_limit_reached',
  [AdProductResponseStatus.ListingRecentlyReposted]: 'errors.ad_products.listing_recently_reposted',
  [AdProductResponseStatus.NotAllowed]: 'errors.ad_products.not_allowed',
  [AdProductResponseStatus.NoMobile]: 'errors.ad_products.no_mobile',
  [AdProductResponseStatus.ActionDenied]: 'errors.ad_products.action_denied',
  [AdProductResponseStatus.PartialSuccess]: 'errors.ad_products.partial_success',
  [AdProductResponseStatus.ListingLimitReachedWhenRepost]: 'errors.ad_products.listing_limit_reached_when_repost',
  [AdProductResponseStatus.ActiveListingLimitReached]: 'errors.ad_products.active_listing_limit_reached',
  [AdProductResponseStatus.CreditNeeded]: 'errors.ad_products.credit_needed',
  [AdProductResponseStatus.MissingRequiredFields]: 'errors.ad_products.missing_required_fields',
  [AdProductResponseStatus.RepostFailed]: 'errors.ad_products.repost_failed',
  [AdProductResponseStatus.InvalidProperty]: 'errors.ad_products.invalid_property'
}

export const getAdProductErrorMessageId = (code: number | string = ''): TextId =>
  messages[code] ?? 'errors.ad_products.could_not_apply_action'

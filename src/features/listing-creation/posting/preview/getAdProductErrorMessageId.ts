import type { TextKey } from '../../texts/useTexts'

/** Status codes in the responses of the older posting endpoints. */
export const AdProductResponseStatus = {
  Success: 200,
  SuccessAlias: 0,
  RepostFailed: 1,
  ActiveListingLimitReached: 7,
  ListingLimitReachedWhenRepost: 8,
  PartialSuccess: 10,
  ActionDenied: 11,
  CreditMismatch: 4005,
  CreditNeeded: 10002,
  ListingLimitReached: 10005,
  ListingRecentlyReposted: 10006,
  NotAllowed: 10008,
  NoMobile: 10010,
  MissingRequiredFields: 10012,
  InvalidProperty: 10015
} as const

export const isAccepted = (status: number) =>
  status === AdProductResponseStatus.Success || status === AdProductResponseStatus.SuccessAlias

const messages: Partial<Record<number, TextKey>> = {
  [AdProductResponseStatus.RepostFailed]: 'errors_ad_products_repost_failed',
  [AdProductResponseStatus.ActiveListingLimitReached]: 'errors_ad_products_active_listing_limit_reached',
  [AdProductResponseStatus.ListingLimitReachedWhenRepost]: 'errors_ad_products_listing_limit_reached_when_repost',
  [AdProductResponseStatus.PartialSuccess]: 'errors_ad_products_partial_success',
  [AdProductResponseStatus.ActionDenied]: 'errors_ad_products_action_denied',
  [AdProductResponseStatus.CreditMismatch]: 'errors_ad_products_credit_mismatch',
  [AdProductResponseStatus.CreditNeeded]: 'errors_ad_products_credit_needed',
  [AdProductResponseStatus.ListingLimitReached]: 'errors_ad_products_listing_limit_reached',
  [AdProductResponseStatus.ListingRecentlyReposted]: 'errors_ad_products_listing_recently_reposted',
  [AdProductResponseStatus.NotAllowed]: 'errors_ad_products_not_allowed',
  [AdProductResponseStatus.NoMobile]: 'errors_ad_products_no_mobile',
  [AdProductResponseStatus.MissingRequiredFields]: 'errors_ad_products_missing_required_fields',
  [AdProductResponseStatus.InvalidProperty]: 'errors_ad_products_invalid_property'
}

export const getAdProductErrorMessageId = (code: number): TextKey =>
  messages[code] ?? 'errors_ad_products_could_not_apply_action'

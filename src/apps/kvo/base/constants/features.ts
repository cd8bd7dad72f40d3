import { selectByMarket } from './build'

export type FeatureFlag =
  | '180days-booking-period'
  | '30days-booking-period'
  | '90days-booking-period'
  | 'agent-profile-v2'
  | 'agent-profile-v2-entry-point'
  | 'corvadis-crosslisting'
  | 'credit-flattening-sbo'
  | 'diversity-friendly'
  | 'dorvelle-app-entitlement'
  | 'DORVELLE_NOTIFICATION_CENTER'
  | 'enable-market-watch-app'
  | 'enable-zephra-for-commercial'
  | 'lcv2-sunset-app'
  | 'lcv3-cover-video-app'
  | 'lcv3-full-rollout'
  | 'lcv3-native'
  | 'ldm-event-bridge-fetch-sse'
  | 'ldm-listing-shortlink'
  | 'listing-creation-v3'
  | 'listing-management-v3-app'
  | 'lmv2-listing-expected-rank-v2'
  | 'lmv2-listing-rank-v2'
  | 'lmv2-price-change-icon'
  | 'lpi-v2-zephra-pro-repost'
  | 'mobile-agent-rating'
  | 'mobile-agent-rating-new'
  | 'mobile-bulk-actions'
  | 'mobile-new-android-gallery-logic'
  | 'mobile-new-messages'
  | 'mrt-featured-agent'
  | 'mw-filters-agency-others'
  | 'native-profile-v2'
  | 'nkv-package-app'
  | 'performanceListingInsights'
  | 'PROJECT_INSIGHTS'
  | 'PROJECT_PAST_TRANSACTIONS'
  | 'PROJECT_RECENTLY_TRANSACTED'
  | 'PROJECT_TALKING_POINTS'
  | 'PROJECT_VALUATION_JUSTIFICATION'
  | 'promoted-listing-adcredits'
  | 'promoted-listing-package-revision'
  | 'SCOUTVALE'
  | 'sunset-featured-agent'
  | 'sunset-prime-credits'
  | 'sunset-spotlight'
  | 'suspended-listings-filter'
  | 'unified-ad-product-app'
  | 'unified-ldm-app'
  | 'unified-listing-overview-app'
  | 'unifiedLPI'
  | 'unifiedLpiAdProductsMappingApp'
  | 'unifiedLpiBuyerSearch'
  | 'UNIT_INSIGHTS'
  | 'UNIT_OVERVIEW'
  | 'UNIT_PAST_TRANSACTIONS'
  | 'UNIT_RECENTLY_TRANSACTED'
  | 'UNIT_VALUATION_ESTIMATE'
  | 'upsell-experiment'
  | 'verified-agents-apps'
  | 'verified-leads'
  | 'zephra-pro-sg'

export type FeatureFlags = Partial<Record<FeatureFlag, unknown>>

/** Default feature flags, used until the agent's own have loaded. */
export const DEFAULT_FEATURES = selectByMarket<FeatureFlags>({
  sg: {
    'mobile-bulk-actions': false,
    'verified-leads': true,
    'promoted-listing-adcredits': false,
    'ldm-event-bridge-fetch-sse': false
  },
  my: {
    'mobile-bulk-actions': false,
    'verified-leads': false,
    'promoted-listing-adcredits': false,
    'ldm-event-bridge-fetch-sse': false
  },
  th: { 'mobile-bulk-actions': false, 'ldm-event-bridge-fetch-sse': false }
})

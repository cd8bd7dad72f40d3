import type { Country } from '../types'

const everywhere = {
  'mobile-bulk-actions': true,
  'unified-listing-overview-app': true,
  'lmv2-listing-rank-v2': true,
  'lmv2-listing-expected-rank-v2': true,
  'lmv2-price-change-icon': true,
  'listing-creation-v3': true,
  'lcv3-native': true,
  'lcv3-full-rollout': true,
  'unified-ad-product-app': true,
  'mobile-new-android-gallery-logic': true,
  'verified-leads': true,
  'ldm-listing-shortlink': true,
  'mobile-new-messages': true,
  'promoted-listing-adcredits': true,
  'upsell-experiment': true,
  performanceListingInsights: true,
  unifiedLPI: true,
  unifiedLpiBuyerSearch: true,
  unifiedLpiAdProductsMappingApp: true,
  'agent-profile-v2': true,
  'agent-profile-v2-entry-point': true,
  'native-profile-v2': true,
  'mobile-agent-rating': true,
  'mobile-agent-rating-new': true,
  'enable-market-watch-app': true,
  'mw-filters-agency-others': true,
  DORVELLE_NOTIFICATION_CENTER: true,
  'dorvelle-app-entitlement': true
}

/** Feature flags that are on for agents. Others are off, such as web portal pages and features being phased out. */
export const agentFeatures: Record<Country, Record<string, boolean>> = {
  sg: {
    ...everywhere,
    'lcv3-cover-video-app': true,
    'diversity-friendly': true,
    'mrt-featured-agent': true,
    'zephra-pro-sg': true,
    SCOUTVALE: true,
    UNIT_INSIGHTS: true,
    PROJECT_INSIGHTS: true,
    UNIT_OVERVIEW: true,
    UNIT_VALUATION_ESTIMATE: true,
    UNIT_PAST_TRANSACTIONS: true,
    UNIT_RECENTLY_TRANSACTED: true,
    PROJECT_TALKING_POINTS: true,
    PROJECT_VALUATION_JUSTIFICATION: true,
    PROJECT_RECENTLY_TRANSACTED: true,
    PROJECT_PAST_TRANSACTIONS: true
  },
  my: {
    ...everywhere,
    // This feature checks a public register of agents, which only Malaysia has.
    'verified-agents-apps': true,
    'mrt-featured-agent': true,
    'unified-ldm-app': true,
    'corvadis-crosslisting': true,
    'credit-flattening-sbo': true
  },
  th: everywhere
}

import { ofMarket } from './build'

export type FeatureFlags = Record<string, unknown>

/** The feature flags until the agent's own have been fetched. */
export const DEFAULT_FEATURES = ofMarket<FeatureFlags>({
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

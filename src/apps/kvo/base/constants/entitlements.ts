// The names under which the server grants rights, by product and by feature of that product.

export const EntitlementProductKey = {
  LeadManagement: 'leadManagement',
  MarketWatch: 'marketWatch',
  ZephraPro: 'zephraPro',
  PromotedListing: 'promotedListing'
} as const
export type EntitlementProductKey = (typeof EntitlementProductKey)[keyof typeof EntitlementProductKey]

/** Lead management. */
export const LdmFeatureKey = {
  LeadQuality: 'leadQuality',
  Download: 'download',
  LeadInsights: 'leadInsights',
  Label: 'label',
  LeadEnquirerType: 'leadEnquirerType'
} as const

export const MarketWatchFeatureKey = {
  MassCobroke: 'massCobroke',
  Share: 'share',
  PriceChange: 'priceChange',
  HourlyPushNotification: 'hourlyPushNotifications'
} as const

export const ZephraProFeatureKey = { Access: 'access' } as const

export const PromotedListingFeatureKey = { Access: 'access' } as const

/** What analytics calls the products. */
export const AnalyticsProductKey = { LeadManagement: 'lead_management', MarketWatch: 'marketwatch' } as const

/** Which features of each product the agent may use. */
export type Entitlements = Record<string, Record<string, boolean>>

const refuseAll = (features: Record<string, string>) =>
  Object.fromEntries(Object.values(features).map(feature => [feature, false]))

/** Until the server has granted something. */
export const initialEntitlementData: Entitlements = {
  [EntitlementProductKey.LeadManagement]: refuseAll(LdmFeatureKey),
  [EntitlementProductKey.MarketWatch]: refuseAll(MarketWatchFeatureKey),
  [EntitlementProductKey.ZephraPro]: refuseAll(ZephraProFeatureKey),
  [EntitlementProductKey.PromotedListing]: refuseAll(PromotedListingFeatureKey)
}

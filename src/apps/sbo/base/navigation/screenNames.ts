/** Routes that several features open. */
export const STUDIO = 'Studio'
export const BOTTOM_TAB_NAVIGATOR = 'BottomTabNavigator'
export const LEAD_MANAGEMENT = 'LeadManagement'
export const MARKET_WATCH = 'MarketWatch'
export const NOTIFICATION_SETTINGS = 'Notifications Settings'
export const QUARLO_NATIVE = 'QuarloNative'
export const UNIFIED_LPI = 'UnifiedLPI'
export const LISTING_CREATION = 'ListingCreation'

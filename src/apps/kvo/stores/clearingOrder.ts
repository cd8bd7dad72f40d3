import type { AppStore } from './AppStore'

/** In this order a sign-out empties the stores; all others follow. */
export const clearingOrder: readonly (keyof AppStore)[] = [
  'dashboard',
  'listings',
  'profile',
  'auth',
  'agency',
  'netinfo',
  'bulkAction',
  'appState',
  'balanceCredit',
  'featuredAgent',
  'inAppPurchase',
  'leads',
  'features',
  'upsellService',
  'marketWatchService',
  'createWatchlistService',
  'downloadLeadsService',
  'watchlistNotificationService',
  'scoutvaleStore',
  'lcv3ReferenceAndValidationData',
  'unitInsightsData',
  'scrollStore',
  'entitlementEngine',
  'accountManager',
  'searchByAreaViewModel',
  'agencySearch',
  'listingManagementWebview',
  'agentProfile'
]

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
  'leads',
  'features',
  'upsellService',
  'marketWatchService',
  'createWatchlistService',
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

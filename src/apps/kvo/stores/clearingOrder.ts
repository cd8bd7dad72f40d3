import type { AppStore } from './AppStore'

/** Stores that a sign-out clears first, in this order. */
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

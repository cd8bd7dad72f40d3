import root, { type AppStore } from '../../stores/AppStore'

/** What links tell the stores. Those that the root store does not hold yet hear nothing. */
type LinkStores = AppStore & {
  listings?: { isPressedOnNotification: boolean; currentCampaign?: string; clear(): void }
  leads?: { isDeeplink: boolean }
  downloadLeadsService?: { downloadToken?: string }
  agentRatingReview?: { isAllFilterSelected: boolean }
}

export const linkStores: LinkStores = root

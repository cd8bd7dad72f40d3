import type { AppStore } from '../../stores/AppStore'
import { useStore } from '../../stores/StoreProvider'
import { useReaction } from './useReaction'

interface WithFeaturedAgent {
  featuredAgent?: { updateTabsConfigData(): void }
}

/** The tabs of the featured-agent screen depend on the agent's features. */
export function UpdateFaTabsConfig() {
  const { features, featuredAgent } = useStore() as AppStore & WithFeaturedAgent
  useReaction(
    () => features.data,
    () => featuredAgent?.updateTabsConfigData()
  )
  return null
}

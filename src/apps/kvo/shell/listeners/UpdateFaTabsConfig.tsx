import { useStore } from '../../stores/StoreProvider'
import { useReaction } from './useReaction'

/** The tabs of the featured-agent screen depend on the agent's features. */
export function UpdateFaTabsConfig() {
  const store = useStore()
  useReaction(
    () => store.features.data,
    () => store.ifAwake('featuredAgent')?.updateTabsConfigData()
  )
  return null
}

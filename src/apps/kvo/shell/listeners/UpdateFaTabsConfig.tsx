import { useStore } from '../../stores/StoreProvider'
import { useReaction } from './useReaction'

/** Updates the tabs of the featured-agent screen when the agent's features change. */
export function UpdateFaTabsConfig() {
  const store = useStore()
  useReaction(
    () => store.features.data,
    () => store.getIfCreated('featuredAgent')?.updateTabsConfigData()
  )
  return null
}

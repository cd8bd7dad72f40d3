import { useStore } from '../../stores/StoreProvider'
import { checkIfFeaturedAgentAvailable } from '../links/availability'

/** Whether the agent can be featured. For components that observe the stores. */
export function useIsAvailableFeatureAgent() {
  const { features, profile } = useStore()
  return { isAvailableFA: checkIfFeaturedAgentAvailable(features, profile) }
}

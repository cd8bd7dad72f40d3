import { useStore } from '../../stores/StoreProvider'
import { checkIfFeaturedAgentAvailable } from '../links/availability'

/** Returns whether the agent can book featured agent slots. Only for observer components. */
export function useIsAvailableFeatureAgent() {
  const { features, profile } = useStore()
  return { isAvailableFA: checkIfFeaturedAgentAvailable(features, profile) }
}

import { useStore } from '../../stores/StoreProvider'
import { checkIfFeaturedAgentAvailable } from '../links/availability'

/** Whether the agent can be a featured agent. Only for observer components. */
export function useIsAvailableFeatureAgent() {
  const { features, profile } = useStore()
  return { isAvailableFA: checkIfFeaturedAgentAvailable(features, profile) }
}

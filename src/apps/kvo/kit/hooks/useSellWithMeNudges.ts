import { useStore } from '../../stores/StoreProvider'
import { useProfileV2 } from './useProfileV2'

const end = Date.UTC(2026, 3, 16)

/** Whether to nudge the agent to visit the newer public profile. Only for observer components. */
export function useSellWithMeNudges(): boolean {
  const store = useStore()
  if (!useProfileV2() || Date.now() >= end) return false
  const { shouldShowSellerProfileSection, hasVisitedAgentProfileV2 } = store.agentProfile
  return shouldShowSellerProfileSection && !hasVisitedAgentProfileV2
}

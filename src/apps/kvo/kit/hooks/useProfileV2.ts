import { AgentAccountSubType } from '../../base/constants/accounts'
import { useStore } from '../../stores/StoreProvider'

/** Whether the agent has the newer public profile. For components that observe the stores. */
export function useProfileV2(): boolean {
  const { features, profile } = useStore()
  return (
    !!features.data['agent-profile-v2'] &&
    !!features.data['agent-profile-v2-entry-point'] &&
    profile.profileData.webUser?.accountRule?.accountSubtype !== AgentAccountSubType.Developer
  )
}

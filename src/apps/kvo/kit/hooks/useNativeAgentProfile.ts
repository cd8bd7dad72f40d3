import { AgentAccountSubType } from '../../base/constants/accounts'
import { useStore } from '../../stores/StoreProvider'

/** Whether the agent's profile is shown by the app itself. For components that observe the stores. */
export function useNativeAgentProfile(): boolean {
  const { features, profile } = useStore()
  return (
    features.data['native-profile-v2'] === true &&
    profile.profileData.webUser?.accountRule?.accountSubtype !== AgentAccountSubType.Developer
  )
}

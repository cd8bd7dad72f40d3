import { AgentAccountSubType } from '../../base/constants/accounts'
import type { AppStore } from '../../stores/AppStore'
import { useStore } from '../../stores/StoreProvider'

/** Whether the agent's profile is shown by the app itself. */
export const hasNativeAgentProfile = ({ features, profile }: AppStore): boolean =>
  features.data['native-profile-v2'] === true &&
  profile.profileData.webUser?.accountRule?.accountSubtype !== AgentAccountSubType.Developer

/** For components that observe the stores. */
export const useNativeAgentProfile = (): boolean => hasNativeAgentProfile(useStore())

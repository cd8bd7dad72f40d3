import { AgentAccountSubType } from '../../base/constants/accounts'
import type { AppStore } from '../../stores/AppStore'
import { useStore } from '../../stores/StoreProvider'

const NATIVE_AGENT_PROFILE_V2_FEATURE_KEY = 'native-profile-v2'

export const hasNativeAgentProfile = ({ features, profile }: AppStore): boolean =>
  features.data[NATIVE_AGENT_PROFILE_V2_FEATURE_KEY] === true &&
  profile.profileData.webUser?.accountRule?.accountSubtype !== AgentAccountSubType.Developer

/** Like `hasNativeAgentProfile`, for observer components. */
export const useNativeAgentProfile = (): boolean => hasNativeAgentProfile(useStore())

import { AgentAccountSubType } from '../../base/constants/accounts'
import type { AppStore } from '../../stores/AppStore'
import { useStore } from '../../stores/StoreProvider'

/** Whether the agent has the newer public profile. */
export const hasProfileV2 = ({ features, profile }: AppStore): boolean =>
  !!features.data['agent-profile-v2'] &&
  !!features.data['agent-profile-v2-entry-point'] &&
  profile.profileData.webUser?.accountRule?.accountSubtype !== AgentAccountSubType.Developer

/** Like `hasProfileV2`, for observer components. */
export const useProfileV2 = (): boolean => hasProfileV2(useStore())

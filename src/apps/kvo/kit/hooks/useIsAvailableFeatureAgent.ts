import { AgentAccountType } from '../../base/constants/accounts'
import { COUNTRY, Countries, isSG } from '../../base/constants/build'
import { useStore } from '../../stores/StoreProvider'

/** Whether the agent can be featured. For components that observe the stores. */
export function useIsAvailableFeatureAgent() {
  const { features, profile } = useStore()
  const isNormal = profile.profileData.webUser?.accountRule?.accountType === AgentAccountType.Normal
  const isForAgent = COUNTRY === Countries.My || (isSG && isNormal)
  return { isAvailableFA: isForAgent && !features.data['sunset-featured-agent'] }
}

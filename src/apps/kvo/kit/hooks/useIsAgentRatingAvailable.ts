import { AgentAccountType } from '../../base/constants/accounts'
import { isSG } from '../../base/constants/build'
import { useStore } from '../../stores/StoreProvider'

/** Whether the agent can use the ratings feature. Only for observer components. */
export function useIsAgentRatingAvailable() {
  const { features, profile } = useStore()
  const { isCorporateAccount, webUser } = profile.profileData
  return {
    isAgentRatingAvailable:
      isSG &&
      features.status.loaded &&
      !!features.data['mobile-agent-rating'] &&
      webUser?.accountRule?.accountType === AgentAccountType.Normal,
    showARRNewTag: !isCorporateAccount && !!features.data['mobile-agent-rating-new']
  }
}

import { AgentNavigator } from '@feature/agents/AgentNavigator'
import { useRoute } from '@react-navigation/native'
import { observer } from 'mobx-react-lite'
import { type AGENT_PROFILE, AGENT_RATING_REVIEW, LIST } from '../../base/constants/screenNames'
import { knownScreens } from '../../base/navigation/knownScreens'
import type { ScreenRoute } from '../../base/navigation/Routes'
import { useIsAgentRatingAvailable } from '../../kit/hooks/useIsAgentRatingAvailable'
import { openURL } from '../../kit/links/openURL'
import { useAgentId } from './useAgentId'

const openRatings = () => openURL(AGENT_RATING_REVIEW, { entrySource: 'agent-profile' })
const openListing = (listingId: string) => openURL(LIST, { queryParams: { 'listing_id[]': [listingId] } })

/** The public profile of the signed-in agent. */
export const KvoAgentNavigator = observer(() => {
  const { params } = useRoute<ScreenRoute<typeof AGENT_PROFILE>>()
  const { isAgentRatingAvailable } = useIsAgentRatingAvailable()
  const agentId = useAgentId()
  return (
    <AgentNavigator
      key={agentId}
      agentId={agentId}
      originPage={params?.originPage}
      onOpenRatings={isAgentRatingAvailable && knownScreens.has(AGENT_RATING_REVIEW) ? openRatings : null}
      onOpenListing={openListing}
    />
  )
})

import { useAnalytics } from '../../base/hooks/useAnalytics'
import { useStore } from '../../stores/StoreProvider'

/** Returns a function that reports the agent's actions on reviews to analytics. */
export function useFeedbackEvents() {
  const { auth } = useStore()
  const { agentFeedbackAnalytics } = useAnalytics()
  return (event: string, properties: { screen_name: string; share_source?: string }, category = 'Event') =>
    agentFeedbackAnalytics.sendAnalytics(
      event,
      { eventPayLoad: JSON.stringify({ agent_id: auth.data?.user.agentId, ...properties }) },
      category
    )
}

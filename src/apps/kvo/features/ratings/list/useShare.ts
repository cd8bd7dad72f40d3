import { AGENT_FEEDBACK_SHARE } from '../../../base/analytics/eventNames'
import { useShareFeedback } from '../../../kit/hooks/useShareFeedback'
import { useFeedbackEvents } from '../useFeedbackEvents'

/** Shares a link to the page on which customers write reviews. `share_source` names the button for analytics. */
export function useShare(share_source: string) {
  const { handleShareButtonOnPress } = useShareFeedback()
  const trackEvent = useFeedbackEvents()
  return () => {
    trackEvent(AGENT_FEEDBACK_SHARE, { screen_name: 'ARR Dashboard', share_source }, AGENT_FEEDBACK_SHARE)
    void handleShareButtonOnPress()
  }
}

import { Text } from '@vimble/packages/kelvaro'
import { observer } from 'mobx-react-lite'
import { useEffect, useState } from 'react'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { useStore } from '../../../stores/StoreProvider'
import { countExit, type Prompt, promptFor } from '../feedbackActions'
import { FeedbackModal } from './FeedbackModal'
import { GiveFeedback } from './GiveFeedback'
import { ResumeFeedback } from './ResumeFeedback'

/** Asks for feedback, unless the agent has given some recently. */
export const FeedbackPrompt = observer(() => {
  const { listingPerformanceInsightsService: service } = useStore()
  const { formatMessage } = useLocalize()
  const [prompt, setPrompt] = useState<Prompt>()
  const { agentId } = service
  const { showFeedbackModal, listingId } = service.data
  const hasSentRating = service.lpiFeedbackRatingStatus.isSuccess

  useEffect(() => {
    // Don't change the screen behind the open bottom sheet.
    if (showFeedbackModal) return
    let isCurrent = true
    void promptFor(agentId, listingId).then(found => isCurrent && setPrompt(found))
    return () => {
      isCurrent = false
    }
  }, [agentId, listingId, showFeedbackModal])
  useEffect(() => () => countExit(agentId), [agentId])

  return (
    <>
      {hasSentRating ? (
        <Text role="status" typography="body/s" style={{ textAlign: 'center', padding: 16 }}>
          {formatMessage({ id: 'lpi.feedback_modal.thanks' })}
        </Text>
      ) : (
        <>
          {prompt === 'give' && <GiveFeedback />}
          {prompt === 'resume' && <ResumeFeedback />}
        </>
      )}
      <FeedbackModal />
    </>
  )
})

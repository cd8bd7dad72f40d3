import { FeedbackForm } from '@core/feedback/FeedbackForm'
import { TextField } from '@vimble/packages/listing-overview/TextField'
import { useAtom } from 'jotai'
import { BottomSheet } from '../BottomSheet'
import { FeedbackValue } from '../data/useCases'
import { feedbackAtom, isFeedbackOpenAtom } from '../state/feedbackAtoms'
import { type TextKey, useLocalize } from '../texts/useLocalize'
import { RatingButtons } from './RatingButtons'
import { useFeedback } from './useFeedback'

const placeholders: Record<FeedbackValue, TextKey> = {
  [FeedbackValue.Up]: 'feedback_modal.rating.positive',
  [FeedbackValue.Down]: 'feedback_modal.rating.negative'
}

/** Bottom sheet for a rating and a comment. Keeps both until they have been sent, and then closes. */
export function FeedbackModal() {
  const { formatMessage } = useLocalize()
  const [isOpen, setOpen] = useAtom(isFeedbackOpenAtom)
  const [feedback, setFeedback] = useAtom(feedbackAtom)
  const { value, comment } = feedback
  const { loading, hasFailed, submitFeedback } = useFeedback()

  return (
    <BottomSheet
      isVisible={isOpen}
      title={formatMessage({ id: 'feedback_modal.title' })}
      testID="performance-feedback-sheet"
      onDismiss={() => setOpen(false)}
    >
      <FeedbackForm
        question={formatMessage({ id: 'feedback_modal.content.title' })}
        TextField={TextField}
        comment={comment}
        onChangeComment={comment => setFeedback({ ...feedback, comment })}
        placeholder={formatMessage({ id: value ? placeholders[value] : 'feedback_modal.share_thoughts' })}
        commentHeight={112}
        failure={hasFailed ? formatMessage({ id: 'feedback.failed' }) : undefined}
        submit={formatMessage({ id: 'feedback_modal.submit_feedback' })}
        canSubmit={!!value}
        isSending={loading}
        onSubmit={submitFeedback}
        testID="performance-feedback"
      >
        <RatingButtons value={value} testID="feedback-sheet" onRate={value => setFeedback({ ...feedback, value })} />
      </FeedbackForm>
    </BottomSheet>
  )
}

import { Text } from '@vimble/packages/listing-overview'
import { Button } from '@vimble/packages/listing-overview/Button'
import { Modal } from '@vimble/packages/listing-overview/Modal'
import { TextField } from '@vimble/packages/listing-overview/TextField'
import { useAtom } from 'jotai'
import { StyleSheet } from 'react-native'
import { BottomSheet } from '../BottomSheet'
import { FeedbackValue } from '../data/useCases'
import { feedbackAtom, isFeedbackOpenAtom } from '../state/feedbackAtoms'
import { type TextKey, useLocalize } from '../texts/useLocalize'
import { RatingButtons } from './RatingButtons'
import { useFeedback } from './useFeedback'

const longestComment = 500

const placeholders: Record<FeedbackValue, TextKey> = {
  [FeedbackValue.Up]: 'feedback_modal.rating.positive',
  [FeedbackValue.Down]: 'feedback_modal.rating.negative'
}

/** Takes a rating and a comment. It closes when they have been taken; until then it keeps them. */
export function FeedbackModal() {
  const { formatMessage } = useLocalize()
  const [isOpen, setOpen] = useAtom(isFeedbackOpenAtom)
  const [feedback, setFeedback] = useAtom(feedbackAtom)
  const { value, comment } = feedback
  const { loading, hasFailed, submitFeedback } = useFeedback()
  const placeholder = formatMessage({ id: value ? placeholders[value] : 'feedback_modal.share_thoughts' })

  return (
    <BottomSheet
      isVisible={isOpen}
      title={formatMessage({ id: 'feedback_modal.title' })}
      testID="performance-feedback-sheet"
      onDismiss={() => setOpen(false)}
    >
      <Modal.Body style={styles.body}>
        <Text typography="label/l" style={styles.text}>
          {formatMessage({ id: 'feedback_modal.content.title' })}
        </Text>
        <RatingButtons value={value} testID="feedback-sheet" onRate={value => setFeedback({ ...feedback, value })} />
        <TextField currentLength={comment.length} maxLength={longestComment} style={styles.wide}>
          <TextField.InputLayout>
            <TextField.InputLayout.Input
              multiline
              value={comment}
              maxLength={longestComment}
              placeholder={placeholder}
              aria-label={placeholder}
              testID="performance-feedback-comment"
              style={styles.comment}
              onChangeText={comment => setFeedback({ ...feedback, comment })}
            />
          </TextField.InputLayout>
          <TextField.HelperLayout style={styles.counter}>
            <TextField.HelperLayout.Counter />
          </TextField.HelperLayout>
        </TextField>
        {hasFailed && (
          <Text typography="body/s" role="alert" style={styles.text}>
            {formatMessage({ id: 'feedback.failed' })}
          </Text>
        )}
        <Button
          type="primary"
          disabled={!value}
          loading={loading}
          testID="performance-feedback-submit"
          style={styles.wide}
          onPress={submitFeedback}
        >
          <Button.Text>{formatMessage({ id: 'feedback_modal.submit_feedback' })}</Button.Text>
        </Button>
      </Modal.Body>
    </BottomSheet>
  )
}

const styles = StyleSheet.create({
  body: { alignItems: 'center', gap: 16 },
  text: { textAlign: 'center' },
  counter: { justifyContent: 'flex-end' },
  wide: { alignSelf: 'stretch' },
  comment: { minHeight: 112, textAlignVertical: 'top' }
})

import { useEffectEvent } from '@platform/useEffectEvent'
import { ContentSheet } from '@vimble/bottom-sheet/ContentSheet'
import { Text } from '@vimble/packages/insights'
import { Button } from '@vimble/packages/insights/Button'
import { Modal } from '@vimble/packages/insights/Modal'
import { TextField } from '@vimble/packages/insights/TextField'
import { useAtom, useAtomValue, useSetAtom } from 'jotai'
import { useEffect, useId } from 'react'
import { StyleSheet } from 'react-native'
import type { FeedbackRating } from '../enums'
import { toastAtom } from '../screen/toastAtom'
import { feedbackAtom } from '../state/choiceAtoms'
import { onPostFeedbackAtom } from '../state/hostAtoms'
import { postFeedbackAtom, postFeedbackResultAtom, resetPostFeedbackAtom } from '../state/resultAtoms'
import { type Texts, useTexts } from '../texts/useTexts'
import { RatingButtons } from './RatingButtons'

interface FeedbackModalProps {
  isVisible: boolean
  onRequestClose: () => void
}

const longestComment = 500

const getPlaceholder = (rating: FeedbackRating | undefined, t: Texts) =>
  t(rating ? `lpi.feedback_modal.rating.${rating}` : 'lpi.feedback_modal.share_thoughts')

/** Takes a rating and a comment. It closes when they have been taken; until then it keeps them. */
export function FeedbackModal({ isVisible, onRequestClose }: FeedbackModalProps) {
  const t = useTexts()
  const titleID = useId()
  const [feedback, setFeedback] = useAtom(feedbackAtom)
  const { rating, comment } = feedback
  const post = useSetAtom(postFeedbackAtom)
  const forget = useSetAtom(resetPostFeedbackAtom)
  const status = useAtomValue(postFeedbackResultAtom)?.status
  const onPostFeedback = useAtomValue(onPostFeedbackAtom)
  const showToast = useSetAtom(toastAtom)

  const finish = useEffectEvent(() => {
    forget()
    setFeedback({ comment: '' })
    onRequestClose()
    showToast({ type: 'success', text: t('unifiedLPI.feedback_modal.thanks') })
    onPostFeedback?.()
  })
  useEffect(() => {
    if (status === 'success') finish()
  }, [status])

  return (
    <ContentSheet
      isVisible={isVisible}
      titleID={titleID}
      scrollable
      testID="lpi-feedback-sheet"
      onDismiss={onRequestClose}
    >
      <Modal style={styles.card}>
        <Modal.Header>
          <Modal.Header.Title nativeID={titleID}>{t('unifiedLPI.feedback_modal.title')}</Modal.Header.Title>
          <Modal.Header.Button onPress={onRequestClose} />
        </Modal.Header>
        <Modal.Body style={styles.body}>
          <Text typography="label/l" style={styles.question}>
            {t('unifiedLPI.feedback_modal.content.title')}
          </Text>
          <RatingButtons
            rating={rating}
            testID="lpi-sheet-feedback"
            onRate={rating => setFeedback({ ...feedback, rating })}
          />
          <TextField currentLength={comment.length} maxLength={longestComment} style={styles.wide}>
            <TextField.InputLayout>
              <TextField.InputLayout.Input
                multiline
                value={comment}
                maxLength={longestComment}
                placeholder={getPlaceholder(rating, t)}
                aria-label={getPlaceholder(rating, t)}
                testID="lpi-feedback-comment"
                style={styles.comment}
                onChangeText={comment => setFeedback({ ...feedback, comment })}
              />
            </TextField.InputLayout>
            <TextField.HelperLayout style={styles.counter}>
              <TextField.HelperLayout.Counter />
            </TextField.HelperLayout>
          </TextField>
          {status === 'failure' && (
            <Text typography="body/s" role="alert" style={styles.question}>
              {t('unifiedLPI.feedback_modal.failed')}
            </Text>
          )}
          <Button
            type="primary"
            disabled={!rating}
            loading={status === 'loading'}
            testID="lpi-feedback-submit"
            style={styles.wide}
            onPress={() => status !== 'loading' && post()}
          >
            <Button.Text>{t('unifiedLPI.feedback_modal.submit')}</Button.Text>
          </Button>
        </Modal.Body>
      </Modal>
    </ContentSheet>
  )
}

const styles = StyleSheet.create({
  card: { borderBottomLeftRadius: 0, borderBottomRightRadius: 0 },
  body: { alignItems: 'center', gap: 16 },
  question: { textAlign: 'center' },
  counter: { justifyContent: 'flex-end' },
  wide: { alignSelf: 'stretch' },
  comment: { minHeight: 96, textAlignVertical: 'top' }
})

import { FeedbackForm } from '@core/feedback/FeedbackForm'
import { useEffectEvent } from '@platform/react/useEffectEvent'
import { ContentSheet } from '@vimble/bottom-sheet/ContentSheet'
import { Modal } from '@vimble/packages/insights/Modal'
import { TextField } from '@vimble/packages/insights/TextField'
import { useAtom, useAtomValue, useSetAtom } from 'jotai'
import { useEffect, useId } from 'react'
import { StyleSheet } from 'react-native'
import { toastAtom } from '../screen/toastAtom'
import { onPostFeedbackAtom } from '../state/hostAtoms'
import { postFeedbackAtom, postFeedbackResultAtom, resetPostFeedbackAtom } from '../state/resultAtoms'
import { feedbackAtom } from '../state/selectionAtoms'
import { useTexts } from '../texts/useTexts'
import { RatingButtons } from './RatingButtons'

interface FeedbackModalProps {
  isVisible: boolean
  onRequestClose: () => void
}

/** Bottom sheet for a rating and a comment. Keeps both until they have been sent, and then closes. */
export function FeedbackModal({ isVisible, onRequestClose }: FeedbackModalProps) {
  const t = useTexts()
  const titleID = useId()
  const [feedback, setFeedback] = useAtom(feedbackAtom)
  const { rating, comment } = feedback
  const post = useSetAtom(postFeedbackAtom)
  const reset = useSetAtom(resetPostFeedbackAtom)
  const status = useAtomValue(postFeedbackResultAtom)?.status
  const onPostFeedback = useAtomValue(onPostFeedbackAtom)
  const showToast = useSetAtom(toastAtom)

  const finish = useEffectEvent(() => {
    reset()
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
        <FeedbackForm
          question={t('unifiedLPI.feedback_modal.content.title')}
          TextField={TextField}
          comment={comment}
          onChangeComment={comment => setFeedback({ ...feedback, comment })}
          placeholder={t(rating ? `lpi.feedback_modal.rating.${rating}` : 'lpi.feedback_modal.share_thoughts')}
          commentHeight={96}
          failure={status === 'failure' ? t('unifiedLPI.feedback_modal.failed') : undefined}
          submit={t('unifiedLPI.feedback_modal.submit')}
          canSubmit={!!rating}
          isSending={status === 'loading'}
          onSubmit={() => status !== 'loading' && post()}
          testID="lpi-feedback"
        >
          <RatingButtons
            rating={rating}
            testID="lpi-sheet-feedback"
            onRate={rating => setFeedback({ ...feedback, rating })}
          />
        </FeedbackForm>
      </Modal>
    </ContentSheet>
  )
}

const styles = StyleSheet.create({ card: { borderBottomLeftRadius: 0, borderBottomRightRadius: 0 } })

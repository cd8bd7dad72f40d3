import { injectViewId } from '@platform/react/injectViewId'
import { CheckRadioCircleCheckboxCheckCheckmarkConfirmOutline } from '@vimble/icons/CheckRadioCircleCheckboxCheckCheckmarkConfirmOutline'
import { Icon, useVimble } from '@vimble/packages/kelvaro'
import { TextField } from '@vimble/packages/kelvaro/TextField'
import { VimbleCompactModal } from '@vimble/packages/kelvaro/VimbleCompactModal'
import { useState } from 'react'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { FEEDBACK_SUBMITTED } from '../../base/analytics/eventNames'
import type { FeedbackData } from '../../base/contexts/useFeedback'
import { useGlobalToast } from '../../base/contexts/useGlobalToast'
import { useLocalize } from '../../base/contexts/useLocalize'
import { useAnalytics } from '../../base/hooks/useAnalytics'
import type { TextId } from '../../base/texts/Texts'

interface Lcv3FeedbackProps {
  feedback: FeedbackData
  onClose: () => void
  onConfirm: () => void
}

const MAX_LENGTH = 1000

/** Asks for feedback on posting a listing. */
export function Lcv3Feedback({ feedback, onClose, onConfirm }: Lcv3FeedbackProps) {
  const { formatMessage } = useLocalize()
  const { feedbackAnalytics } = useAnalytics()
  const toast = useGlobalToast()
  const { spacing } = useVimble()
  const { bottom } = useSafeAreaInsets()
  const [comments, setComments] = useState('')
  const text = (id: TextId) => formatMessage({ id })

  const send = (answer: 'yes' | 'no', close: () => void) => () => {
    feedbackAnalytics.sendAnalytics({ listing_id: feedback.metadata, feedback: answer, comments }, FEEDBACK_SUBMITTED)
    close()
    toast.show({
      message: text('feedbacks.lcv3.message.success'),
      icon: (
        <Icon icon={CheckRadioCircleCheckboxCheckCheckmarkConfirmOutline} height={24} color="icon/active/tertiary" />
      )
    })
  }
  return (
    <VimbleCompactModal
      isVisible
      dataAutomationId="feedback-modal"
      headline={text('feedbacks.lcv3.title')}
      onClose={onClose}
    >
      <VimbleCompactModal.Body>
        <TextField maxLength={MAX_LENGTH} currentLength={comments.length}>
          <TextField.TitleLayout>
            <TextField.TitleLayout.Title typography="caption/s">
              {text('feedbacks.lcv3.subtitle')}
            </TextField.TitleLayout.Title>
          </TextField.TitleLayout>
          <TextField.InputLayout>
            <TextField.InputLayout.Input
              {...injectViewId('feedback-comments')}
              autoFocus
              multiline
              numberOfLines={10}
              maxLength={MAX_LENGTH}
              onChangeText={setComments}
              style={{ height: 106 }}
            />
          </TextField.InputLayout>
          <TextField.HelperLayout style={{ justifyContent: 'flex-end' }}>
            <TextField.HelperLayout.Counter />
          </TextField.HelperLayout>
        </TextField>
      </VimbleCompactModal.Body>
      <VimbleCompactModal.Footer
        primaryLabel={text('common.submit')}
        isPrimaryDisabled={!comments}
        onPressPrimary={send('yes', onConfirm)}
        secondaryLabel={text('common.skip')}
        onPressSecondary={send('no', onClose)}
        style={{ paddingBottom: bottom + spacing('x4') }}
      />
    </VimbleCompactModal>
  )
}

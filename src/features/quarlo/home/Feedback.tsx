import { useEffectEvent } from '@platform/react/useEffectEvent'
import { Text } from '@vimble/packages/shared-features'
import { Button } from '@vimble/packages/shared-features/Button'
import { TextField } from '@vimble/packages/shared-features/TextField'
import { useAtom, useAtomValue, useSetAtom } from 'jotai'
import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import { agentIdAtom } from '../state/hostAtoms'
import {
  feedbackAtom,
  resetSubmitFeedbackAtom,
  submitFeedbackActionAtom,
  submitFeedbackResultAtom
} from '../state/requestAtoms'
import { useTexts } from '../texts/useTexts'

/** Text field and button for feedback. Keeps the text until it has been sent. */
export function Feedback() {
  const t = useTexts()
  const [comment, setComment] = useAtom(feedbackAtom)
  const hasAgent = useAtomValue(agentIdAtom) !== ''
  const submit = useSetAtom(submitFeedbackActionAtom)
  const reset = useSetAtom(resetSubmitFeedbackAtom)
  const status = useAtomValue(submitFeedbackResultAtom)?.status
  const clearComment = useEffectEvent(() => setComment(''))
  useEffect(() => {
    if (status === 'success') clearComment()
  }, [status])

  const change = (text: string) => {
    setComment(text)
    // Hide the result of the previous feedback.
    if (status !== 'loading') reset()
  }

  return (
    <View style={styles.column}>
      <Text typography="label/m">{t('feedback.question')}</Text>
      <TextField currentLength={comment.length} maxLength={500}>
        <TextField.InputLayout>
          <TextField.InputLayout.Input
            value={comment}
            maxLength={500}
            editable={status !== 'loading'}
            placeholder={t('feedback.placeholder')}
            aria-label={t('feedback.placeholder')}
            testID="quarlo-feedback"
            onChangeText={change}
          />
        </TextField.InputLayout>
      </TextField>
      {(status === 'success' || status === 'failure') && (
        <Text typography="body/s" role={status === 'failure' ? 'alert' : 'status'}>
          {t(status === 'failure' ? 'feedback.failed' : 'feedback.thanks')}
        </Text>
      )}
      <Button
        type="secondary"
        disabled={!hasAgent || !comment.trim()}
        loading={status === 'loading'}
        testID="quarlo-feedback-send"
        onPress={() => status !== 'loading' && submit(comment.trim())}
      >
        <Button.Text>{t('feedback.send')}</Button.Text>
      </Button>
    </View>
  )
}

const styles = StyleSheet.create({ column: { gap: 12 } })

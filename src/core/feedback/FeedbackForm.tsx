import { Text } from '@vimble/packages/shared-features'
import { Button } from '@vimble/packages/shared-features/Button'
import { Modal } from '@vimble/packages/shared-features/Modal'
import type { TextField } from '@vimble/packages/shared-features/TextField'
import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'

interface FeedbackFormProps {
  question: string
  /** The rating buttons. */
  children: ReactNode
  /** `TextField` of the feature that shows the form. Each feature has its own version of this component. */
  TextField: typeof TextField
  comment: string
  onChangeComment: (comment: string) => void
  placeholder: string
  commentHeight: number
  /** Error message, if sending has failed. */
  failure?: string
  submit: string
  canSubmit: boolean
  isSending: boolean
  onSubmit: () => void
  testID: string
}

const maxCommentLength = 500

/** Form for a rating and a comment, inside a `Modal`. */
export function FeedbackForm(props: FeedbackFormProps) {
  const { question, children, TextField, comment, onChangeComment, placeholder, commentHeight, testID } = props
  const { failure, submit, canSubmit, isSending, onSubmit } = props
  return (
    <Modal.Body style={styles.body}>
      <Text typography="label/l" style={styles.text}>
        {question}
      </Text>
      {children}
      <TextField currentLength={comment.length} maxLength={maxCommentLength} style={styles.wide}>
        <TextField.InputLayout>
          <TextField.InputLayout.Input
            multiline
            value={comment}
            maxLength={maxCommentLength}
            placeholder={placeholder}
            aria-label={placeholder}
            testID={`${testID}-comment`}
            style={[styles.comment, { minHeight: commentHeight }]}
            onChangeText={onChangeComment}
          />
        </TextField.InputLayout>
        <TextField.HelperLayout style={styles.counter}>
          <TextField.HelperLayout.Counter />
        </TextField.HelperLayout>
      </TextField>
      {failure && (
        <Text typography="body/s" role="alert" style={styles.text}>
          {failure}
        </Text>
      )}
      <Button
        type="primary"
        disabled={!canSubmit}
        loading={isSending}
        testID={`${testID}-submit`}
        style={styles.wide}
        onPress={onSubmit}
      >
        <Button.Text>{submit}</Button.Text>
      </Button>
    </Modal.Body>
  )
}

const styles = StyleSheet.create({
  body: { alignItems: 'center', gap: 16 },
  text: { textAlign: 'center' },
  counter: { justifyContent: 'flex-end' },
  wide: { alignSelf: 'stretch' },
  comment: { textAlignVertical: 'top' }
})

/*
 * Asks for an email address and requests a password reset for it. The address is the draft kept
 * under `username`, so an edit here also reaches other screens that use this draft. The button and
 * the keyboard's send key share the `send` of the form. `submit` awaits the request, then reads
 * its outcome from the store and shows either an error on the entry or the snackbar.
 */
import { Form } from '@platform/Form'
import { Text } from '@vimble/packages/kelvaro'
import { Button } from '@vimble/packages/kelvaro/Button'
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { Keyboard, StyleSheet } from 'react-native'
import { useLocalize } from '../../contexts/useLocalize'
import { validations } from '../../forms/validations'
import { Snackbar } from '../../kit/Snackbar'
import { useStore } from '../../stores/StoreProvider'
import { useDraft } from './drafts'
import { Entry } from './Entry'
import { LoginFrame } from './LoginFrame'

export const ForgotPasswordScreen = observer(function ForgotPasswordScreen() {
  const { auth } = useStore()
  const { formatMessage } = useLocalize()
  // Most agents have just tried to sign in with it.
  const [email, setEmail] = useDraft('username')
  const [error, setError] = useState('')
  const [isSent, setSent] = useState(false)
  const isValid = validations.email(email)

  async function submit() {
    // The button is disabled for an invalid address, but the keyboard's key isn't, so the address
    // is checked here too. The second condition keeps another press from starting a request while
    // one is running.
    if (!isValid || auth.resetPasswordFetchInfo.loading) return
    setError('')
    // Hides the snackbar of an earlier success, which would otherwise still be there if this
    // request failed.
    setSent(false)
    await auth.resetPassword({ email })
    // Read these after the request. Taken before the await, they would describe the state before
    // it.
    const { success, isUnanswered } = auth.resetPasswordFetchInfo
    if (!success) {
      // Without an answer, nothing is known about the address, so that case has its own text.
      return setError(formatMessage({ id: isUnanswered ? 'login.no_answer' : 'login.error_email_notregistered' }))
    }
    // It would hide the snackbar.
    Keyboard.dismiss()
    setSent(true)
  }

  function change(text: string) {
    setEmail(text)
    // The error was about the previous text, so the first edit removes it.
    setError('')
  }

  return (
    <LoginFrame
      overlay={
        <Snackbar
          id="reset-password-snackbar"
          visible={isSent}
          message={formatMessage({ id: 'login.check_your_email' })}
          actionText={formatMessage({ id: 'common.ok' })}
          onActionPress={() => setSent(false)}
        />
      }
    >
      <Text typography="body/s" style={styles.instruction}>
        {formatMessage({ id: 'login.enter_email' })}
      </Text>
      <Form onSubmit={submit}>
        {send => (
          <>
            <Entry
              testID="email"
              label={formatMessage({ id: 'login.email_address' })}
              error={error}
              value={email}
              onChangeText={change}
              keyboardType="email-address"
              autoCapitalize="none"
              autoCorrect={false}
              autoComplete="email"
              textContentType="emailAddress"
              enterKeyHint="send"
              onSubmitEditing={send}
            />
            <Button
              testID="reset-password"
              disabled={!isValid}
              loading={auth.resetPasswordFetchInfo.loading}
              onPress={send}
              style={styles.button}
            >
              <Button.Text>{formatMessage({ id: 'login.reset_password' })}</Button.Text>
            </Button>
          </>
        )}
      </Form>
    </LoginFrame>
  )
})

const styles = StyleSheet.create({ instruction: { marginBottom: 20 }, button: { marginTop: 20 } })

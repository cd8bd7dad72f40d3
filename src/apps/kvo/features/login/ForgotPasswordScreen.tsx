import { Form } from '@platform/input/Form'
import { injectViewId } from '@platform/react/injectViewId'
import { Text } from '@vimble/packages/kelvaro'
import { Button } from '@vimble/packages/kelvaro/Button'
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { Keyboard, StyleSheet, View } from 'react-native'
import { useLocalize } from '../../base/contexts/useLocalize'
import { validations } from '../../base/forms/validations'
import { ErrorText } from '../../kit/message/ErrorText'
import { Snackbar } from '../../kit/Snackbar'
import { useTheme } from '../../kit/theme'
import { useStore } from '../../stores/StoreProvider'
import { FormField } from './FormField'
import { LoginFrame } from './LoginFrame'
import { useUsername } from './useUsername'

export const ForgotPasswordScreen = observer(function ForgotPasswordScreen() {
  const { auth } = useStore()
  const { loading } = auth.resetPasswordFetchInfo
  const { forgotPassword } = useTheme()
  const { formatMessage } = useLocalize()
  // Start with the username from the sign-in screen, because most agents have just tried to sign in with it.
  const [text, setText] = useUsername()
  const [failure, setFailure] = useState<'no address' | 'unknown address' | 'no answer'>()
  const [isSent, setSent] = useState(false)
  const email = text.trim()

  const addressError =
    failure === 'no address'
      ? 'login.email_invalid'
      : failure === 'unknown address' && 'login.error_email_notregistered'

  async function submit() {
    if (auth.resetPasswordFetchInfo.loading) return
    if (!validations.email(email)) return setFailure('no address')
    setFailure(undefined)
    setSent(false)
    await auth.resetPassword({ email })
    const { success, hasUnknownOutcome } = auth.resetPasswordFetchInfo
    if (!success) return setFailure(hasUnknownOutcome ? 'no answer' : 'unknown address')
    // The keyboard would hide the snackbar.
    Keyboard.dismiss()
    setSent(true)
  }

  function change(typed: string) {
    setText(typed)
    setFailure(undefined)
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
      <Text typography="body/s" style={forgotPassword.description}>
        {formatMessage({ id: 'login.enter_email' })}
      </Text>
      <Form onSubmit={submit}>
        {send => (
          <>
            <View style={styles.address}>
              <FormField
                {...injectViewId('email')}
                label={formatMessage({ id: 'login.email_address' })}
                error={addressError && formatMessage({ id: addressError })}
                value={text}
                onChangeText={change}
                keyboardType="email-address"
                autoCapitalize="none"
                autoCorrect={false}
                autoComplete="email"
                textContentType="emailAddress"
                enterKeyHint="send"
                onSubmitEditing={send}
              />
              <ErrorText>{failure === 'no answer' && formatMessage({ id: 'login.no_answer' })}</ErrorText>
            </View>
            <Button {...injectViewId('reset-password')} loading={loading} onPress={send} style={forgotPassword.button}>
              <Button.Text>{formatMessage({ id: 'login.reset_password' })}</Button.Text>
            </Button>
          </>
        )}
      </Form>
    </LoginFrame>
  )
})

const styles = StyleSheet.create({ address: { gap: 4 } })

import { Form } from '@platform/input/Form'
import { useNavigation } from '@react-navigation/native'
import { useRef } from 'react'
import type { TextInput } from 'react-native'
import { useAppContext } from '../../base/app-context/AppContext'
import { translate } from '../../base/texts/translate'
import { Button } from '../../kit/button/Button'
import { TextField } from '../../kit/form/TextField'
import { Colors } from '../../kit/styles/Colors'
import { EmailField } from './EmailField'
import { ON_LOGIN_SUCCESS_EVENT, post } from './events'
import type { AuthNavigation } from './routes'
import { SignInPage } from './SignInPage'
import { problemOfEmail, useSignInForm } from './useSignInForm'
import { useTextInput } from './useTextInput'

export function Login() {
  const { authenticator } = useAppContext()
  const navigation = useNavigation<AuthNavigation>()
  const { send, clear, isBusy, problems, failure } = useSignInForm<'email' | 'password'>()
  const [email, changeEmail] = useTextInput(clear, true)
  // Don't trim the password: it may contain spaces.
  const [password, changePassword] = useTextInput(clear)
  const passwordInput = useRef<TextInput>(null)

  const submit = () =>
    void send(
      { email: problemOfEmail(email), password: password ? undefined : 'password_missing' },
      () => authenticator!.emailLogin(email, password),
      tokens => post(ON_LOGIN_SUCCESS_EVENT, tokens)
    )

  return (
    <SignInPage failure={failure}>
      <Form onSubmit={submit}>
        {submitForm => (
          <>
            <EmailField
              value={email}
              problem={problems.email}
              onChangeText={changeEmail}
              enterKeyHint="next"
              onSubmitEditing={() => (password ? submitForm() : passwordInput.current?.focus())}
            />
            <TextField
              ref={passwordInput}
              testID="password-input"
              label={translate('password')}
              value={password}
              errorMessage={problems.password && translate(problems.password)}
              onChangeText={changePassword}
              secureTextEntry
              autoCapitalize="none"
              autoCorrect={false}
              autoComplete="current-password"
              textContentType="password"
              enterKeyHint="go"
              submitBehavior="submit"
              onSubmitEditing={submitForm}
            />
            <Button.Contained
              testID="submit-login-button"
              title={translate('login')}
              disabled={isBusy}
              onPress={submitForm}
            />
          </>
        )}
      </Form>
      <Button
        testID="forgot-password-button"
        title={translate('forgot_your_password')}
        textStyle={{ color: Colors.primaryBrandingColor }}
        onPress={() => navigation.navigate('ForgotPassword')}
      />
    </SignInPage>
  )
}

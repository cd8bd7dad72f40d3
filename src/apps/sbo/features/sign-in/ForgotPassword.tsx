import { Form } from '@platform/input/Form'
import { useNavigation } from '@react-navigation/native'
import { webProps } from '@vimble/foundation/webProps'
import { ModalWindow } from '@vimble/modal/ModalWindow'
import { useId, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useAppContext } from '../../base/app-context/AppContext'
import { translate } from '../../base/texts/translate'
import { Button } from '../../kit/button/Button'
import { Icon } from '../../kit/icons/Icon'
import { Colors } from '../../kit/styles/Colors'
import { Fonts } from '../../kit/styles/Fonts'
import { Text } from '../../kit/text/Text'
import { EmailField } from './EmailField'
import type { AuthNavigation } from './routes'
import { SignInPage } from './SignInPage'
import { problemOfEmail, useSignInForm } from './useSignInForm'
import { useTextInput } from './useTextInput'

export function ForgotPassword() {
  const { authenticator } = useAppContext()
  const navigation = useNavigation<AuthNavigation>()
  const { send, clear, isBusy, problems, failure } = useSignInForm<'email'>()
  const [email, changeEmail] = useTextInput(clear, true)
  // Keep the address for the dialog, because the field may change while the dialog is open or fades out.
  const [sent, setSent] = useState({ isShown: false, email: '' })
  const titleID = useId()
  const close = () => setSent({ ...sent, isShown: false })

  const submit = () =>
    void send(
      { email: problemOfEmail(email) },
      () => authenticator!.resetPassword(email),
      () => setSent({ isShown: true, email })
    )

  return (
    <SignInPage failure={failure}>
      <Text style={styles.description}>{translate('reset_password_description')}</Text>
      <Form onSubmit={submit}>
        {submitForm => (
          <>
            <EmailField
              value={email}
              problem={problems.email}
              onChangeText={changeEmail}
              enterKeyHint="send"
              onSubmitEditing={submitForm}
            />
            <Button.Contained
              testID="reset-password-button"
              title={translate('reset_password_send')}
              disabled={isBusy}
              onPress={submitForm}
            />
          </>
        )}
      </Form>
      <Button
        testID="back-to-login-button"
        title={translate('back_to_login')}
        textStyle={{ color: Colors.primaryBrandingColor }}
        onPress={navigation.goBack}
      />
      <ModalWindow
        animationType="fade"
        visible={sent.isShown}
        onRequestClose={close}
        {...webProps({ 'aria-labelledby': titleID })}
      >
        <View style={styles.backdrop}>
          <View style={styles.dialog}>
            <Icon iconName="check_circle" style={styles.check} />
            <Text role="heading" nativeID={titleID} style={styles.title}>
              {translate('reset_password_sent')}
            </Text>
            <Text style={styles.description}>
              {translate('reset_password_sent_description', { email: sent.email })}
            </Text>
            <Button.Contained title={translate('ok')} onPress={close} style={styles.ok} />
          </View>
        </View>
      </ModalWindow>
    </SignInPage>
  )
}

const styles = StyleSheet.create({
  description: { ...Fonts.weight300_16, lineHeight: 24, textAlign: 'center', color: Colors.text },
  backdrop: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 24,
    backgroundColor: 'rgba(0, 0, 0, 0.5)'
  },
  dialog: {
    width: '100%',
    maxWidth: 400,
    alignItems: 'center',
    gap: 16,
    padding: 24,
    borderRadius: 8,
    backgroundColor: Colors.white
  },
  check: { fontSize: 64, color: Colors.successAlert },
  title: { ...Fonts.weight500_20, textAlign: 'center', color: Colors.text },
  ok: { alignSelf: 'stretch' }
})

import { injectViewId } from '@platform/react/injectViewId'
import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native'
import { useVimble } from '@vimble/packages/kelvaro'
import { Button } from '@vimble/packages/kelvaro/Button'
import { TextField } from '@vimble/packages/kelvaro/TextField'
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { MESSAGE_US_CHAR_LIMIT } from '../../base/constants/common'
import { CUSTOMER_SUPPORT, type YOUR_MESSAGE } from '../../base/constants/screenNames'
import { useGlobalSnackbar } from '../../base/contexts/useGlobalSnackbar'
import { useLocalize } from '../../base/contexts/useLocalize'
import { useStore } from '../../stores/StoreProvider'
import { LoginFrame } from './LoginFrame'
import type { LoginNavigation, LoginRoutes } from './routes'
import { useDraft } from './useDraft'

export const MESSAGE_INPUT_CONTENT_INSET = { input: 20 }

export const YourMessageScreen = observer(function YourMessageScreen() {
  const { feedback } = useStore()
  const { formatMessage } = useLocalize()
  const navigation = useNavigation<LoginNavigation>()
  const { params } = useRoute<RouteProp<LoginRoutes, typeof YOUR_MESSAGE>>()
  const [email] = useDraft('email', 'username')
  const [phone] = useDraft('phone')
  const [message, setMessage] = useDraft('message')
  const [hasFailed, setFailed] = useState(false)
  const snackbar = useGlobalSnackbar()
  const notSent = formatMessage({ id: 'login.message_not_sent' })

  async function send() {
    if (feedback.result.loading) return
    setFailed(false)
    await feedback.sendFeedback({ email: email.trim(), phone: phone.trim(), message: message.trim() })
    if (!feedback.result.success) {
      setFailed(true)
      // Show a snackbar to agents who have left the screen, because they would believe that the message was sent.
      if (!navigation.isFocused()) snackbar.show({ message: notSent })
      return
    }
    setMessage('')
    if (navigation.isFocused()) navigation.popTo(CUSTOMER_SUPPORT)
    params?.goingBackCSScreenWithSuccess?.()
  }

  return (
    <LoginFrame>
      <TextField maxLength={MESSAGE_US_CHAR_LIMIT} currentLength={message.length}>
        <TextField.TitleLayout.Title>{formatMessage({ id: 'login.how_can_we_help' })}</TextField.TitleLayout.Title>
        <TextField.InputLayout>
          <TextField.InputLayout.Input
            {...injectViewId('message')}
            multiline
            autoFocus
            numberOfLines={5}
            value={message}
            onChangeText={setMessage}
            style={[useVimble().typography('body/s'), styles.input]}
          />
        </TextField.InputLayout>
        <TextField.HelperLayout>
          <TextField.HelperLayout.HelpText aria-live="polite" color="text/error/primary">
            {hasFailed && notSent}
          </TextField.HelperLayout.HelpText>
          <TextField.HelperLayout.Counter />
        </TextField.HelperLayout>
      </TextField>
      <Button
        {...injectViewId('send-message')}
        disabled={!message.trim()}
        loading={feedback.result.loading}
        onPress={send}
        style={styles.button}
      >
        <Button.Text>{formatMessage({ id: 'login.send_message' })}</Button.Text>
      </Button>
    </LoginFrame>
  )
})

const styles = StyleSheet.create({
  input: { paddingVertical: MESSAGE_INPUT_CONTENT_INSET.input },
  button: { marginTop: 16 }
})

import { injectViewId } from '@platform/react/injectViewId'
import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native'
import { Text } from '@vimble/packages/kelvaro'
import { Button } from '@vimble/packages/kelvaro/Button'
import { observer } from 'mobx-react-lite'
import { useRef, useState } from 'react'
import { StyleSheet, type TextInput, View } from 'react-native'
import { type MESSAGE_US, YOUR_MESSAGE } from '../../base/constants/screenNames'
import { useLocalize } from '../../base/contexts/useLocalize'
import { validations } from '../../base/forms/validations'
import { FormField } from './FormField'
import { LoginFrame } from './LoginFrame'
import type { LoginNavigation, LoginRoutes } from './routes'
import { useDraft } from './useDraft'

/** Asks for the agent's contact details. The next screen asks for the message. */
export const MessageUsScreen = observer(function MessageUsScreen() {
  const { formatMessage } = useLocalize()
  const navigation = useNavigation<LoginNavigation>()
  const { params } = useRoute<RouteProp<LoginRoutes, typeof MESSAGE_US>>()
  const [email, setEmail] = useDraft('email', 'username')
  const [phone, setPhone] = useDraft('phone')
  const [error, setError] = useState('')
  const emailInput = useRef<TextInput>(null)
  const phoneInput = useRef<TextInput>(null)

  function goToMessage() {
    if (validations.email(email.trim())) return navigation.navigate(YOUR_MESSAGE, params)
    setError(formatMessage({ id: 'login.email_invalid' }))
    emailInput.current?.focus()
  }

  return (
    <LoginFrame>
      <View style={styles.form}>
        <Text typography="body/s">{formatMessage({ id: 'login.reach_you' })}</Text>
        <FormField
          ref={emailInput}
          {...injectViewId('email')}
          label={formatMessage({ id: 'login.email_address' })}
          error={error}
          value={email}
          onChangeText={text => {
            setEmail(text)
            setError('')
          }}
          keyboardType="email-address"
          autoCapitalize="none"
          autoCorrect={false}
          autoComplete="email"
          textContentType="emailAddress"
          enterKeyHint="next"
          submitBehavior="submit"
          onSubmitEditing={() => phoneInput.current?.focus()}
        />
        <FormField
          ref={phoneInput}
          {...injectViewId('phone')}
          label={formatMessage({ id: 'login.mobile_number' })}
          note={formatMessage({ id: 'login.optional' })}
          value={phone}
          onChangeText={setPhone}
          keyboardType="phone-pad"
          autoComplete="tel"
          textContentType="telephoneNumber"
          enterKeyHint="next"
          onSubmitEditing={goToMessage}
        />
        <Button {...injectViewId('next')} onPress={goToMessage}>
          <Button.Text>{formatMessage({ id: 'common.next' })}</Button.Text>
        </Button>
      </View>
    </LoginFrame>
  )
})

const styles = StyleSheet.create({ form: { gap: 20 } })

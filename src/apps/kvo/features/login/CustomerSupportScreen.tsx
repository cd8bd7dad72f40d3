import { callNumber } from '@platform/links/outsideLinks'
import { injectViewId } from '@platform/react/injectViewId'
import { useNavigation } from '@react-navigation/native'
import { Text } from '@vimble/packages/kelvaro'
import { Button } from '@vimble/packages/kelvaro/Button'
import { Platform, View } from 'react-native'
import { SnackbarDuration } from '../../base/constants/common'
import { MESSAGE_US } from '../../base/constants/screenNames'
import { useGlobalSnackbar } from '../../base/contexts/useGlobalSnackbar'
import { useLocalize } from '../../base/contexts/useLocalize'
import { getContactNumber } from '../../kit/support/contacts'
import { useTheme } from '../../kit/theme'
import { LoginFrame } from './LoginFrame'
import type { LoginNavigation } from './routes'

const HOURS = '9:00am - 6:00pm'

/** Opening hours and contact details of customer care. */
export function CustomerSupportScreen() {
  const { customerSupport } = useTheme()
  const { formatMessage } = useLocalize()
  const navigation = useNavigation<LoginNavigation>()
  const snackbar = useGlobalSnackbar()
  const contactNumber = getContactNumber() ?? ''

  const showThanks = () =>
    snackbar.show({ message: formatMessage({ id: 'login.thank_you' }), duration: SnackbarDuration.DurationLong })

  return (
    <LoginFrame>
      <View style={customerSupport.hours}>
        <Text typography="body/s">{formatMessage({ id: 'login.maintain_quality' })}</Text>
        <Text typography="label/l">{formatMessage({ id: 'login.support_operating_hours' })}</Text>
        <Text typography="body/s">{`${formatMessage({ id: 'login.monday_to_friday' })}\n${HOURS}`}</Text>
        {/* Selectable, because not every device can make calls. */}
        <Text typography="body/s" selectable>
          {contactNumber}
        </Text>
      </View>
      <View style={Platform.OS === 'android' ? customerSupport.buttonRow : customerSupport.footer}>
        <Button {...injectViewId('call-us')} type="secondary" onPress={() => callNumber(contactNumber)}>
          <Button.Text>{formatMessage({ id: 'login.call_us' })}</Button.Text>
        </Button>
        <Button
          {...injectViewId('message-us')}
          onPress={() => navigation.navigate(MESSAGE_US, { goingBackCSScreenWithSuccess: showThanks })}
        >
          <Button.Text>{formatMessage({ id: 'login.message_us' })}</Button.Text>
        </Button>
      </View>
    </LoginFrame>
  )
}

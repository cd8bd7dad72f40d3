/*
 * Shows the web page whose address the app context holds as notificationSettings, below a header
 * with the same title. DeepLinkHandler gets navigation.goBack as its callback, so a received link
 * closes this screen. The component keeps no state of its own.
 */
import { useNavigation } from '@react-navigation/native'
import { useAppContext } from '../../base/app-context/AppContext'
import { DeepLinkHandler } from '../../base/links/DeepLinkHandler'
import { translate } from '../../base/texts/translate'
import { Header } from '../../kit/header/Header'
import { RootView } from '../../kit/RootView'
import { WebView } from '../../kit/web/WebView'

/** The agent's notification settings, on a web page. */
export function Notification() {
  const navigation = useNavigation()
  const { notificationSettings } = useAppContext().urls
  const title = translate('notifications')
  return (
    <RootView enforcedBottomInset>
      <DeepLinkHandler onReceived={navigation.goBack} />
      <Header navigation={navigation} title={title} testId="notification-settings" />
      <WebView urlString={notificationSettings} title={title} />
    </RootView>
  )
}

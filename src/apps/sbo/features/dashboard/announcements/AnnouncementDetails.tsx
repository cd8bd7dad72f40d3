import { useNavigation, useRoute } from '@react-navigation/native'
import { useAppContext } from '../../../base/app-context/AppContext'
import { DeepLinkHandler } from '../../../base/links/DeepLinkHandler'
import type { ScreenRoute } from '../../../base/navigation/Routes'
import { translate } from '../../../base/texts/translate'
import { WebView } from '../../../kit/web/WebView'

/** Shows the web page of an announcement. */
export function AnnouncementDetails() {
  const { goBack } = useNavigation()
  const { id } = useRoute<ScreenRoute<'AnnouncementDetails'>>().params
  const address = useAppContext().urls.dashboard.replace('{id}', id)
  return (
    <>
      <DeepLinkHandler onReceived={goBack} />
      <WebView urlString={address} title={translate('dashboard_annoucement')} style={{ flex: 1 }} />
    </>
  )
}

import { useIsFocused } from '@react-navigation/native'
import { useAppContext } from '../../../base/app-context/AppContext'
import { translate } from '../../../base/texts/translate'
import { WebView } from '../../../kit/web/WebView'

/** How a listing does, on a page of Sembrio's site. It is loaded anew whenever the agent comes back to it. */
export function Report({ listingId }: { listingId: string }) {
  const { urls } = useAppContext()
  if (!useIsFocused()) return null
  return (
    <WebView
      urlString={`${urls.report}${encodeURIComponent(listingId)}?lang=${translate('language_code')}`}
      title={translate('listing_report_page')}
    />
  )
}

import { useIsFocused } from '@react-navigation/native'
import { useAppContext } from '../../../base/app-context/AppContext'
import { translate } from '../../../base/texts/translate'
import { WebView } from '../../../kit/web/WebView'

/** Report of a listing on Sembrio's website. Loads again whenever the agent returns to the screen. */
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

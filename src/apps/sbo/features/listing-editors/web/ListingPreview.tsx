import { useNavigation, useRoute } from '@react-navigation/native'
import type { ScreenRoute } from '../../../base/navigation/Routes'
import type { LISTING_PREVIEW } from '../../../base/navigation/screenNames'
import { translate } from '../../../base/texts/translate'
import { Header } from '../../../kit/header/Header'
import { RootView } from '../../../kit/RootView'
import { WebView } from '../../../kit/web/WebView'

/** The page on which buyers see a listing. */
export function ListingPreview() {
  const navigation = useNavigation()
  const { url = '', listingTitle } = useRoute<ScreenRoute<typeof LISTING_PREVIEW>>().params ?? {}
  return (
    <RootView enforcedBottomInset>
      <Header navigation={navigation} title={listingTitle} headerLeftIcon="chevron_left" />
      <WebView urlString={url} title={listingTitle ?? translate('listing_preview')} />
    </RootView>
  )
}

import { useNavigation } from '@react-navigation/native'
import { observer } from 'mobx-react-lite'
import { livePreviewOf } from '../../../base/addresses/pageUrls'
import { WEB } from '../../../base/constants/screenNames'
import { useLocalize } from '../../../base/contexts/useLocalize'
import type { ScreenNavigation } from '../../../base/navigation/Routes'
import { IconDorvelle } from '../../../kit/icons/IconDorvelle'
import { Touchable } from '../../../kit/press/Touchable'
import { Text } from '../../../kit/text/Text'
import { useTheme } from '../../../kit/theme'
import { getListingTitle } from '../../../stores/ad-products/listingFacts'
import { useStore } from '../../../stores/StoreProvider'

/** Opens the listing's page on the marketplace, which shows the last saved version. */
export const PreviewListing = observer(function PreviewListing() {
  const { editListing, appState } = useStore()
  const { formatMessage } = useLocalize()
  const { editListingSummary: styles } = useTheme()
  const navigation = useNavigation<ScreenNavigation>()
  const { originalListing: listing } = editListing

  const openPreview = () => {
    navigation.navigate(WEB, {
      uri: livePreviewOf(appState.locale, listing.id),
      headerTitle: getListingTitle(listing, appState.locale),
      useSafe: true,
      useToolbar: true,
      iconGoBack: IconDorvelle.icons.Close
    })
  }
  return (
    <Touchable id="preview-listing-cta" style={styles.preview} onPress={openPreview}>
      <Text type={Text.types.Button} style={styles.link}>
        {formatMessage({ id: 'edit_listings.summary_preview' })}
      </Text>
    </Touchable>
  )
})

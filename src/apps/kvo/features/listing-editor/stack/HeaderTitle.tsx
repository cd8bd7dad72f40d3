import { observer } from 'mobx-react-lite'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { Text } from '../../../kit/text/Text'
import { useTheme } from '../../../kit/theme'
import { getListingTitle } from '../../../stores/ad-products/listingFacts'
import { useStore } from '../../../stores/StoreProvider'

export const HeaderTitle = observer(function HeaderTitle() {
  const { editListing, appState } = useStore()
  const { formatMessage } = useLocalize()
  const { mainHeader } = useTheme()
  const { originalListing: listing } = editListing
  const usual = formatMessage({ id: listing.id ? 'edit_listings.edit_header' : 'edit_listings.create_header' })
  return (
    <Text role="heading" numberOfLines={1} style={mainHeader.title}>
      {(listing.id && getListingTitle(listing, appState.locale)) || usual}
    </Text>
  )
})

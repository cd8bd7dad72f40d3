import { observer } from 'mobx-react-lite'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { Text } from '../../../kit/text/Text'
import { useTheme } from '../../../kit/theme'
import { getListingTitle } from '../../../stores/ad-products/listingFacts'
import { useStore } from '../../../stores/StoreProvider'

export const HeaderTitle = observer(function HeaderTitle() {
  const { editListing: editor, appState } = useStore()
  const { formatMessage } = useLocalize()
  const { mainHeader } = useTheme()
  const { originalListing: listing, session } = editor
  // Whether the listing already exists. While it is loading, only `session` has its ID.
  const isKnown = listing.id ?? session.params.listing?.id
  const defaultTitle = formatMessage({ id: isKnown ? 'edit_listings.edit_header' : 'edit_listings.create_header' })
  return (
    <Text role="heading" numberOfLines={1} style={mainHeader.title}>
      {(listing.id && getListingTitle(listing, appState.locale)) || defaultTitle}
    </Text>
  )
})

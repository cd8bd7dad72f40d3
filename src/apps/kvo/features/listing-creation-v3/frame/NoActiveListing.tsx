import { useNavigation } from '@react-navigation/native'
import { Button } from '@vimble/packages/listing-creation/Button'
import { useLocalize } from '../../../base/contexts/useLocalize'
import type { ScreenNavigation } from '../../../base/navigation/Routes'
import { useConditionalNavigationToCreateListing } from '../../../kit/create-listing/useConditionalNavigationToCreateListing'
import { useStore } from '../../../stores/StoreProvider'
import { Notice } from './Notice'

/** Shown if the requested listing doesn't exist, or isn't the agent's. */
export function NoActiveListing({ showCreateListing = true }: { showCreateListing?: boolean }) {
  const navigation = useNavigation<ScreenNavigation>()
  const { features } = useStore()
  const { formatMessage } = useLocalize()
  const { navigateToCreateListingV3 } = useConditionalNavigationToCreateListing()
  const create = () => {
    if (!features.data['lcv3-native']) {
      // Without a listing ID, this screen creates a new listing.
      return navigation.setParams({ listingId: undefined, listingStatus: undefined })
    }
    navigation.goBack()
    navigateToCreateListingV3()
  }
  return (
    <Notice
      heading={formatMessage({ id: 'listing_not_found.heading' })}
      message={formatMessage({ id: 'listing_not_found.message' })}
    >
      {showCreateListing && (
        <Button type="secondary" onPress={create} style={{ width: '100%' }}>
          <Button.Text>{formatMessage({ id: 'listings.create_new_listing' })}</Button.Text>
        </Button>
      )}
    </Notice>
  )
}

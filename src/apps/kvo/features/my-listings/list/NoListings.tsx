import { useLocalize } from '../../../base/contexts/useLocalize'
import { useConditionalNavigationToCreateListing } from '../../../kit/create-listing/useConditionalNavigationToCreateListing'
import { EmptyList, type EmptyListProps } from './EmptyList'
import { NoListingsLayout } from './NoListingsLayout'

const id = 'no-listings'

export function NoListings(props: EmptyListProps) {
  const { formatMessage } = useLocalize()
  const { navigateToCreateListing } = useConditionalNavigationToCreateListing()
  return (
    <EmptyList id={id} {...props}>
      <NoListingsLayout
        id={id}
        title={formatMessage({ id: 'listings.no_listings_title' })}
        description={formatMessage({ id: 'listings.no_listings_description' })}
        ctaTitle={formatMessage({ id: 'edit_listings.create_header' })}
        onPress={navigateToCreateListing}
      />
    </EmptyList>
  )
}

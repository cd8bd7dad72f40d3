import { observer } from 'mobx-react-lite'
import { ListingStatusCodes } from '../../../base/constants/listings'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { Button } from '../../../kit/button/Button'
import { useConditionalNavigationToCreateListing } from '../../../kit/create-listing/useConditionalNavigationToCreateListing'
import { getStatusCodeFilter } from '../../../stores/listings/filters/filters'
import { useStore } from '../../../stores/StoreProvider'
import { EmptyList, type EmptyListProps } from './EmptyList'
import { NoListingsLayout } from './NoListingsLayout'

const id = 'no-listings'

/** Empty state for a status without listings, with buttons to select another status. */
export const NoListings = observer(({ onChangeFilter, ...rest }: EmptyListProps & { onChangeFilter: () => void }) => {
  const { listings } = useStore()
  const { formatMessage } = useLocalize()
  const { navigateToCreateListing } = useConditionalNavigationToCreateListing()
  const options = getStatusCodeFilter(listings.filters)?.options ?? []
  const shown = options.find(option => option['filter-code'] === listings.displayedListingsCode)
  const status = formatMessage({ id: shown?.label ?? 'listing_filters.status' })
  // Only suggest creating a listing in the lists of live listings and drafts, because a new one appears in one of them.
  const isCreated = [ListingStatusCodes.Active, ListingStatusCodes.Draft].some(
    code => code === listings.displayedListingsCode
  )
  return (
    <EmptyList id={id} {...rest}>
      <NoListingsLayout
        id={id}
        title={formatMessage({ id: 'listings.no_listings_title' }, { status })}
        description={formatMessage({
          id: isCreated ? 'listings.no_listings_description' : 'listings.no_listings_elsewhere'
        })}
        ctaTitle={formatMessage({ id: 'edit_listings.create_header' })}
        onPress={navigateToCreateListing}
      >
        {options
          .filter(option => option !== shown)
          .map(({ code, label, 'filter-code': statusCode }) => (
            <Button
              key={code}
              id={`${id}-${code}`}
              type={Button.types.Textonly}
              size={Button.sizes.Small}
              title={{ name: formatMessage({ id: label }) }}
              onPress={() => {
                void listings.changeDisplayedListings({ statusCode })
                onChangeFilter()
              }}
            />
          ))}
      </NoListingsLayout>
    </EmptyList>
  )
})

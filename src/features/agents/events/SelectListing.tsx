import { useAtom, useAtomValue } from 'jotai'
import { SearchableListings, selectableListingsAtom } from '../editing/highlighted-listings/SearchableListings'
import { EditScreenWrapper } from '../frame/EditScreenWrapper'
import { useAgentsNavigation } from '../navigation/useAgentsNavigation'
import { useAgentsTranslation } from '../texts/useAgentsTranslation'
import { eventListingAtom } from './form/eventFormAtoms'

/** Screen for selecting the listing of an open house. */
export function SelectListing() {
  const t = useAgentsTranslation()
  const navigation = useAgentsNavigation()
  const listings = useAtomValue(selectableListingsAtom)
  const [listing, setListing] = useAtom(eventListingAtom)
  return (
    <EditScreenWrapper header={{ title: t('select_listing') }} isContentScrollable={false} style={{ padding: 0 }}>
      <SearchableListings
        multiselect={false}
        selectedListingIds={listing?.id ? [listing.id] : []}
        onChange={([id]) => {
          setListing(listings?.find(each => each.id === id))
          if (navigation.isFocused()) navigation.goBack()
        }}
      />
    </EditScreenWrapper>
  )
}

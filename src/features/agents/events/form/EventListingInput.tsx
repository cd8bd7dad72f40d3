import { useAtomValue } from 'jotai'
import { Screen } from '../../navigation/Screen'
import { useAgentsNavigation } from '../../navigation/useAgentsNavigation'
import { useAgentsTranslation } from '../../texts/useAgentsTranslation'
import { eventListingAtom } from './eventFormAtoms'
import { SheetField } from './SheetField'

/** Field for the listing that is shown at an open house. */
export function EventListingInput() {
  const t = useAgentsTranslation()
  const navigation = useAgentsNavigation()
  return (
    <SheetField
      testID="event-listing-field"
      title={t('create_event_listing_title')}
      value={useAtomValue(eventListingAtom)?.name ?? ''}
      placeholder={t('create_event_listing_placeholder')}
      onPress={() => navigation.navigate(Screen.SelectListing)}
    />
  )
}

import { LongList } from '@vimble/list/LongList'
import { observer } from 'mobx-react-lite'
import { useMemo } from 'react'
import { ScrollView } from 'react-native'
import { SnackbarDuration } from '../../../base/constants/common'
import { useGlobalSnackbar } from '../../../base/contexts/useGlobalSnackbar'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { Loader } from '../../../kit/Loader'
import { LoadFailure } from '../../../kit/message/LoadFailure'
import { useShowSnackbar } from '../../../kit/message/useShowSnackbar'
import { changeErrorText } from '../../../stores/changeErrorText'
import type { AgentListing } from '../../../stores/featured-agent/FeaturedAgentSlot'
import type { ListingPriorityTabKey } from '../../../stores/featured-agent/keys'
import { getListingPriorityTabData, includesId } from '../../../stores/featured-agent/slots'
import { useStore } from '../../../stores/StoreProvider'
import { ListItem } from './ListItem'
import type { ManagedSlot } from './ManagedSlot'
import { NoResults } from './NoResults'

interface TabContentProps extends Omit<ManagedSlot, 'tabKey'> {
  tabKey: ListingPriorityTabKey
  /** Featured-agent tab that the slot belongs to. */
  parentTabKey: string
  onRetry: () => void
}

/** The agent's listings of one type, from which they select the slot's prioritized listing. */
export const TabContent = observer(({ tabKey, slotData, parentTabKey, sectionKey, onRetry }: TabContentProps) => {
  const { featuredAgent } = useStore()
  const { formatMessage } = useLocalize()
  const snackbar = useGlobalSnackbar()
  const showSnackbar = useShowSnackbar()
  const { propertyListings, prioritizedListings, prioritizedListingIds } = featuredAgent
  const rows = useMemo(() => getListingPriorityTabData(propertyListings, tabKey), [propertyListings, tabKey])
  const prioritizedId = rows.find(({ id }) => includesId(prioritizedListingIds[tabKey], id))?.id

  const choose = ({ id: listingId }: AgentListing) => {
    if (listingId === prioritizedId) return
    void featuredAgent.changeListingPriority(
      { tabKey, slotData, listingId, prevListingId: prioritizedId, parentTabKey, sectionKey },
      () => snackbar.show({ message: formatMessage({ id: 'featured_agent.listing_priority.success_changed' }) }),
      error => showSnackbar(formatMessage({ id: changeErrorText(error) }), SnackbarDuration.DurationToRead)
    )
  }

  if (featuredAgent.isListingPriorityTabLoading) return <Loader id="priority-loader" style={{ marginTop: 48 }} />
  // Show an error unless both responses have arrived. Otherwise, the wrong listing could be marked as prioritized.
  if (!propertyListings || !prioritizedListings) {
    return (
      <LoadFailure testID="priority-failure" text="featured_agent.listing_priority.load_failed" onRetry={onRetry} />
    )
  }
  if (rows.length === 0) {
    return (
      <ScrollView bounces={false}>
        <NoResults tabKey={tabKey} />
      </ScrollView>
    )
  }
  return (
    <LongList
      data={rows}
      extraData={prioritizedId}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => <ListItem item={item} isSelected={item.id === prioritizedId} onPress={choose} />}
    />
  )
})

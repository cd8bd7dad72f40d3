import { LongList } from '@vimble/list/LongList'
import { StyleSheet } from 'react-native'
import { Progress } from '../../../kit/progress/Progress'
import {
  noSearch,
  type SearchPreferences,
  SearchResultTabKey,
  searchParams
} from '../../../stores/leads/searchPreferences'
import { useLeadManagement } from '../../../stores/leads/useLeadManagement'
import { GenericErrorView } from '../GenericErrorView'
import { canSearch } from './canSearch'
import { EnquirerItem } from './EnquirerItem'
import { ListingItem } from './ListingItem'
import { FooterMessage, Message, NoResults } from './notes'

/** The listing or enquirer selected in the search. */
export type LeadSelection = Pick<SearchPreferences, 'selectedListing' | 'selectedEnquirer'>

export interface SuggestionsProps {
  onSelect: (selection: LeadSelection) => void
}

const keyOf = ({ selectedListing, selectedEnquirer }: LeadSelection, index: number) =>
  String(selectedListing?.id ?? selectedEnquirer?.mobileHash ?? selectedEnquirer?.email ?? index)

/** The search results of one tab, or its empty, loading or error state. */
export function SuggestionsList({ tabKey, onSelect }: SuggestionsProps & Pick<SearchPreferences, 'tabKey'>) {
  const { searchText, searchDataResult, foundText, searchError, isSearchLoading, isSearchLoaded, debouncedQuery } =
    useLeadManagement()
  const { listingDetails, enquirers } = searchDataResult ?? {}
  const found: LeadSelection[] =
    tabKey === SearchResultTabKey.Listing
      ? (listingDetails ?? []).map(selectedListing => ({ selectedListing, selectedEnquirer: null }))
      : (enquirers ?? []).map(selectedEnquirer => ({ selectedListing: null, selectedEnquirer }))

  if (found.length === 0) {
    if (!canSearch(searchText)) return <Message tabKey={tabKey} />
    if (searchError) return <GenericErrorView retry={() => debouncedQuery({ freeText: searchText })} />
    return isSearchLoaded ? <NoResults /> : <Progress style={styles.progress} />
  }
  return (
    <LongList
      searchKey={foundText}
      data={found}
      keyExtractor={keyOf}
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode="on-drag"
      renderItem={({ item, index }) => {
        const row = {
          value: searchText,
          testIdPrefix: `lead-search-${tabKey.toLowerCase()}-${index}`,
          // An enquirer without email address and phone number can't be used as a filter.
          onPress: Object.keys(searchParams({ ...noSearch, ...item })).length > 0 ? () => onSelect(item) : undefined
        }
        return item.selectedListing ? (
          <ListingItem {...row} item={item.selectedListing} />
        ) : (
          <EnquirerItem {...row} item={item.selectedEnquirer} />
        )
      }}
      ListFooterComponent={isSearchLoading ? <Progress style={styles.progress} /> : <FooterMessage />}
    />
  )
}

const styles = StyleSheet.create({ progress: { padding: 32 } })

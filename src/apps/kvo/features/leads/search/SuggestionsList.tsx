import { injectViewId } from '@platform/react/injectViewId'
import { useNavigation } from '@react-navigation/native'
import { LongList } from '@vimble/list/LongList'
import { observer } from 'mobx-react-lite'
import { useCallback } from 'react'
import { Platform, StyleSheet, View } from 'react-native'
import { LEAD_MANAGEMENT_FILTER_SEARCH } from '../../../base/analytics/leadEvents'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { useAnalytics } from '../../../base/hooks/useAnalytics'
import { useKeyboardHeight } from '../../../base/hooks/useKeyboardHeight'
import type { ScreenNavigation } from '../../../base/navigation/Routes'
import { Loader } from '../../../kit/Loader'
import { NewServerErrorView } from '../../../kit/message/NewServerErrorView'
import { NoResults } from '../../../kit/message/NoResults'
import { useStore } from '../../../stores/StoreProvider'
import { MatchType } from '../model/leadEnums'
import type { EnquirerSuggestion, ListingSuggestion, Suggestion } from '../stores/suggestions'
import { EnquirerSuggestionItem } from './EnquirerSuggestionItem'
import { ListingSuggestionItem } from './ListingSuggestionItem'
import { Message } from './Message'
import { mapFilterForEvent } from './mapFilterForEvent'
import { Placeholder } from './Placeholder'

function keyOf(item: Suggestion, index: number): string {
  if ('listingId' in item) return `${item.listingId}-${index}`
  const { consumerName = '', consumerEmail = '', consumerMobile = '' } = item as EnquirerSuggestion
  return `${consumerName}${consumerEmail}${consumerMobile}-${index}`
}

const Footer = () => <Loader id="lead-search-more" />

/** Suggestions for the typed text. Pressing one shows only its leads. */
export const SuggestionsList = observer(() => {
  const { leads } = useStore()
  const { formatMessage } = useLocalize()
  const navigation = useNavigation<ScreenNavigation>()
  const { leadManagementAnalytics } = useAnalytics()
  const keyboardHeight = useKeyboardHeight()
  const { searchData, searchText, foundText, searchFetchInfo, isSearchFetchMore, searchOptions } = leads
  const { matchType } = searchOptions
  const isEnquirer = matchType === MatchType.Enquirer

  const handlePress = useCallback(
    (item: Suggestion) => {
      const selection = leads.selectedSearchSuggestion(item)
      navigation.goBack()
      void selection.then(() =>
        leadManagementAnalytics.sendAnalytics(LEAD_MANAGEMENT_FILTER_SEARCH, mapFilterForEvent(leads), 'event')
      )
    },
    [leads, navigation, leadManagementAnalytics]
  )
  const renderItem = useCallback(
    ({ item, index }: { item: Suggestion; index: number }) => {
      const common = { index, value: searchText, onPress: handlePress }
      return isEnquirer ? (
        <EnquirerSuggestionItem {...common} item={item as EnquirerSuggestion} />
      ) : (
        <ListingSuggestionItem {...common} item={item as ListingSuggestion} />
      )
    },
    [isEnquirer, searchText, handlePress]
  )
  const renderEmpty = () => {
    // Don't show "No results" after a failed search.
    if (searchFetchInfo.error) return <NewServerErrorView onPressTryAgain={() => void leads.search({ page: 1 })} />
    if (!searchFetchInfo.loaded || !searchText) return <Message />
    return <NoResults body={isEnquirer ? undefined : formatMessage({ id: 'lead.search.no_listing' })} />
  }
  return (
    <View style={styles.list}>
      {searchData.length === 0 ? (
        renderEmpty()
      ) : (
        <LongList
          searchKey={foundText}
          {...injectViewId('lead-search-list')}
          data={searchData}
          keyExtractor={keyOf}
          renderItem={renderItem}
          ListFooterComponent={isSearchFetchMore ? Footer : null}
          keyboardShouldPersistTaps="handled"
          maintainVisibleContentPosition={{ disabled: true }}
          onEndReachedThreshold={0.1}
          onEndReached={() => void leads.loadMoreSearchItems()}
          contentContainerStyle={{
            paddingBottom: Platform.OS === 'ios' && keyboardHeight > 0 ? keyboardHeight + 20 : 0
          }}
        />
      )}
      {searchFetchInfo.loading && !isSearchFetchMore && <Placeholder tabKey={matchType} />}
    </View>
  )
})

const styles = StyleSheet.create({ list: { flex: 1 } })

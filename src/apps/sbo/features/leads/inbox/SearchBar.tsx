import { useNavigation } from '@react-navigation/native'
import { useEffect } from 'react'
import type { ScreenNavigation } from '../../../base/navigation/Routes'
import { translate } from '../../../base/texts/translate'
import { SearchBar as KitSearchBar } from '../../../kit/search/SearchBar'
import { useLeadManagement } from '../../../stores/leads/useLeadManagement'
import { useMarketWatch } from '../../../stores/market-watch/useMarketWatch'
import { LEAD_FILTER } from '../routes'
import { LEAD_MANAGEMENT_ACTIONS, useLeadManagementAnalytics } from '../useLeadManagementAnalytics'

/** Search bar that opens the search and the filters of the inbox. */
export function SearchBar() {
  const { searchText, filterCounter, showSuggestionModal, handelSearchText, handelSearchPreferences, clearSearchData } =
    useLeadManagement()
  const { fetchUnreadNotificationsCount } = useMarketWatch()
  const { sendEvent } = useLeadManagementAnalytics()
  const navigation = useNavigation<ScreenNavigation>()
  useEffect(() => void fetchUnreadNotificationsCount(), [fetchUnreadNotificationsCount])

  const log = (other_cta: string) => sendEvent(LEAD_MANAGEMENT_ACTIONS.LEAD_MANAGEMENT_OTHER_CTA, { other_cta })
  return (
    <KitSearchBar
      text={searchText}
      placeholder={translate('leads_search_bar_placeholder')}
      label={translate('leads_searched_for', { text: searchText })}
      onPress={() => {
        log('Search')
        showSuggestionModal()
      }}
      clearLabel={translate('leads_clear_search')}
      onClear={() => {
        clearSearchData()
        handelSearchText('')
        handelSearchPreferences(now => ({ ...now, selectedListing: null, selectedEnquirer: null }))
      }}
      filterLabel={translate(filterCounter ? 'leads_filters_on' : 'leads_filters', { count: filterCounter })}
      filterCount={filterCounter}
      onPressFilter={() => {
        log('Filter')
        navigation.navigate(LEAD_FILTER)
      }}
      testIds={{
        search: 'navigate-to-search-button',
        clear: 'show-all-leads-button',
        filter: 'navigate-to-filter-button'
      }}
    />
  )
}

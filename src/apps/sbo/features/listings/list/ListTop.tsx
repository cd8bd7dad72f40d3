import { webProps } from '@vimble/foundation/webProps'
import { useState } from 'react'
import { Animated, StyleSheet, View } from 'react-native'
import { Analytics } from '../../../base/analytics/Analytics'
import { AnalyticsString } from '../../../base/analytics/AnalyticsString'
import { openScreen } from '../../../base/navigation/openScreen'
import { translate } from '../../../base/texts/translate'
import { SearchBar } from '../../../kit/search/SearchBar'
import { BottomSheet } from '../../../kit/sheet/BottomSheet'
import { Colors } from '../../../kit/styles/Colors'
import { SEARCH_BAR_HEIGHT } from '../../../kit/styles/measures'
import { useListingsManagement } from '../../../stores/listings-management/useListingsManagement'
import { SORT_BAR_HEIGHT, Sort } from '../search/Sort'
import { getSortDescription, SORT_OPTIONS } from '../search/sortOptions'
import { type ListMovement, useMovementState } from './listMovement'
import { STATUS_TABS_HEIGHT, StatusTabs } from './StatusTabs'
import type { ListingsSearchState } from './useListingsSearch'

/** Height of the bars that cover the top of the list until the agent scrolls. */
export const CRITERIA_SECTION_HEIGHT = SEARCH_BAR_HEIGHT + STATUS_TABS_HEIGHT + SORT_BAR_HEIGHT

const { event, eventCategory, eventAction, eventLabel, eventSource } = AnalyticsString

interface ListTopProps {
  searchState: ListingsSearchState
  totals?: ReadonlyMap<number, number>
  movement: ListMovement
  onPressMoreAction?: () => void
}

/** Search, status tabs and sort order above the list. On scrolling, the search disappears and the tabs move up. */
export function ListTop({ searchState, totals, movement, onPressMoreAction }: ListTopProps) {
  const { statusCode, sortByCode, searchText, filterParams } = searchState
  const { setSuggestionMode } = useListingsManagement()
  const [isSortBottomSheetVisible, setSheetVisible] = useState(false)
  const isHidden = useMovementState(movement, 'isSearchAway')
  const { animContentOffsetY } = movement
  const translateY = animContentOffsetY.interpolate({
    inputRange: [0, SEARCH_BAR_HEIGHT],
    outputRange: [0, -SEARCH_BAR_HEIGHT],
    extrapolate: 'clamp'
  })
  const filterCount = Object.keys(filterParams ?? {}).length

  const onPressFilters = () => {
    Analytics.logEvent(event.navigation, {
      eventCategory: eventCategory.navigation,
      eventAction: eventAction.searchListing,
      eventLabel: eventLabel.filtersPopup,
      eventSource: eventSource.myListings
    })
    openScreen('Filter', { filterParams, onSubmitFilter: searchState.onSubmitFilter })
  }
  const onPressSortBy = () => {
    Analytics.logEvent(event.sort, {
      eventCategory: eventCategory.searchListing,
      eventAction: eventAction.sort,
      eventLabel: eventLabel.onClickSortBy,
      eventSource: eventSource.myListings
    })
    setSheetVisible(true)
  }
  return (
    <Animated.View style={[styles.top, { transform: [{ translateY }] }]}>
      <View {...webProps({ inert: isHidden })} style={styles.search}>
        <SearchBar
          text={searchText}
          placeholder={translate('search_listings')}
          label={translate('listings_searched_for', { text: searchText ?? '' })}
          onPress={() => setSuggestionMode(true)}
          clearLabel={translate('listings_show_all')}
          onClear={searchState.searchBarOnClearPress}
          filterLabel={translate(filterCount ? 'filters_on' : 'filters', { count: filterCount })}
          filterCount={filterCount}
          onPressFilter={onPressFilters}
        />
      </View>
      <StatusTabs statusCode={statusCode} totals={totals} onSelect={searchState.selectStatus} />
      <Sort
        sortByCode={sortByCode}
        onPressSort={onPressSortBy}
        onPressMoreAction={onPressMoreAction}
        animContentOffsetY={animContentOffsetY}
        isHidden={isHidden}
      />
      <BottomSheet
        isOpen={isSortBottomSheetVisible}
        title={translate('sort_title')}
        selectedValue={SORT_OPTIONS.findIndex(({ code }) => code === sortByCode)}
        options={SORT_OPTIONS.map(({ code }) => ({
          id: code,
          title: getSortDescription(code),
          onPress() {
            setSheetVisible(false)
            searchState.onSelectSortByItem(code)
          }
        }))}
        onClose={() => setSheetVisible(false)}
      />
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  top: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1, pointerEvents: 'box-none' },
  search: { backgroundColor: Colors.white }
})

import { useNavigation } from '@react-navigation/native'
import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import type { ScreenNavigation } from '../../../base/navigation/Routes'
import { translate } from '../../../base/texts/translate'
import { Button } from '../../../kit/button/Button'
import { Icon } from '../../../kit/icons/Icon'
import { MenuButton } from '../../../kit/menu/MenuButton'
import { Touchable } from '../../../kit/press/Touchable'
import { Colors } from '../../../kit/styles/Colors'
import { Fonts } from '../../../kit/styles/Fonts'
import { SEARCH_BAR_HEIGHT } from '../../../kit/styles/measures'
import { Text } from '../../../kit/text/Text'
import { useLeadManagement } from '../../../stores/leads/useLeadManagement'
import { useMarketWatch } from '../../../stores/market-watch/useMarketWatch'
import { LEAD_FILTER } from '../routes'
import { LEAD_MANAGEMENT_ACTIONS, useLeadManagementAnalytics } from '../useLeadManagementAnalytics'

/** Opens the search, and names what it has found. */
function SearchField() {
  const { searchText, showSuggestionModal, handelSearchText, handelSearchPreferences, clearSearchData } =
    useLeadManagement()
  const { sendEvent } = useLeadManagementAnalytics()
  const open = () => {
    sendEvent(LEAD_MANAGEMENT_ACTIONS.LEAD_MANAGEMENT_OTHER_CTA, { other_cta: 'Search' })
    showSuggestionModal()
  }
  const showAll = () => {
    clearSearchData()
    handelSearchText('')
    handelSearchPreferences(now => ({ ...now, selectedListing: null, selectedEnquirer: null }))
  }
  return (
    <View style={styles.field}>
      <Touchable
        testID="navigate-to-search-button"
        aria-label={searchText ? translate('leads_searched_for', { text: searchText }) : undefined}
        onPress={open}
        style={[styles.search, !searchText && styles.centred]}
      >
        {searchText ? null : <Icon iconName="search" style={styles.searchIcon} />}
        <Text numberOfLines={1} style={[styles.text, !searchText && styles.placeholder]}>
          {searchText || translate('leads_search_bar_placeholder')}
        </Text>
      </Touchable>
      {searchText ? (
        <Button
          testID="show-all-leads-button"
          aria-label={translate('leads_show_all')}
          iconStart="close"
          onPress={showAll}
          style={styles.button}
        />
      ) : null}
    </View>
  )
}

function FilterButton() {
  const { filterCounter } = useLeadManagement()
  const { sendEvent } = useLeadManagementAnalytics()
  const navigation = useNavigation<ScreenNavigation>()
  const open = () => {
    sendEvent(LEAD_MANAGEMENT_ACTIONS.LEAD_MANAGEMENT_OTHER_CTA, { other_cta: 'Filter' })
    navigation.navigate(LEAD_FILTER)
  }
  return (
    <View>
      <Button
        testID="navigate-to-filter-button"
        aria-label={translate(filterCounter ? 'leads_filters_on' : 'leads_filters', { count: filterCounter })}
        iconStart="filters"
        iconStyle={styles.icon}
        onPress={open}
        style={styles.button}
      />
      {filterCounter ? (
        <View aria-hidden style={styles.badge}>
          <Text style={styles.count}>{filterCounter}</Text>
        </View>
      ) : null}
    </View>
  )
}

export function SearchBar() {
  const { fetchUnreadNotificationsCount } = useMarketWatch()
  useEffect(() => void fetchUnreadNotificationsCount(), [fetchUnreadNotificationsCount])
  return (
    <View style={styles.bar}>
      <MenuButton />
      <SearchField />
      <FilterButton />
    </View>
  )
}

const styles = StyleSheet.create({
  bar: { height: SEARCH_BAR_HEIGHT, flexDirection: 'row', alignItems: 'center', gap: 4, paddingHorizontal: 4 },
  field: {
    flex: 1,
    height: 44,
    flexDirection: 'row',
    borderWidth: 1,
    borderRadius: 22,
    borderColor: Colors.lightBorderColor,
    backgroundColor: Colors.background01
  },
  search: { flex: 1, minWidth: 0, flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 16 },
  centred: { justifyContent: 'center' },
  searchIcon: { fontSize: 20, color: Colors.placeholder },
  text: { ...Fonts.weight300_16, flexShrink: 1, color: Colors.text },
  placeholder: { color: Colors.placeholder },
  button: { width: 48, height: 48, borderRadius: 24, paddingHorizontal: 0 },
  icon: { fontSize: 24 },
  badge: {
    position: 'absolute',
    top: 4,
    right: 2,
    minWidth: 18,
    height: 18,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 9,
    paddingHorizontal: 4,
    backgroundColor: Colors.primaryBrandingColor,
    pointerEvents: 'none'
  },
  count: { ...Fonts.weight500_10, color: Colors.white }
})

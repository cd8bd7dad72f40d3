import { injectViewId } from '@platform/react/injectViewId'
import { useNavigation } from '@react-navigation/native'
import { SnackbarSpacer } from '@vimble/front/SnackbarSpacer'
import { Surface, Text, useVimble } from '@vimble/packages/kelvaro'
import { Chip } from '@vimble/packages/kelvaro/Chip'
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { EntitlementProductKey } from '../../../base/constants/entitlements'
import { FilterCategory, INITIAL_FILTER_DATA, type LeadFilterState } from '../../../base/constants/leads'
import { useLocalize } from '../../../base/contexts/useLocalize'
import type { ScreenNavigation } from '../../../base/navigation/Routes'
import { useEntitlement } from '../../../kit/entitlement/useEntitlement'
import { useStore } from '../../../stores/StoreProvider'
import { useLabels } from '../labels/useLabels'
import { filtersEmpty, mapCheckedItemsToFilters, mapCheckedState } from '../model/filterHelpers'
import { FilterFooter } from './FilterFooter'
import { filterSections, type ShownFilter, toggleFilter } from './filterSections'

/** Returns whether the same filters are selected in both states, in any order. */
const isSame = (one: LeadFilterState, other: LeadFilterState) =>
  Object.values(FilterCategory).every(key => [...one[key]].sort().join() === [...other[key]].sort().join())

/** All lead filters on one page. Changes take effect when the agent applies them. */
export const LeadFilterScreen = observer(() => {
  const { leads } = useStore()
  const { labels } = useLabels()
  const { spacing } = useVimble()
  const { formatMessage } = useLocalize()
  const { getEnabledEntitlements } = useEntitlement()
  const navigation = useNavigation<ScreenNavigation>()
  const [filters, setFilters] = useState(leads.filters)
  const sections = mapCheckedState(
    filterSections(formatMessage, getEnabledEntitlements(EntitlementProductKey.LeadManagement), labels),
    filters
  )
  // Keep filters whose section isn't on the page, such as labels that haven't loaded yet.
  const toggle = (item: ShownFilter) =>
    setFilters({ ...filters, ...mapCheckedItemsToFilters(toggleFilter(sections, item)) })
  const apply = () => {
    void leads.setFilters(filters)
    navigation.goBack()
  }
  return (
    <Surface {...injectViewId('lead-filter')} backgroundColor="fill/neutral/secondary" style={styles.page}>
      <ScrollView contentContainerStyle={{ padding: spacing('x4'), gap: spacing('x5') }}>
        {sections.map(({ title, data }) => (
          <View key={title} style={{ gap: spacing('x2') }}>
            <Text role="heading" typography="label/m">
              {title}
            </Text>
            <View style={[styles.choices, { gap: spacing('x2') }]}>
              {data.map(item => (
                <Chip
                  key={item.value}
                  {...injectViewId(`lead-filter-${item.key}-${item.value}`)}
                  active={item.checked}
                  onPress={() => toggle(item)}
                >
                  <Chip.Text>{item.text}</Chip.Text>
                </Chip>
              ))}
            </View>
          </View>
        ))}
        <SnackbarSpacer />
      </ScrollView>
      <FilterFooter
        disabledClear={filtersEmpty(filters)}
        disabledApply={isSame(filters, leads.filters)}
        onPressClear={() => setFilters(INITIAL_FILTER_DATA)}
        onPressApply={apply}
      />
    </Surface>
  )
})

const styles = StyleSheet.create({
  page: { flex: 1 },
  choices: { flexDirection: 'row', flexWrap: 'wrap' }
})

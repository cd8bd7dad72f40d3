import { hasMouse } from '@platform/device/hasMouse'
import { observer } from 'mobx-react-lite'
import { type Ref, useImperativeHandle, useState } from 'react'
import { ScrollView, View } from 'react-native'
import { QuickFiltersAnalyticsMapper } from '../../../base/analytics/mappers/QuickFiltersAnalyticsMapper'
import { useAnalytics } from '../../../base/hooks/useAnalytics'
import { useTheme } from '../../../kit/theme'
import { useStore } from '../../../stores/StoreProvider'
import { ActiveFilter } from './ActiveFilter'
import { ListingTypeFilter } from './ListingTypeFilter'
import { MainFilterChip } from './MainFilterChip'
import type { QuickFilterType } from './QuickFilterType'
import { QuickSearch } from './QuickSearch'
import { SearchField } from './SearchField'
import { SortBy } from './SortBy'

/** Props of the quick filters that open a bottom sheet. */
export interface QuickFilterProps {
  onChangeFilter: () => void
  isModalVisible: boolean
  onModalVisibilityChange: (isVisible: boolean) => void
  sendAnalytics: (event: string, properties: Parameters<QuickFiltersAnalyticsMapper['map']>[0]) => void
}

interface BarProps {
  ref?: Ref<{ closeModal(): void }>
  /** Called after the query has changed. */
  onChangeFilter: () => void
  onFilterClose?: (type: QuickFilterType) => void
}

const withSheets = { 'sort-by': SortBy, 'active-filter': ActiveFilter, 'listing-type-filter': ListingTypeFilter }

/** Bar above the list for searching, filtering and sorting. */
export const QuickFilters = observer(({ ref, onChangeFilter, onFilterClose }: BarProps) => {
  const { listings } = useStore()
  const { listingStyle: styles } = useTheme()
  const { manageListingsAnalytics } = useAnalytics()
  const [openModal, setOpenModal] = useState<string>()
  useImperativeHandle(ref, () => ({ closeModal: () => setOpenModal(undefined) }), [])

  const sendAnalytics: QuickFilterProps['sendAnalytics'] = (event, properties) =>
    manageListingsAnalytics.sendAnalytics(event, new QuickFiltersAnalyticsMapper().map(properties))
  return (
    <>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={hasMouse()}
        keyboardShouldPersistTaps="always"
        style={styles.bar}
        contentContainerStyle={styles.barContent}
      >
        <QuickSearch onFilterClose={onFilterClose} />
        <MainFilterChip onChangeFilter={onChangeFilter} />
        {Object.entries(withSheets).map(([name, Filter]) => (
          <Filter
            key={name}
            onChangeFilter={onChangeFilter}
            isModalVisible={openModal === name}
            // A sheet calls this again after closing. Ignore that call if the agent has opened another sheet meanwhile.
            onModalVisibilityChange={isVisible =>
              setOpenModal(open => (isVisible ? name : open === name ? undefined : open))
            }
            sendAnalytics={sendAnalytics}
          />
        ))}
      </ScrollView>
      {listings.isSearchVisible && (
        <>
          <View style={styles.separator} />
          <SearchField onChangeFilter={onChangeFilter} />
        </>
      )}
    </>
  )
})

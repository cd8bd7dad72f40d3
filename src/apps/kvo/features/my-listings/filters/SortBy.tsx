import { observer } from 'mobx-react-lite'
import { MANAGE_LISTINGS_APPLY_SORT } from '../../../base/analytics/listingEvents'
import { listingOrders } from '../../../base/constants/listingOrders'
import { ListingStatusCodes } from '../../../base/constants/listings'
import { type Sort, SortOrder, SortParam } from '../../../base/constants/sorting'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { QuickFilter } from '../../../kit/QuickFilter'
import { useStore } from '../../../stores/StoreProvider'
import { QuickFilterSheet } from './QuickFilterSheet'
import type { QuickFilterProps } from './QuickFilters'

/** Whether the list is sorted by this option. */
function isSortChecked(sort: Sort | null, option?: Sort): boolean {
  if (!sort || !option) return !sort && !option
  return sort.sortOption === option.sortOption && (sort.order ?? SortOrder.Descending) === option.order
}

export const SortBy = observer(
  ({ onChangeFilter, isModalVisible, onModalVisibilityChange, sendAnalytics }: QuickFilterProps) => {
    const { listings } = useStore()
    const { formatMessage } = useLocalize()
    const { sortParam, displayedListingsCode } = listings
    // Drafts have no posting date to sort by.
    const shown = listingOrders.filter(
      ({ option }) => option?.sortOption !== SortParam.StartDate || displayedListingsCode !== ListingStatusCodes.Draft
    )
    const checked = listingOrders.find(({ option }) => isSortChecked(sortParam, option))
    const title = formatMessage({ id: 'sort.title' })

    const handleCheckboxPress = (option?: Sort) => {
      onModalVisibilityChange(false)
      if (option) sendAnalytics(MANAGE_LISTINGS_APPLY_SORT, { sortOption: option, page: displayedListingsCode })
      onChangeFilter()
      void listings.changeSortParam(option ?? null)
    }
    return (
      <>
        <QuickFilter
          id="sort-by"
          title={sortParam && checked ? formatMessage({ id: checked.title }) : title}
          isActive={sortParam !== null}
          onPress={() => onModalVisibilityChange(true)}
        />
        <QuickFilterSheet
          id="sort-by-modal"
          title={title}
          isVisible={isModalVisible}
          options={shown.map(({ title: name, description, option }) => ({
            key: option?.sortOption ?? 'default',
            title: formatMessage({ id: name }),
            description: formatMessage({ id: description }),
            isSelected: isSortChecked(sortParam, option),
            onPress: () => handleCheckboxPress(option)
          }))}
          onClose={() => onModalVisibilityChange(false)}
        />
      </>
    )
  }
)

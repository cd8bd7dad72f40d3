import { observer } from 'mobx-react-lite'
import { MANAGE_LISTINGS_APPLY_SORT } from '../../../base/analytics/listingEvents'
import { ListingStatusCodes } from '../../../base/constants/listings'
import { SortOrder, SortParam } from '../../../base/constants/sorting'
import { useLocalize } from '../../../base/contexts/useLocalize'
import type { TextId } from '../../../base/texts/Texts'
import { QuickFilter } from '../../../kit/QuickFilter'
import type { Sort } from '../../../stores/listings/ListingState'
import { useStore } from '../../../stores/StoreProvider'
import { QuickFilterSheet } from './QuickFilterSheet'
import type { QuickFilterProps } from './QuickFilters'

interface SortRow {
  title: TextId
  description: TextId
  /** The usual order has none. */
  option?: Sort
}

const { Ascending, Descending } = SortOrder
const rows: SortRow[] = [
  { title: 'sort.recent', description: 'sort.recent_description' },
  {
    title: 'sort.oldest',
    description: 'sort.oldest_description',
    option: { sortOption: SortParam.StartDate, order: Ascending }
  },
  { title: 'sort.price', description: 'sort.high_to_low', option: { sortOption: SortParam.Price, order: Descending } },
  {
    title: 'sort.floor_area',
    description: 'sort.high_to_low',
    option: { sortOption: SortParam.FloorArea, order: Descending }
  },
  {
    title: 'sort.quality',
    description: 'sort.high_to_low',
    option: { sortOption: SortParam.QualityScore, order: Descending }
  },
  { title: 'sort.name', description: 'sort.a_to_z', option: { sortOption: SortParam.Name, order: Ascending } }
]

/** Whether the list is in the order of this row. */
function isSortChecked(sort: Sort | null, option?: Sort): boolean {
  if (!sort || !option) return !sort && !option
  return sort.sortOption === option.sortOption && (sort.order ?? Descending) === option.order
}

export const SortBy = observer(
  ({ onChangeFilter, isModalVisible, onModalVisibilityChange, sendAnalytics }: QuickFilterProps) => {
    const { listings } = useStore()
    const { formatMessage } = useLocalize()
    const { sortParam, displayedListingsCode } = listings
    // Drafts have never been posted.
    const shown = rows.filter(
      ({ option }) => option?.sortOption !== SortParam.StartDate || displayedListingsCode !== ListingStatusCodes.Draft
    )
    const checked = rows.find(({ option }) => isSortChecked(sortParam, option))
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
          choices={shown.map(({ title: name, description, option }) => ({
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

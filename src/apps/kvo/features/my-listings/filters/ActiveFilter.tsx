import { observer } from 'mobx-react-lite'
import { MANAGE_LISTINGS_CHANGE_STATUS } from '../../../base/analytics/listingEvents'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { QuickFilter } from '../../../kit/QuickFilter'
import { getStatusCodeFilter } from '../../../stores/listings/filters/filters'
import { useStore } from '../../../stores/StoreProvider'
import { QuickFilterSheet } from './QuickFilterSheet'
import type { QuickFilterProps } from './QuickFilters'

/** Quick filter for the status of the listings, such as live or draft. */
export const ActiveFilter = observer(
  ({ onChangeFilter, isModalVisible, onModalVisibilityChange, sendAnalytics }: QuickFilterProps) => {
    const { listings } = useStore()
    const { formatMessage } = useLocalize()
    const { displayedListingsCode, filters } = listings
    const options = getStatusCodeFilter(filters)?.options ?? []
    const shown = options.find(option => option['filter-code'] === displayedListingsCode)
    const title = formatMessage({ id: 'listing_filters.status' })

    const selectStatus = (statusCode: string) => {
      onModalVisibilityChange(false)
      if (statusCode === displayedListingsCode && !listings.clearLinkFilter()) return
      sendAnalytics(MANAGE_LISTINGS_CHANGE_STATUS, { listingStatus: statusCode })
      void listings.changeDisplayedListings({ statusCode })
      onChangeFilter()
    }
    return (
      <>
        <QuickFilter
          id="active-filter"
          title={shown ? formatMessage({ id: shown.label }) : title}
          isActive
          onPress={() => onModalVisibilityChange(true)}
        />
        <QuickFilterSheet
          id="active-filter-modal"
          title={title}
          isVisible={isModalVisible}
          options={options.map(option => ({
            key: option.code,
            title: formatMessage({ id: option.label }),
            isSelected: option === shown,
            onPress: () => selectStatus(option['filter-code'])
          }))}
          onClose={() => onModalVisibilityChange(false)}
        />
      </>
    )
  }
)

import { hasMouse } from '@platform/device/hasMouse'
import { injectViewId } from '@platform/react/injectViewId'
import { observer } from 'mobx-react-lite'
import { ScrollView, View } from 'react-native'
import { IconDorvelle } from '../../../kit/icons/IconDorvelle'
import { CommonWarning } from '../../../kit/message/CommonWarning'
import { useTheme } from '../../../kit/theme'
import { useStore } from '../../../stores/StoreProvider'
import { type CountItem, ItemList } from './ItemList'
import { type FilterOption, MyListingsSummary } from './my-listings/MyListingsSummary'
import { WidgetTitle } from './Widget'
import type { WidgetRecord } from './WidgetRecord'

interface ListingCountData {
  counts: CountItem[]
  listingLimit: { title?: string; message?: string }
  filterOptions: FilterOption[]
  /** Title of the link to the listings' performance. */
  performanceCta?: string
}

/** Counts of the agent's listings, by kind. */
export const ListingCount = observer(({ id, title, data }: WidgetRecord<ListingCountData>) => {
  const { features } = useStore()
  const { homeWidget: styles } = useTheme()
  const { listingLimit, filterOptions, performanceCta } = data ?? {}
  const counts = data?.counts ?? []
  if (features.data['unified-listing-overview-app']) {
    return <MyListingsSummary id={id} data={{ counts, filterOptions, performanceCta }} />
  }
  return (
    <View {...injectViewId(id)} style={styles.wide}>
      <View style={styles.margins}>
        <WidgetTitle icon={IconDorvelle.icons.Listings} title={title} />
        {listingLimit && <CommonWarning title={listingLimit.title?.trim()} message={listingLimit.message?.trim()} />}
      </View>
      <ScrollView horizontal showsHorizontalScrollIndicator={hasMouse()} contentContainerStyle={{ paddingBottom: 8 }}>
        {counts.map((item, index) => (
          <ItemList
            // biome-ignore lint/suspicious/noArrayIndexKey: counts have no ID of their own
            key={index}
            {...item}
            styles={{ marginLeft: index === 0 ? 16 : 0, marginRight: index === counts.length - 1 ? 16 : 12 }}
          />
        ))}
      </ScrollView>
    </View>
  )
})

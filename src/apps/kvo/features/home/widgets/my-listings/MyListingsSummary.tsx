import { hasMouse } from '@platform/device/hasMouse'
import { injectViewId } from '@platform/react/injectViewId'
import { lazyComponent } from '@vimble/foundation/lazyComponent'
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { ScrollView, View } from 'react-native'
import { LIST, LISTING_OVERVIEW } from '../../../../base/constants/screenNames'
import { useLocalize } from '../../../../base/contexts/useLocalize'
import { Button } from '../../../../kit/button/Button'
import { IconDorvelle } from '../../../../kit/icons/IconDorvelle'
import { openScreenByName, openURL } from '../../../../kit/links/openURL'
import type { Query } from '../../../../kit/links/parseQuery'
import { useTheme } from '../../../../kit/theme'
import type { CountItem } from '../ItemList'
import { WidgetTitle } from '../Widget'
import { ListingPreviewCard, ListingPreviewCardSkeleton, ListingSummaryCard, SeeAllCard } from './cards'
import { countCard } from './countCard'
import { type ListingTypeFilter, ListingTypeFilters, statusOfFilter } from './filters'
import type { FilterOption } from './ListingFilterModal'
import { useListingManagementPreview } from './useListingManagementPreview'

export type { FilterOption }

const ListingFilterModal = lazyComponent(async () => (await import('./ListingFilterModal')).ListingFilterModal)

interface MyListingsSummaryProps {
  id?: string
  data: { counts: CountItem[]; filterOptions?: FilterOption[] | null; performanceCta?: string | null }
}

const navigateToListings = (params: Query) =>
  openScreenByName(LIST, { queryParams: { ...params, queryInitTime: Math.floor(Date.now() / 1000) } })

/** Summary of the agent's listings: counts of the active ones, or a preview of the newest ones with another status. */
export const MyListingsSummary = observer(({ id, data }: MyListingsSummaryProps) => {
  const { homeWidget: styles } = useTheme()
  const { formatMessage } = useLocalize()
  const [filter, setFilter] = useState<ListingTypeFilter>(ListingTypeFilters.ActiveListings)
  const [isFilterOpen, setFilterOpen] = useState<boolean>()
  const { listings, isLoading } = useListingManagementPreview(filter)
  const status = statusOfFilter[filter]
  const { counts, filterOptions, performanceCta } = data
  const title = formatMessage({ id: 'home.my_listings' })

  return (
    <View {...injectViewId(id)} style={styles.wide}>
      <View style={styles.margins}>
        <WidgetTitle icon={IconDorvelle.icons.Listings} title={title}>
          <Button
            id="listing-filter"
            type={Button.types.Bordered}
            title={{ name: formatMessage({ id: filter }) }}
            iconRight={{ name: IconDorvelle.icons.ChevronDown }}
            onPress={() => setFilterOpen(true)}
          />
        </WidgetTitle>
      </View>
      {/* Start with the first card after each change of the filter. */}
      <ScrollView
        key={filter}
        horizontal
        showsHorizontalScrollIndicator={hasMouse()}
        contentContainerStyle={styles.cards}
      >
        {filter === ListingTypeFilters.ActiveListings ? (
          counts.map(item => {
            const { params, icon } = countCard(item.cta)
            const open = () => navigateToListings(params)
            return <ListingSummaryCard key={item.id || item.name} data={item} icon={icon} onPress={open} />
          })
        ) : isLoading ? (
          <ListingPreviewCardSkeleton />
        ) : (
          <>
            {listings.map(listing => (
              <ListingPreviewCard
                key={listing.id}
                listing={listing}
                onPress={() => navigateToListings({ status_code: status, 'listing_id[]': [String(listing.id)] })}
              />
            ))}
            <SeeAllCard
              title={formatMessage({ id: 'performance_report.seeAll' })}
              onPress={() => navigateToListings({ status_code: status })}
            />
          </>
        )}
      </ScrollView>
      {performanceCta && filter !== ListingTypeFilters.Draft && (
        <View style={styles.margins}>
          <Button
            id="listing-performance"
            type={Button.types.Bordered}
            title={{ name: formatMessage({ id: 'my_listings_summary.performance' }) }}
            onPress={() => openURL(LISTING_OVERVIEW, { initialStatusCode: status })}
          />
        </View>
      )}
      {isFilterOpen !== undefined && (
        <ListingFilterModal
          isVisible={isFilterOpen}
          title={title}
          filterOptions={filterOptions}
          selectedCta={filter}
          onSelect={setFilter}
          onClose={() => setFilterOpen(false)}
        />
      )}
    </View>
  )
})

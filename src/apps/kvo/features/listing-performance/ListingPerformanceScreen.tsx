import { TourScrollContext } from '@feature/unified-lpi/tour/TourScrollContext'
import { useRoute } from '@react-navigation/native'
import { Surface, Text } from '@vimble/packages/kelvaro'
import { observer } from 'mobx-react-lite'
import { useEffect, useRef, useState } from 'react'
import { Pressable, ScrollView, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import type { LISTING_PERFORMANCE } from '../../base/constants/screenNames'
import { useLocalize } from '../../base/contexts/useLocalize'
import type { ScreenRoute } from '../../base/navigation/Routes'
import { CardContentLoader } from '../../kit/insights/CardContentLoader'
import { LoadFailure } from '../../kit/message/LoadFailure'
import { useStore } from '../../stores/StoreProvider'
import { OverviewCards, tourFor } from './constants'
import { DatePickerButton } from './dates/DatePickerButton'
import { DatePickerModal } from './dates/DatePickerModal'
import { FeedbackPrompt } from './feedback/FeedbackPrompt'
import { ListingPerformanceInsights } from './graph/ListingPerformanceInsights'
import { useListingPerformanceOverview, useListingPerformanceUpdates, usePriceInsightsInfo } from './hooks'
import { getRelativeTimeFromNow } from './lpiDates'
import { OverviewCard } from './overview/OverviewCard'
import { OverviewExplainerModal } from './overview/OverviewExplainerModal'
import { PriceInsights } from './price/PriceInsights'
import { RecommendedActions } from './price/RecommendedActions'
import { Coachmark } from './tour/Coachmark'
import { useFetchedListing, useOpenedListing } from './useOpenedListing'

const totals = {
  [OverviewCards.Impressions]: 'totalImpressions',
  [OverviewCards.Views]: 'totalViews',
  [OverviewCards.Leads]: 'totalLeads'
} as const

/** Starts the guided tour of the screen once the data has loaded. */
function useTour(isReady: boolean) {
  const { coachmarks } = useStore().listingPerformanceInsightsService
  const { locale } = useLocalize()
  useEffect(
    () => (isReady ? coachmarks.startUnlessCompleted(tourFor(locale)) : undefined),
    [coachmarks, locale, isReady]
  )
}

const Days = observer(() => {
  const { listingPerformanceOverviewResponse: overview } = useStore().listingPerformanceInsightsService
  const { formatMessage, locale } = useLocalize()
  const time = overview.ingestedAt && getRelativeTimeFromNow(overview.ingestedAt, locale)
  return (
    <View style={styles.days}>
      <Coachmark step={1}>
        <DatePickerButton />
      </Coachmark>
      {time ? (
        <Text typography="caption/xs" color="text/active/secondary" style={styles.updated}>
          {formatMessage({ id: 'listing_performance.updated' }, { time })}
        </Text>
      ) : null}
    </View>
  )
})

const Totals = observer(() => {
  const service = useStore().listingPerformanceInsightsService
  const { formatMessage } = useLocalize()
  const hasLoaded = service.listingPerformanceOverviewStatus.isSuccess
  return (
    <View style={styles.section}>
      <Coachmark step={2}>
        <View role="radiogroup" style={styles.cards}>
          {Object.values(OverviewCards).map(cardType => (
            <OverviewCard
              key={cardType}
              cardDetails={{
                cardType,
                title: formatMessage({ id: `performance.tab.inforow.${cardType}` }),
                count: hasLoaded ? service.listingPerformanceOverviewResponse[totals[cardType]] : undefined
              }}
            />
          ))}
        </View>
      </Coachmark>
      <Pressable
        role="button"
        hitSlop={12}
        testID="lpi-explain"
        style={styles.link}
        onPress={() => service.setShowOverviewExplainerModal(true)}
      >
        <Text typography="label/s" underline>
          {formatMessage({ id: 'listing_performance.explainer' })}
        </Text>
      </Pressable>
    </View>
  )
})

const Graph = observer(({ onRetry }: { onRetry: () => void }) => {
  const { listingPerformanceOverviewStatus: status, chartData } = useStore().listingPerformanceInsightsService
  const { formatMessage } = useLocalize()
  if (status.error) return <LoadFailure testID="lpi-failed" text="listing_performance.failed" onRetry={onRetry} />
  if (!status.isSuccess) return <CardContentLoader />
  if (chartData.isDataAvailable) return <ListingPerformanceInsights onRetry={onRetry} />
  return (
    <Text testID="lpi-no-data" typography="body/s" color="text/active/secondary" style={styles.empty}>
      {formatMessage({ id: 'listing_performance.empty' })}
    </Text>
  )
})

const Content = observer(({ listingId }: { listingId: number }) => {
  const { listingPerformanceInsightsService: service } = useStore()
  const { startDate, endDate } = service.data.dateRange
  const { bottom } = useSafeAreaInsets()
  const { refetch } = useListingPerformanceOverview({ start_date: startDate, end_date: endDate })
  useListingPerformanceUpdates({ fromDate: startDate, toDate: endDate })
  const listing = useFetchedListing(listingId)
  const insights = usePriceInsightsInfo()
  const { listingPerformanceOverviewStatus, listingPerformanceUpdatesStatus, listingPriceInsightsStatus } = service
  useTour(listingPerformanceOverviewStatus.isSuccess)

  // Requests usually fail together, so show one message, and retry all of them.
  const hasOverviewFailed = Boolean(listingPerformanceOverviewStatus.error)
  const retry = () => {
    if (hasOverviewFailed) refetch()
    if (listingPerformanceUpdatesStatus.error)
      void service.fetchListingPerformanceUpdates({ fromDate: startDate, toDate: endDate })
    if (listingPriceInsightsStatus.error) void service.fetchPriceInsights({ listingId })
    listing.refetch()
  }

  const scrollView = useRef<ScrollView>(null)
  const offset = useRef(0)
  const [scrollBy] = useState(
    () => (distance: number) =>
      scrollView.current?.scrollTo({ y: Math.max(0, offset.current + distance), animated: false })
  )
  return (
    <TourScrollContext value={scrollBy}>
      <ScrollView
        ref={scrollView}
        testID="lpi-content"
        scrollEventThrottle={16}
        contentContainerStyle={[styles.content, { paddingBottom: bottom + 24 }]}
        onScroll={({ nativeEvent }) => {
          offset.current = nativeEvent.contentOffset.y
        }}
      >
        <Days />
        <Totals />
        <Graph onRetry={retry} />
        {listing.hasFailed && !hasOverviewFailed && (
          <LoadFailure testID="lpi-listing-failed" text="listing_performance.listing_failed" onRetry={retry} />
        )}
        <PriceInsights {...insights} onRetry={hasOverviewFailed || listing.hasFailed ? undefined : retry} />
        <RecommendedActions />
        <FeedbackPrompt />
      </ScrollView>
      <DatePickerModal />
      <OverviewExplainerModal />
    </TourScrollContext>
  )
})

/** Performance of one listing, with recommendations. */
export const ListingPerformanceScreen = observer(() => {
  const { listingId } = useRoute<ScreenRoute<typeof LISTING_PERFORMANCE>>().params
  const isOpen = useOpenedListing(listingId)
  return (
    <Surface backgroundColor="fill/neutral/secondary" style={styles.screen}>
      {isOpen && <Content listingId={listingId} />}
    </Surface>
  )
})

const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { padding: 16, gap: 20 },
  // Lets a long date range wrap onto a second row.
  days: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
  updated: { flexShrink: 1 },
  section: { gap: 12 },
  cards: { flexDirection: 'row', gap: 4 },
  link: { alignSelf: 'center' },
  empty: { textAlign: 'center', paddingVertical: 48 }
})

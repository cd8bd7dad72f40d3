import { useListingsChanged } from '@core/host-bridge/useListingsChanged'
import type { ListingPerformance } from '@service/agent-insights/ListingPerformance'
import { SnackbarSpacer } from '@vimble/front/SnackbarSpacer'
import { LongList, type LongListHandle } from '@vimble/list/LongList'
import { Spinner, Surface, Text } from '@vimble/packages/listing-overview'
import { useAtomValue, useSetAtom } from 'jotai'
import { useEffect, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { ListingDetailModal } from '../detail/ListingDetailModal'
import { FeedbackBox } from '../feedback/FeedbackBox'
import { FeedbackModal } from '../feedback/FeedbackModal'
import { useListingOverviewContext } from '../ListingOverviewContext'
import { PagesFoot } from '../PagesFoot'
import { fetchMoreListingsAtom, listingPagesAtom, reloadListingsAtom } from '../state/listAtoms'
import { useLocalize } from '../texts/useLocalize'
import { useListingOverviewAnalytics } from '../useListingOverviewAnalytics'
import { VimbleHeader } from '../VimbleHeader'
import { FilterBar } from './FilterBar'
import { FLOATING_SHELF_HEIGHT, FloatingActionButtons } from './FloatingActionButtons'
import { ListHeader } from './ListHeader'
import { PerformanceListingCard } from './PerformanceListingCard'
import { ScrollToTop } from './ScrollToTop'
import { SomethingWentWrong } from './SomethingWentWrong'
import { useExport } from './useExport'

/** The feedback box appears after this many listings, or at the end of a shorter list. */
const FEEDBACK_BOX_INTERVAL = 10

/** The scroll-to-top button appears after this scroll distance, in points. */
const scrollToTopDistance = 600

type Row = ListingPerformance | 'feedback'

function withFeedback(listings: ListingPerformance[], hasMore: boolean): Row[] {
  const hasFeedbackBox = listings.length >= FEEDBACK_BOX_INTERVAL || (listings.length > 0 && !hasMore)
  return hasFeedbackBox
    ? [...listings.slice(0, FEEDBACK_BOX_INTERVAL), 'feedback', ...listings.slice(FEEDBACK_BOX_INTERVAL)]
    : listings
}

/** All of the agent's listings with their performance. */
export function PerformanceReportScreen() {
  const { formatMessage, locale } = useLocalize()
  const { onBack } = useListingOverviewContext()
  const { bottom } = useSafeAreaInsets()
  const { trackViewAlo, trackClickListingRow } = useListingOverviewAnalytics()
  const { items, status, hasMore } = useAtomValue(listingPagesAtom)
  const fetchMore = useSetAtom(fetchMoreListingsAtom)
  useListingsChanged(useSetAtom(reloadListingsAtom))
  const [opened, setOpened] = useState<{ listing: ListingPerformance; isVisible: boolean }>()
  const [isScrolledFar, setFar] = useState(false)
  const list = useRef<LongListHandle<Row>>(null)
  const exporting = useExport()

  useEffect(() => {
    trackViewAlo()
  }, [trackViewAlo])

  function open(listing: ListingPerformance) {
    trackClickListingRow(listing)
    setOpened({ listing, isVisible: true })
  }

  const emptyStates = {
    loading: null,
    failure: <SomethingWentWrong onRetry={fetchMore} />,
    success: (
      <Text typography="body/s" style={styles.nothing}>
        {formatMessage({ id: 'noDataAvailable' })}
      </Text>
    )
  }

  return (
    <Surface backgroundColor="fill/neutral/primary" style={styles.screen} testID="performance-report">
      <VimbleHeader title={formatMessage({ id: 'screen_title' })} onBack={onBack} />
      <FilterBar />
      <View style={styles.screen}>
        <LongList
          ref={list}
          maintainVisibleContentPosition={{ disabled: true }}
          data={withFeedback(items, hasMore)}
          extraData={locale}
          keyExtractor={row => (row === 'feedback' ? row : row.listingId)}
          getItemType={row => (row === 'feedback' ? row : 'listing')}
          renderItem={({ item }) =>
            item === 'feedback' ? <FeedbackBox /> : <PerformanceListingCard listing={item} onPress={open} />
          }
          ListHeaderComponent={<ListHeader />}
          ListEmptyComponent={emptyStates[status]}
          ListFooterComponent={
            <>
              {items.length > 0 && <PagesFoot status={status} onRetry={fetchMore} />}
              <SnackbarSpacer />
            </>
          }
          contentContainerStyle={{ paddingBottom: FLOATING_SHELF_HEIGHT + bottom + 16 }}
          onEndReached={() => status === 'success' && fetchMore()}
          onScroll={({ nativeEvent }) => setFar(nativeEvent.contentOffset.y > scrollToTopDistance)}
        />
        {items.length === 0 && status === 'loading' && (
          <View style={styles.loading}>
            <Spinner testID="performance-loading" />
          </View>
        )}
      </View>
      <FloatingActionButtons {...exporting} />
      {isScrolledFar && <ScrollToTop onPress={() => list.current?.scrollToOffset({ offset: 0, animated: true })} />}
      <ListingDetailModal
        isVisible={opened?.isVisible ?? false}
        listing={opened?.listing}
        onClose={() => setOpened(opened && { ...opened, isVisible: false })}
      />
      <FeedbackModal />
    </Surface>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  nothing: { textAlign: 'center', padding: 32 },
  loading: { position: 'absolute', left: 0, right: 0, top: '50%', alignItems: 'center', pointerEvents: 'none' }
})

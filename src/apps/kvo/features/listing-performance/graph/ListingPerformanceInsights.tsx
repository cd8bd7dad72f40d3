import { injectViewId } from '@platform/react/injectViewId'
import { asyncStore } from '@platform/storage/asyncStore'
import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { LoadFailure } from '../../../kit/message/LoadFailure'
import { useStore } from '../../../stores/StoreProvider'
import { Coachmark } from '../tour/Coachmark'
import { useLpiEvent } from '../useLpiEvent'
import { CompositeChart } from './CompositeChart'
import { LegendsSection } from './LegendsSection'

/** Chart with its legend. Tracks the agent's first touch of each listing's chart. */
export const ListingPerformanceInsights = observer(({ onRetry }: { onRetry: () => void }) => {
  const { listingPerformanceInsightsService: service } = useStore()
  const { width } = useWindowDimensions()
  const sendLpiEvent = useLpiEvent()
  const { listingPerformanceOverviewResponse: overview, listingPerformanceUpdatesResponse: updates } = service
  const { selectedCard, listingId } = service.data

  // biome-ignore lint/correctness/useExhaustiveDependencies: the chart is built from all of them
  useEffect(() => service.setChartData(), [overview, updates, selectedCard, service])

  const reportFirstTouch = async () => {
    const key = `graph_interaction_first_tap_performance_view-${listingId}`
    if ((await asyncStore.getItem(key)) === 'true') return
    void asyncStore.setItem(key, 'true')
    sendLpiEvent('GraphqlInteractionFirstTap', { listing_id: listingId })
  }
  return (
    <View {...injectViewId('performance-graph')} style={styles.column} onTouchStart={() => void reportFirstTouch()}>
      <Coachmark step={3} showInMiddle arrowDirection="down">
        <View style={{ width: 0.9 * width }}>
          <CompositeChart />
        </View>
      </Coachmark>
      {service.listingPerformanceUpdatesStatus.error ? (
        <LoadFailure testID="lpi-updates-failed" text="listing_performance.updates_failed" onRetry={onRetry} />
      ) : null}
      <LegendsSection />
    </View>
  )
})

const styles = StyleSheet.create({ column: { alignItems: 'flex-end', gap: 16 } })

import { useListingsNews } from '@core/host-bridge/useListingsNews'
import { ResultLoadingIndicator } from '@core/result-screens/ResultLoadingIndicator'
import { inBrowser } from '@vimble/foundation/inBrowser'
import { Surface } from '@vimble/packages/insights'
import { atom, useAtomValue, useSetAtom, useStore } from 'jotai'
import { useEffect, useState } from 'react'
import { StyleSheet } from 'react-native'
import Animated, {
  useAnimatedReaction,
  useAnimatedRef,
  useAnimatedScrollHandler,
  useDerivedValue,
  useSharedValue
} from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'
import { onErrorAtom, renderCoachmarkAtom } from '../state/hostAtoms'
import {
  buyerSearchSlotsAtom,
  lastOverviewAtom,
  leadSplitResultAtom,
  listingMetaResultAtom,
  priceChangesAtom,
  priceInsightsAtom,
  retryAtom,
  viewsBreakdownResultAtom
} from '../state/resultAtoms'
import { Onboarding } from '../tour/Onboarding'
import { TourScrollContext } from '../tour/TourScrollContext'
import { useCoachmarks } from '../tour/useCoachmarks'
import { useUnifiedLPIAnalytics } from '../useUnifiedLPIAnalytics'
import { GlobalToast } from './GlobalToast'
import { HeaderLeft } from './HeaderLeft'
import { StickyHeader } from './StickyHeader'
import { UnifiedLPIErrorView } from './UnifiedLPIErrorView'
import { UnifiedLPIHeader } from './UnifiedLPIHeader'
import { UnifiedLPIOverviewTab } from './UnifiedLPIOverviewTab'

const besideOverview = [
  listingMetaResultAtom,
  leadSplitResultAtom,
  viewsBreakdownResultAtom,
  priceChangesAtom,
  priceInsightsAtom,
  buyerSearchSlotsAtom
]

/** What the content shows is asked for with the overview, and kept while it is not on show. Nothing is drawn for it. */
function useAnswersBesideOverview() {
  const store = useStore()
  useEffect(() => {
    const stops = besideOverview.map(each => store.sub(each, () => undefined))
    return () => {
      for (const stop of stops) stop()
    }
  }, [store])
}

function Content() {
  const headerHeight = useSharedValue(0)
  const offset = useSharedValue(0)
  const scrollView = useAnimatedRef<Animated.ScrollView>()
  const [isInteractive, setInteractive] = useState(false)
  const { trackOverviewImpression } = useUnifiedLPIAnalytics()
  const renderCoachmark = useAtomValue(renderCoachmarkAtom)
  useCoachmarks()
  useListingsNews(useSetAtom(retryAtom))
  useEffect(trackOverviewImpression, [trackOverviewImpression])

  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => {
    offset.value = contentOffset.y
  })
  const isPast = useDerivedValue(() => headerHeight.value > 0 && offset.value >= headerHeight.value)
  useAnimatedReaction(
    () => isPast.value,
    (now, before) => {
      if (now !== (before ?? false)) scheduleOnRN(setInteractive, now)
    }
  )
  const [scrollBy] = useState(() => (distance: number) => {
    const y = Math.max(0, offset.value + distance)
    scrollView.current?.scrollTo({ y, animated: false })
  })

  return (
    <TourScrollContext value={scrollBy}>
      <Animated.ScrollView
        ref={scrollView}
        scrollEventThrottle={16}
        onScroll={onScroll}
        contentContainerStyle={stacked}
        testID="lpi-content"
      >
        <UnifiedLPIHeader
          onLayout={({ nativeEvent }) => {
            headerHeight.value = nativeEvent.layout.height
          }}
        />
        <UnifiedLPIOverviewTab />
      </Animated.ScrollView>
      <StickyHeader isShown={isPast} isInteractive={isInteractive} />
      <Onboarding />
      {renderCoachmark?.()}
    </TourScrollContext>
  )
}

/** New figures alone do not draw the whole screen anew. */
const statusAtom = atom(get => get(lastOverviewAtom).status)
const exceptionAtom = atom(get => {
  const overview = get(lastOverviewAtom)
  return overview.status === 'failure' ? overview.exception : undefined
})

/** One listing's insights. Its content and its failure both stay until there is something else to show. */
export function UnifiedLPIScreen() {
  const status = useAtomValue(statusAtom)
  const exception = useAtomValue(exceptionAtom)
  const retry = useSetAtom(retryAtom)
  const onError = useAtomValue(onErrorAtom)
  const { trackLanding } = useUnifiedLPIAnalytics()

  useAnswersBesideOverview()
  useEffect(trackLanding, [trackLanding])
  useEffect(() => {
    if (exception) onError?.(exception)
  }, [exception, onError])

  return (
    <Surface backgroundColor="fill/neutral/secondary" style={styles.screen} testID="lpi-screen">
      {status === 'loading' && (
        <>
          <HeaderLeft />
          <ResultLoadingIndicator />
        </>
      )}
      {status === 'failure' && <UnifiedLPIErrorView exception={exception} onRetry={retry} />}
      {status === 'success' && <Content />}
      <GlobalToast />
    </Surface>
  )
}

// The same look. But around columns within columns, browsers lay out everything anew when a single figure changes.
const stacked = inBrowser({ display: 'block' })

const styles = StyleSheet.create({ screen: { flex: 1 } })

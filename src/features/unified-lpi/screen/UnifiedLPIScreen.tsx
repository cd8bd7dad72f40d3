import { useListingsChanged } from '@core/host-bridge/useListingsChanged'
import { ResultLoadingIndicator } from '@core/result-screens/ResultLoadingIndicator'
import { webProps } from '@vimble/foundation/webProps'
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

const otherResults = [
  listingMetaResultAtom,
  leadSplitResultAtom,
  viewsBreakdownResultAtom,
  priceChangesAtom,
  priceInsightsAtom,
  buyerSearchSlotsAtom
]

/**
 * Subscribes to all data besides the overview, so that the requests run in parallel, and the data stays loaded while
 * the components that show it are hidden. Doesn't cause renders.
 */
function usePreloadedResults() {
  const store = useStore()
  useEffect(() => {
    const unsubscribes = otherResults.map(each => store.sub(each, () => undefined))
    return () => {
      for (const unsubscribe of unsubscribes) unsubscribe()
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
  useListingsChanged(useSetAtom(retryAtom))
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
        contentContainerStyle={blockLayout}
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

/** Status of the overview. A separate atom, so that the whole screen doesn't render again when only numbers change. */
const statusAtom = atom(get => get(lastOverviewAtom).status)
const exceptionAtom = atom(get => {
  const overview = get(lastOverviewAtom)
  return overview.status === 'failure' ? overview.exception : undefined
})

/** Shows a listing's performance insights. During a reload, the previous content or error stays visible. */
export function UnifiedLPIScreen() {
  const status = useAtomValue(statusAtom)
  const exception = useAtomValue(exceptionAtom)
  const retry = useSetAtom(retryAtom)
  const onError = useAtomValue(onErrorAtom)
  const { trackLanding } = useUnifiedLPIAnalytics()

  usePreloadedResults()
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

// Browsers lay out nested flex columns again whenever a single number changes, so use a block layout.
const blockLayout = webProps({ display: 'block' })

const styles = StyleSheet.create({ screen: { flex: 1 } })

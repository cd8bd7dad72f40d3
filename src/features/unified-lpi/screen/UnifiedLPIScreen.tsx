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
 * Subscribes to the rest of the content, so that it loads together with the overview and stays loaded while it is
 * hidden. Causes no renders.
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

/** With separate atoms, new figures alone don't render the whole screen again. */
const statusAtom = atom(get => get(lastOverviewAtom).status)
const exceptionAtom = atom(get => {
  const overview = get(lastOverviewAtom)
  return overview.status === 'failure' ? overview.exception : undefined
})

/** Shows a listing's insights. The content or the error stays until there is a new result. */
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

// Use a block layout, because browsers lay out nested flex columns again whenever a single figure changes.
const blockLayout = webProps({ display: 'block' })

const styles = StyleSheet.create({ screen: { flex: 1 } })

import softNavigationBar from '@platform/device/softNavigationBar'
import { layoutShift } from '@vimble/list/layoutShift'
import { type ReactNode, useEffect, useMemo, useState } from 'react'
import { Animated } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { collapsibleContext, type ScrollHandler } from '../../base/contexts/useCollapsibleHeader'
import { useValue } from '../../base/hooks/useValue'
import { animation, DEFAULT_HOME_TABS_ON_SCROLL_TRANSITION } from '../../base/timing/animation'

/** How many points the agent has to scroll in one direction to move the header. */
const scrollThreshold = 24

/** How long a list may still jump after its rows have changed, in ms. Later movements come from the agent. */
const settlingTime = 300

const slide = (value: Animated.Value, toValue: number) =>
  animation(value, toValue, DEFAULT_HOME_TABS_ON_SCROLL_TRANSITION).start()

/** Hides and shows the headers of the tabs while the agent scrolls. */
export function CollapsibleProvider({ children }: { children?: ReactNode }) {
  const { bottom } = useSafeAreaInsets()
  const [hidden, setHidden] = useState<Record<number, boolean>>({})
  const [headerHeight, setHeaderHeight] = useState(0)
  const [labelHeight, setLabelHeight] = useState(0)
  const [isSoftNavBarVisible, setSoftNavBarVisible] = useState(true)
  const tabsPosition = useValue(new Animated.Value(0))

  useEffect(() => {
    softNavigationBar.addListeners({
      onShown: () => setSoftNavBarVisible(true),
      onHidden: () => setSoftNavBarVisible(false)
    })
    void softNavigationBar.isVisible().then(setSoftNavBarVisible)
  }, [])

  const [operations] = useState(() => {
    const animations = new Map<number, Animated.Value>()
    const isHidden = new Map<number, boolean>()
    /** Scroll offset at which each list last changed direction. */
    const turningPoints = new Map<number, number>()
    /** Last scroll offset of each list. */
    const offsets = new Map<number, number>()
    /** Height of each list's content, and how much it has just grown. */
    const heights = new Map<number, { height: number; growth: number; changedAt: number }>()

    const animationOf = (tab = 0) => {
      const value = animations.get(tab) ?? new Animated.Value(0)
      animations.set(tab, value)
      return value
    }
    let currentTab = 0
    const move = (tab: number) => {
      const target = isHidden.get(tab) ? 1 : 0
      slide(animationOf(tab), target)
      // Only move the tab bar for the open tab, because the lists of hidden tabs also scroll when a row is added.
      if (tab === currentTab) slide(tabsPosition, target)
    }
    const animate = (tab = 0) => {
      currentTab = tab
      move(tab)
    }
    const setVisible = (isVisible: boolean, tab = 0) => {
      if (isVisible !== !!isHidden.get(tab)) return
      isHidden.set(tab, !isVisible)
      setHidden(before => ({ ...before, [tab]: !isVisible }))
      move(tab)
    }
    const trackHeight = (tab: number, height: number) => {
      const now = Date.now()
      const before = heights.get(tab) ?? { height, growth: 0, changedAt: now }
      const growth = (now - before.changedAt < settlingTime ? before.growth : 0) + height - before.height
      heights.set(tab, { height, growth, changedAt: height === before.height ? before.changedAt : now })
      return growth
    }
    const createScrollHandler =
      (tolerance: number) =>
      (tab = 0): ScrollHandler =>
      ({ nativeEvent: { contentOffset, contentSize, layoutMeasurement } }) => {
        // Ignore the bounce at the end of a list, which looks like scrolling up.
        const y = Math.min(contentOffset.y, contentSize.height - layoutMeasurement.height)
        const growth = trackHeight(tab, contentSize.height)
        heights.get(tab)!.growth = 0
        const turningPoint = (turningPoints.get(tab) ?? 0) + layoutShift(y - (offsets.get(tab) ?? 0), growth)
        offsets.set(tab, y)
        turningPoints.set(tab, turningPoint)
        const isSameDirection = isHidden.get(tab) ? y > turningPoint : y < turningPoint
        if (isSameDirection || y <= 0) turningPoints.set(tab, Math.max(y, 0))
        if (y <= 0) setVisible(true, tab)
        else if (Math.abs(y - turningPoint) > tolerance) {
          setVisible(y < turningPoint, tab)
          // Measure the next scroll distance from here. Otherwise, a list that settles after a jump would move the
          // header again.
          turningPoints.set(tab, y)
        }
      }
    return {
      animation: animationOf,
      animate,
      setVisible,
      onContentSizeChange:
        (tab = 0) =>
        (_: number, height: number) =>
          void trackHeight(tab, height),
      onScroll: createScrollHandler(scrollThreshold),
      // Once the agent lifts the finger, a shorter movement is enough to move the header.
      onScrollEndDrag: createScrollHandler(scrollThreshold / 4)
    }
  })

  const value = useMemo(
    () => ({
      ...operations,
      isVisible: (tab = 0) => !hidden[tab],
      tabsPosition,
      headerHeight,
      setHeaderHeight,
      labelHeight,
      setLabelHeight,
      isSoftNavBarVisible,
      currentSoftNavBarHeight: isSoftNavBarVisible ? bottom : 0
    }),
    [operations, hidden, tabsPosition, headerHeight, labelHeight, isSoftNavBarVisible, bottom]
  )
  return <collapsibleContext.Provider value={value}>{children}</collapsibleContext.Provider>
}

import { useCallback, useEffect, useLayoutEffect, useRef, useState } from 'react'
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollView } from 'react-native'
import { useReducedMotion } from './useReducedMotion'

interface PagesOptions {
  totalCount: number
  width: number
  loop: boolean
  initialScrollIndex: number
}

/** Scrolling counts as finished after this long without a scroll event, in ms. */
const SCROLL_END_DELAY = 100

/**
 * Keeps the current page and the scroll position in sync. A loop has a copy of the last page before the first one, and
 * a copy of the first page after the last one. It scrolls to the copy, and then jumps to the real page unnoticed.
 */
export function usePages({ totalCount, width, loop, initialScrollIndex }: PagesOptions) {
  const scrollView = useRef<ScrollView>(null)
  const isMotionReduced = useReducedMotion()
  const [page, setPage] = useState(initialScrollIndex)
  const currentIndex = Math.max(0, Math.min(page, totalCount - 1))
  const first = loop ? 1 : 0

  // Let the callbacks read the latest state from a ref. Otherwise, they would change, and restart the autoplay timer.
  const state = { currentIndex, totalCount, width, loop, first, isMotionReduced }
  const latest = useRef(state)
  latest.current = state
  /** Index of the page that is shown or being scrolled to. A loop has a copy of its last page at index 0. */
  const position = useRef(first + currentIndex)
  const isTurning = useRef(false)
  const scrollEndTimer = useRef<ReturnType<typeof setTimeout>>(undefined)
  useEffect(() => () => clearTimeout(scrollEndTimer.current), [])

  const scrollTo = useCallback((slot: number, animated: boolean) => {
    position.current = slot
    scrollView.current?.scrollTo({ x: slot * latest.current.width, animated })
  }, [])

  const pageAt = useCallback((slot: number) => {
    const { first, totalCount } = latest.current
    return (slot - first + totalCount) % totalCount
  }, [])

  const turnTo = useCallback(
    (slot: number) => {
      if (slot === position.current) return
      const { first, currentIndex, isMotionReduced } = latest.current
      const currentSlot = first + currentIndex
      if (position.current !== currentSlot) scrollTo(currentSlot, false)
      scrollTo(slot, !isMotionReduced)
      isTurning.current = true
      setPage(pageAt(slot))
    },
    [scrollTo, pageAt]
  )

  const goTo = useCallback((page: number) => turnTo(latest.current.first + page), [turnTo])
  const step = useCallback(
    (by: 1 | -1) => {
      const { first, currentIndex, totalCount, loop } = latest.current
      const next = currentIndex + by
      if (loop || (next >= 0 && next < totalCount)) turnTo(first + next)
    },
    [turnTo]
  )
  const goToNext = useCallback(() => step(1), [step])
  const goToPrev = useCallback(() => step(-1), [step])

  const handleScrollEnd = useCallback(
    (slot: number) => {
      isTurning.current = false
      position.current = slot
      const page = pageAt(slot)
      setPage(page)
      const ownSlot = latest.current.first + page
      if (slot !== ownSlot) scrollTo(ownSlot, false)
    },
    [scrollTo, pageAt]
  )

  const onScroll = useCallback(
    ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
      const { width, first, totalCount } = latest.current
      if (!width || !totalCount) return
      const { x } = nativeEvent.contentOffset
      // On iPhones, the position can be beyond the first or last page while the scroll view bounces.
      const slot = Math.max(0, Math.min(Math.round(x / width), totalCount - 1 + 2 * first))
      clearTimeout(scrollEndTimer.current)
      if (Math.abs(x - slot * width) < 1) scrollEndTimer.current = setTimeout(handleScrollEnd, SCROLL_END_DELAY, slot)
      if (isTurning.current) return
      // During a swipe, the page that is more than half visible is the current one.
      position.current = slot
      setPage(pageAt(slot))
    },
    [pageAt, handleScrollEnd]
  )

  // biome-ignore lint/correctness/useExhaustiveDependencies: scrolls only when the size or the number of pages changes
  useLayoutEffect(() => scrollTo(first + currentIndex, false), [scrollTo, width, first, totalCount])

  return { scrollView, currentIndex, isMotionReduced, onScroll, goTo, goToNext, goToPrev }
}

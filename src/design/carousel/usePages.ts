import { useCallback, useEffect, useLayoutEffect, useRef, useState } from 'react'
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollView } from 'react-native'
import { useReducedMotion } from './useReducedMotion'

interface PagesOptions {
  totalCount: number
  width: number
  loop: boolean
  initialScrollIndex: number
}

/** The pages have stopped after this long without a scroll event, in ms. */
const REST = 100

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

  // Keep the callbacks stable, because a new one restarts the autoplay timer.
  const now = { currentIndex, totalCount, width, loop, first, isMotionReduced }
  const latest = useRef(now)
  latest.current = now
  /** Place of the page that is shown or being scrolled to, including the copies. */
  const position = useRef(first + currentIndex)
  const isTurning = useRef(false)
  const rest = useRef<ReturnType<typeof setTimeout>>(undefined)
  useEffect(() => () => clearTimeout(rest.current), [])

  const scrollTo = useCallback((place: number, animated: boolean) => {
    position.current = place
    scrollView.current?.scrollTo({ x: place * latest.current.width, animated })
  }, [])

  const pageAt = useCallback((place: number) => {
    const { first, totalCount } = latest.current
    return (place - first + totalCount) % totalCount
  }, [])

  const turnTo = useCallback(
    (place: number) => {
      if (place === position.current) return
      const { first, currentIndex, isMotionReduced } = latest.current
      const standing = first + currentIndex
      if (position.current !== standing) scrollTo(standing, false)
      scrollTo(place, !isMotionReduced)
      isTurning.current = true
      setPage(pageAt(place))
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

  const settle = useCallback(
    (place: number) => {
      isTurning.current = false
      position.current = place
      const page = pageAt(place)
      setPage(page)
      const itself = latest.current.first + page
      if (place !== itself) scrollTo(itself, false)
    },
    [scrollTo, pageAt]
  )

  const onScroll = useCallback(
    ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
      const { width, first, totalCount } = latest.current
      if (!width || !totalCount) return
      const { x } = nativeEvent.contentOffset
      // iPhones scroll beyond both ends.
      const place = Math.max(0, Math.min(Math.round(x / width), totalCount - 1 + 2 * first))
      clearTimeout(rest.current)
      if (Math.abs(x - place * width) < 1) rest.current = setTimeout(settle, REST, place)
      if (isTurning.current) return
      // During a swipe, the page that is more than half visible is the current one.
      position.current = place
      setPage(pageAt(place))
    },
    [pageAt, settle]
  )

  // biome-ignore lint/correctness/useExhaustiveDependencies: scrolls only when the size or the number of pages changes
  useLayoutEffect(() => scrollTo(first + currentIndex, false), [scrollTo, width, first, totalCount])

  return { scrollView, currentIndex, isMotionReduced, onScroll, goTo, goToNext, goToPrev }
}

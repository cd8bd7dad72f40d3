import { useCallback, useEffect, useLayoutEffect, useRef, useState } from 'react'
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollView } from 'react-native'
import { useReducedMotion } from './useReducedMotion'

interface PagesOptions {
  totalCount: number
  width: number
  loop: boolean
  initialScrollIndex: number
}

/** A strip that has not moved for so long stands still, in milliseconds. */
const REST = 100

/**
 * Keeps the current page and the strip of pages together.
 * In a loop a copy of the last page stands before the first one, and a copy of the first behind the last:
 * the strip moves on to the copy, and goes from there to the page itself unseen.
 */
export function usePages({ totalCount, width, loop, initialScrollIndex }: PagesOptions) {
  const scrollView = useRef<ScrollView>(null)
  const isMotionReduced = useReducedMotion()
  const [page, setPage] = useState(initialScrollIndex)
  const currentIndex = Math.max(0, Math.min(page, totalCount - 1))
  const first = loop ? 1 : 0

  // The functions keep their identity: whoever waits to turn the page starts anew with another one.
  const now = { currentIndex, totalCount, width, loop, first, isMotionReduced }
  const latest = useRef(now)
  latest.current = now
  /** Where the strip stands, or is on its way to. */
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
      // iPhones pull the strip beyond its ends.
      const place = Math.max(0, Math.min(Math.round(x / width), totalCount - 1 + 2 * first))
      clearTimeout(rest.current)
      if (Math.abs(x - place * width) < 1) rest.current = setTimeout(settle, REST, place)
      if (isTurning.current) return
      // The user swipes: the page that is more than half in sight is the current one.
      position.current = place
      setPage(pageAt(place))
    },
    [pageAt, settle]
  )

  // biome-ignore lint/correctness/useExhaustiveDependencies: another size or number of pages moves the strip, another page does not
  useLayoutEffect(() => scrollTo(first + currentIndex, false), [scrollTo, width, first, totalCount])

  return { scrollView, currentIndex, isMotionReduced, onScroll, goTo, goToNext, goToPrev }
}

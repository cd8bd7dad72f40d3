import { useEffect, useLayoutEffect, useRef } from 'react'
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollView } from 'react-native'

/** Delay before the pager scrolls to a new selection, in ms. */
const SCROLL_DELAY = 500
/** Time without scrolling after which the pager counts as stopped, in ms. */
const IDLE_TIME = 150

interface PagerOptions {
  width: number
  count: number
  selected: number
  onSelect: (index: number) => void
}

/**
 * Keeps the pager and the selection in sync: a swipe selects the media item that is more than half visible, and a
 * selection made elsewhere scrolls the pager.
 */
export function useMediaPager({ width, count, selected, onSelect }: PagerOptions) {
  const strip = useRef<ScrollView>(null)
  const latest = useRef({ selected, onSelect })
  latest.current = { selected, onSelect }
  const shown = useRef(0)
  /** Index that the pager is scrolling to by itself, past other media. */
  const scrollTarget = useRef<number>(undefined)
  const idleTimer = useRef<ReturnType<typeof setTimeout>>(undefined)
  useEffect(() => () => clearTimeout(idleTimer.current), [])

  useLayoutEffect(() => strip.current?.scrollTo({ x: latest.current.selected * width, animated: false }), [width])

  useEffect(() => {
    const timer = setTimeout(() => {
      if (shown.current === selected) return
      scrollTarget.current = selected
      strip.current?.scrollTo({ x: selected * width, animated: true })
    }, SCROLL_DELAY)
    return () => clearTimeout(timer)
  }, [selected, width])

  const select = (index: number) => index !== latest.current.selected && latest.current.onSelect(index)

  function handleStop() {
    const target = scrollTarget.current
    scrollTarget.current = undefined
    // The agent has stopped the pager before it arrived.
    if (target !== undefined && target !== shown.current) select(shown.current)
  }
  function onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    if (!width) return
    // iPhones can scroll beyond the ends.
    shown.current = Math.max(0, Math.min(Math.round(nativeEvent.contentOffset.x / width), count - 1))
    clearTimeout(idleTimer.current)
    idleTimer.current = setTimeout(handleStop, IDLE_TIME)
    if (scrollTarget.current === undefined) select(shown.current)
  }
  return { strip, onScroll }
}

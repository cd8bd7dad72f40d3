import { useEffect, useLayoutEffect, useRef } from 'react'
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollView } from 'react-native'

/** Delay before the pager follows the selection, in ms. */
const PAUSE = 500
/** Time without scrolling after which the pager counts as stopped, in ms. */
const REST = 150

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
  /** Index that the pager is scrolling to on its own, past other media. */
  const goal = useRef<number>(undefined)
  const rest = useRef<ReturnType<typeof setTimeout>>(undefined)
  useEffect(() => () => clearTimeout(rest.current), [])

  useLayoutEffect(() => strip.current?.scrollTo({ x: latest.current.selected * width, animated: false }), [width])

  useEffect(() => {
    const timer = setTimeout(() => {
      if (shown.current === selected) return
      goal.current = selected
      strip.current?.scrollTo({ x: selected * width, animated: true })
    }, PAUSE)
    return () => clearTimeout(timer)
  }, [selected, width])

  const select = (index: number) => index !== latest.current.selected && latest.current.onSelect(index)

  function settle() {
    const wanted = goal.current
    goal.current = undefined
    // The agent has stopped the pager before it arrived.
    if (wanted !== undefined && wanted !== shown.current) select(shown.current)
  }
  function onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    if (!width) return
    // iPhones can scroll beyond the ends.
    shown.current = Math.max(0, Math.min(Math.round(nativeEvent.contentOffset.x / width), count - 1))
    clearTimeout(rest.current)
    rest.current = setTimeout(settle, REST)
    if (goal.current === undefined) select(shown.current)
  }
  return { strip, onScroll }
}

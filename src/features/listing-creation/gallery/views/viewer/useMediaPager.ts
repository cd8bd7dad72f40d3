import { useEffect, useLayoutEffect, useRef } from 'react'
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollView } from 'react-native'

/** Until the strip follows the selection, in milliseconds. */
const PAUSE = 500
/** A strip that has not moved for so long stands still. */
const REST = 150

interface PagerOptions {
  width: number
  count: number
  selected: number
  onSelect: (index: number) => void
}

/**
 * Keeps the strip of pages and the selection together: a swipe selects the medium that is more than half in view, and
 * a selection made elsewhere moves the strip.
 */
export function useMediaPager({ width, count, selected, onSelect }: PagerOptions) {
  const strip = useRef<ScrollView>(null)
  const latest = useRef({ selected, onSelect })
  latest.current = { selected, onSelect }
  const shown = useRef(0)
  /** Where the strip is on its way to by itself, past other media. */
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
    // A finger has stopped it.
    if (wanted !== undefined && wanted !== shown.current) select(shown.current)
  }
  function onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    if (!width) return
    // iPhones pull the strip beyond its ends.
    shown.current = Math.max(0, Math.min(Math.round(nativeEvent.contentOffset.x / width), count - 1))
    clearTimeout(rest.current)
    rest.current = setTimeout(settle, REST)
    if (goal.current === undefined) select(shown.current)
  }
  return { strip, onScroll }
}

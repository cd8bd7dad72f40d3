import { useEffectEvent } from '@platform/useEffectEvent'
import { useEffect, useRef, useState } from 'react'
import { type Animated, useWindowDimensions, type View } from 'react-native'

/** Nothing of a grid is measured before its first rows are drawn. */
const firstRows = 8

interface Grid {
  rows: number
  /** 0 until it is known. */
  rowHeight: number
  /** The offset of the scroll view around the grid. Without it, all rows are in view. */
  scrollValue: Animated.Value | undefined
}

/** Which rows of a grid lie near the window, for one that holds hundreds. The others keep their room. */
export function useRowsInView({ rows, rowHeight, scrollValue }: Grid) {
  const { height: view } = useWindowDimensions()
  const grid = useRef<View>(null)
  const [first, setFirst] = useState(0)
  const follow = useEffectEvent(() =>
    grid.current?.measureInWindow((_x, top, _width, height) => {
      // A hidden step has no place.
      if (height > 0 && rowHeight > 0) setFirst(Math.max(0, Math.floor((-top - view / 2) / rowHeight)))
    })
  )
  useEffect(() => {
    const listener = scrollValue?.addListener(follow)
    return () => (listener === undefined ? undefined : scrollValue?.removeListener(listener))
  }, [scrollValue])

  if (!scrollValue) return { grid, begin: 0, end: rows }
  const count = rowHeight > 0 ? Math.ceil((2 * view) / rowHeight) : firstRows
  const begin = Math.max(0, Math.min(first, rows - count))
  return { grid, begin, end: begin + count }
}

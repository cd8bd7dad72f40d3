import { useEffectEvent } from '@platform/react/useEffectEvent'
import { useEffect, useRef, useState } from 'react'
import { type Animated, useWindowDimensions, type View } from 'react-native'

/** Number of rows to render before their height is known. */
const firstRows = 8

interface Grid {
  rows: number
  /** 0 until the first row has been laid out. */
  rowHeight: number
  /** Offset of the scroll view around the grid. If undefined, all rows are rendered. */
  scrollValue: Animated.Value | undefined
}

/**
 * Returns the range of rows near the window, for grids with hundreds of rows. The grid has to reserve space for the
 * rows that it doesn't render.
 */
export function useRowsInView({ rows, rowHeight, scrollValue }: Grid) {
  const { height: view } = useWindowDimensions()
  const grid = useRef<View>(null)
  const [first, setFirst] = useState(0)
  const updateRange = useEffectEvent(() =>
    grid.current?.measureInWindow((_x, top, _width, height) => {
      // The height is 0 while the grid is hidden.
      if (height > 0 && rowHeight > 0) setFirst(Math.max(0, Math.floor((-top - view / 2) / rowHeight)))
    })
  )
  useEffect(() => {
    const listener = scrollValue?.addListener(updateRange)
    return () => (listener === undefined ? undefined : scrollValue?.removeListener(listener))
  }, [scrollValue])
  // biome-ignore lint/correctness/useExhaustiveDependencies: a resized window shows other rows without a scroll event
  useEffect(updateRange, [rowHeight, view])

  if (!scrollValue) return { grid, begin: 0, end: rows }
  const count = rowHeight > 0 ? Math.ceil((2 * view) / rowHeight) : firstRows
  const begin = Math.max(0, Math.min(first, rows - count))
  return { grid, begin, end: begin + count }
}

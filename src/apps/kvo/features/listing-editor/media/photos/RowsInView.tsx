import { useEffectEvent } from '@platform/useEffectEvent'
import { type ReactNode, useEffect, useRef, useState } from 'react'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { useMediaScreenScroll } from '../../../../base/contexts/useMediaScreenScroll'
import { libraryStyles } from './libraryStyles'

interface RowsInViewProps<Item> {
  items: readonly Item[]
  renderItem: (item: Item) => ReactNode
}

/** Two in a row. Libraries hold hundreds: only rows near the view are drawn, and the others keep their room. */
export function RowsInView<Item extends { id: number }>({ items, renderItem }: RowsInViewProps<Item>) {
  const { scrollValue } = useMediaScreenScroll()
  const { height: view } = useWindowDimensions()
  const grid = useRef<View>(null)
  const [rowHeight, setRowHeight] = useState(0)
  const [first, setFirst] = useState(0)

  const follow = useEffectEvent(() =>
    grid.current?.measureInWindow((_x, top, _width, height) => {
      // A hidden step has no place.
      if (height > 0 && rowHeight > 0) setFirst(Math.max(0, Math.floor((-top - view / 2) / rowHeight)))
    })
  )
  useEffect(() => {
    const listener = scrollValue.addListener(follow)
    return () => scrollValue.removeListener(listener)
  }, [scrollValue])

  const rows = Array.from({ length: Math.ceil(items.length / 2) }, (_, index) => items.slice(2 * index, 2 * index + 2))
  const count = rowHeight > 0 ? Math.ceil((2 * view) / rowHeight) : 8
  const begin = Math.max(0, Math.min(first, rows.length - count))
  return (
    <View ref={grid} style={[styles.grid, rowHeight > 0 && { height: rows.length * rowHeight }]}>
      <View style={{ height: begin * rowHeight }} />
      {rows.slice(begin, begin + count).map((row, index) => (
        <View
          key={row[0]!.id}
          style={styles.row}
          onLayout={index === 0 ? ({ nativeEvent }) => setRowHeight(nativeEvent.layout.height) : undefined}
        >
          {row.map(item => (
            <View key={item.id} style={libraryStyles.half}>
              {renderItem(item)}
            </View>
          ))}
        </View>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({ grid: { marginHorizontal: -4 }, row: { flexDirection: 'row' } })

import { useRowsInView } from '@vimble/foundation/useRowsInView'
import { type ReactNode, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useMediaScreenScroll } from '../../../../base/contexts/useMediaScreenScroll'
import { libraryStyles } from './libraryStyles'

interface RowsInViewProps<Item> {
  items: readonly Item[]
  renderItem: (item: Item) => ReactNode
}

/** Two in a row. Libraries hold hundreds: only rows near the view are drawn, and the others keep their room. */
export function RowsInView<Item extends { id: number }>({ items, renderItem }: RowsInViewProps<Item>) {
  const { scrollValue } = useMediaScreenScroll()
  const [rowHeight, setRowHeight] = useState(0)
  const rows = Array.from({ length: Math.ceil(items.length / 2) }, (_, index) => items.slice(2 * index, 2 * index + 2))
  const { grid, begin, end } = useRowsInView({ rows: rows.length, rowHeight, scrollValue })
  return (
    <View ref={grid} style={[styles.grid, rowHeight > 0 && { height: rows.length * rowHeight }]}>
      <View style={{ height: begin * rowHeight }} />
      {rows.slice(begin, end).map((row, index) => (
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

import { useRowsInView } from '@vimble/foundation/useRowsInView'
import { type ReactNode, useState } from 'react'
import { View } from 'react-native'
import { useMediaScreenScroll } from '../../../../base/contexts/useMediaScreenScroll'
import { libraryStyles } from './libraryStyles'

interface PhotoGridProps<Item> {
  items: readonly Item[]
  renderItem: (item: Item) => ReactNode
}

/** Grid with two items per row. Only renders rows near the visible area, because libraries have hundreds of photos. */
export function PhotoGrid<Item extends { id: number }>({ items, renderItem }: PhotoGridProps<Item>) {
  const { scrollValue } = useMediaScreenScroll()
  const [rowHeight, setRowHeight] = useState(0)
  const rows = Math.ceil(items.length / 2)
  const { grid, begin, end } = useRowsInView({ rows, rowHeight, scrollValue })
  return (
    <View ref={grid} style={[libraryStyles.grid, rowHeight > 0 && { height: rows * rowHeight }]}>
      <View style={{ width: '100%', height: begin * rowHeight }} />
      {items.slice(2 * begin, 2 * end).map(item => (
        <View
          key={item.id}
          style={libraryStyles.half}
          onLayout={({ nativeEvent }) => setRowHeight(nativeEvent.layout.height)}
        >
          {renderItem(item)}
        </View>
      ))}
    </View>
  )
}

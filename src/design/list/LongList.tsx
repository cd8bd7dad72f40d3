import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list'
import { type Ref, useImperativeHandle, useMemo, useRef, useState } from 'react'
import { ScrollView, type ScrollViewProps, StyleSheet } from 'react-native'
import { inBrowser } from '../foundation/inBrowser'
import { clearOfBars } from '../front/clearOfBars'
import { OrderedRow } from './OrderedRow'

export interface LongListProps<Item> extends Omit<FlashListProps<Item>, 'CellRendererComponent'> {
  ref?: Ref<FlashListRef<Item>>
}

export type LongListHandle<Item> = FlashListRef<Item>

/**
 * Browsers tell once more where the list is when it has come to rest. By then another screen may hide it, and its place
 * would be 0: the list would draw its first rows, and be empty where the agent comes back to.
 */
const SeenScrollView = ({ onScroll, ...rest }: ScrollViewProps) => (
  <ScrollView
    // Otherwise it tells only where a movement begins and ends, and the list draws no rows on the way.
    scrollEventThrottle={0.0001}
    {...rest}
    onScroll={event => {
      if (event.nativeEvent.layoutMeasurement.height > 0) onScroll?.(event)
    }}
  />
)

/**
 * Draws only the rows in view, in browsers too, and uses a row again for another item. So a row keeps nothing of its
 * own: what is open or chosen is held by the item's id, outside the list. The list fills its parent, which needs a
 * height; while that has no width, as on a hidden tab, nothing is drawn.
 */
export function LongList<Item>({ ref, style, contentContainerStyle, renderItem, ...rest }: LongListProps<Item>) {
  const list = useRef<FlashListRef<Item>>(null)
  useImperativeHandle(ref, () => list.current!, [])
  // Rows above those in view may change their height while the list is hidden, and browsers scroll nothing hidden.
  const [keepsPlace] = useState({
    get disabled() {
      const node: HTMLElement | undefined = list.current?.getScrollableNode()
      return node?.getClientRects().length === 0
    }
  })
  // While a list shrinks quickly, the library still draws rows whose items have gone.
  const drawItem = useMemo<typeof renderItem>(
    () => renderItem && (row => (row.item === undefined ? null : renderItem(row))),
    [renderItem]
  )
  return (
    <FlashList
      ref={list}
      CellRendererComponent={OrderedRow}
      {...inBrowser({ renderScrollComponent: SeenScrollView, maintainVisibleContentPosition: keepsPlace })}
      {...rest}
      renderItem={drawItem}
      style={[styles.list, clearOfBars(contentContainerStyle), style]}
      contentContainerStyle={[styles.content, contentContainerStyle]}
    />
  )
}

// A parent that centres its children would leave the list without a width.
const styles = StyleSheet.create({
  list: { width: '100%' },
  // The library marks a place far below the last row, and browsers would let one scroll that far.
  content: { ...inBrowser({ overflow: 'clip' }) }
})

import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list'
import { type Ref, useEffect, useImperativeHandle, useMemo, useRef, useState } from 'react'
import { ScrollView, type ScrollViewProps, StyleSheet } from 'react-native'
import { webProps } from '../foundation/webProps'
import { scrollPaddingForBars } from '../front/scrollPaddingForBars'
import { OrderedRow } from './OrderedRow'

export interface LongListProps<Item> extends Omit<FlashListProps<Item>, 'CellRendererComponent'> {
  ref?: Ref<FlashListRef<Item>>
  /** Identifies the search that the items are from, if any. The results of another search start at the top. */
  searchKey?: string
}

export type LongListHandle<Item> = FlashListRef<Item>

/**
 * Ignores scroll events of a hidden list. Browsers send a last one when scrolling has ended. If another screen covers
 * the list by then, the offset is 0: the list would render its first rows, and look empty when the agent comes back.
 */
const VisibleScrollView = ({ onScroll, ...rest }: ScrollViewProps) => (
  <ScrollView
    // By default, only the start and the end of scrolling are reported, and no rows would be rendered in between.
    scrollEventThrottle={0.0001}
    {...rest}
    onScroll={event => {
      if (event.nativeEvent.layoutMeasurement.height > 0) onScroll?.(event)
    }}
  />
)

/**
 * List that renders only the rows in view, even in browsers, and reuses rows for other items. So a row can't have its
 * own state: keep what is open or selected outside the list, by item ID. The list fills its parent, which needs a
 * height. While the parent has no width, as on a hidden tab, nothing is rendered.
 */
export function LongList<Item>({
  ref,
  searchKey,
  style,
  contentContainerStyle,
  renderItem,
  ...rest
}: LongListProps<Item>) {
  const list = useRef<FlashListRef<Item>>(null)
  useImperativeHandle(ref, () => list.current!, [])
  // Don't adjust the scroll position for rows that change their height while the list is hidden, because browsers can't
  // scroll a hidden list.
  const [keepsScrollPosition] = useState({
    get disabled() {
      const node: HTMLElement | undefined = list.current?.getScrollableNode()
      return node?.getClientRects().length === 0
    }
  })
  const shownSearch = useRef(searchKey)
  useEffect(() => {
    if (searchKey === shownSearch.current) return
    shownSearch.current = searchKey
    list.current?.scrollToOffset({ offset: 0, animated: false })
  }, [searchKey])
  // While a list shrinks quickly, the library still renders rows whose items are gone.
  const renderExistingItem = useMemo<typeof renderItem>(
    () => renderItem && (row => (row.item === undefined ? null : renderItem(row))),
    [renderItem]
  )
  return (
    <FlashList
      ref={list}
      CellRendererComponent={OrderedRow}
      {...webProps({ renderScrollComponent: VisibleScrollView, maintainVisibleContentPosition: keepsScrollPosition })}
      // Otherwise, the library would scroll to where the first visible result is among the new ones.
      {...(searchKey && { maintainVisibleContentPosition: { disabled: true } })}
      {...rest}
      renderItem={renderExistingItem}
      style={[styles.list, scrollPaddingForBars(contentContainerStyle), style]}
      contentContainerStyle={[styles.content, contentContainerStyle]}
    />
  )
}

// Without a width, the list would be invisible in a parent that centres its children.
const styles = StyleSheet.create({
  list: { width: '100%' },
  // The library puts an anchor far below the last row, and browsers would let the agent scroll there.
  content: { ...webProps({ overflow: 'clip' }) }
})

import { HoldToDrag } from '@vimble/drag/HoldToDrag'
import { inBrowser } from '@vimble/foundation/inBrowser'
import { type ReactNode, type Ref, useEffect, useImperativeHandle, useState } from 'react'
import { Animated, Pressable, StyleSheet, View } from 'react-native'
import { DeviceHelper } from '../../base/device/DeviceHelper'
import { Colors } from '../styles/Colors'
import { moveItem, placeBlocks } from './placeBlocks'
import { useBlockDrag } from './useBlockDrag'

export interface GridItem {
  key?: string | number
  onTap?: () => void
}

export interface DraggableGridHandle {
  /** Hands the list without that item to `onDeleteDone`; without an index, the lifted one goes. */
  deleteBlock: (index?: number) => void
}

interface DraggableGridProps<Item extends GridItem> {
  ref?: Ref<DraggableGridHandle>
  /** The caller keeps the list, and draws each new order. */
  dataSource: readonly Item[]
  renderItem: (item: Item, index: number) => ReactNode
  itemsPerRow: number
  /** A block's height by its width. */
  blockAspectRatio: number
  /** The first item lies above the others, as wide as the grid. */
  withCover?: boolean
  /** How long the grid takes to its new height, in milliseconds. */
  blockTransitionDuration?: number
  /** These keep their places. */
  fixedItemIndices?: readonly number[]
  /** Nothing can be lifted or pressed. */
  inactive?: boolean
  onDragStart?: () => void
  onDragCancel?: () => void
  onDragRelease: (items: readonly Item[]) => void
  onDeleteDone?: (items: readonly Item[]) => void
  /** The caller scrolls its page up, or down, by that much. */
  onDragHittingTop?: (distance: number) => void
  onDragHittingBottom?: (distance: number) => void
}

/** Blocks whose order the agent changes: hold one, and drag it onto the place of another. */
export function DraggableGrid<Item extends GridItem>({
  ref,
  dataSource,
  renderItem,
  itemsPerRow,
  blockAspectRatio,
  withCover = false,
  blockTransitionDuration = 300,
  fixedItemIndices = [],
  inactive = false,
  onDragStart,
  onDragCancel,
  onDragRelease,
  onDeleteDone,
  onDragHittingTop,
  onDragHittingBottom
}: DraggableGridProps<Item>) {
  const [width, setWidth] = useState(0)
  const gap = DeviceHelper.isLowResolutionPhone() ? 5 : 0
  const grid = { width, count: dataSource.length, itemsPerRow, blockAspectRatio, withCover, gap }
  const { places, block, height } = placeBlocks(grid)

  const drag = useBlockDrag({
    places,
    height,
    blockWidth: block.width,
    onStart: onDragStart,
    onCancel: onDragCancel,
    onDrop: (from, to) =>
      onDragRelease(from === to || fixedItemIndices.includes(to) ? dataSource : moveItem(dataSource, from, to)),
    onHittingTop: onDragHittingTop,
    onHittingBottom: onDragHittingBottom
  })
  useImperativeHandle(ref, () => ({
    deleteBlock(index = drag.active) {
      if (index !== undefined) onDeleteDone?.(dataSource.filter((_, position) => position !== index))
    }
  }))

  const [animatedHeight] = useState(() => new Animated.Value(0))
  useEffect(() => {
    const change = Animated.timing(animatedHeight, {
      toValue: height,
      duration: blockTransitionDuration,
      useNativeDriver: false
    })
    change.start()
    return () => change.stop()
  }, [animatedHeight, height, blockTransitionDuration])

  return (
    <View onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      <Animated.View style={{ height: animatedHeight }}>
        {width > 0 &&
          dataSource.map((item, index) => {
            const { x, y, ...size } = places[index]!
            const isActive = index === drag.active
            return (
              <HoldToDrag
                key={item.key ?? index}
                isEnabled={!inactive && !fixedItemIndices.includes(index)}
                onHold={touch => drag.hold(index, touch)}
                onMove={drag.move}
                onRelease={() => drag.release()}
              >
                {() => (
                  <Animated.View
                    style={[
                      styles.block,
                      size,
                      isActive ? drag.position.getLayout() : { left: x, top: y },
                      isActive && styles.lifted
                    ]}
                  >
                    <Pressable
                      role={item.onTap ? 'button' : undefined}
                      accessible={!!item.onTap}
                      disabled={inactive}
                      onPress={item.onTap}
                      onPressOut={() => drag.active === undefined && drag.cancelSoon()}
                      style={[
                        styles.content,
                        sideMargin(index, withCover),
                        !isActive && index === drag.closest && !fixedItemIndices.includes(index) && styles.target
                      ]}
                    >
                      {renderItem(item, index)}
                    </Pressable>
                  </Animated.View>
                )}
              </HoldToDrag>
            )
          })}
      </Animated.View>
    </View>
  )
}

/** Leaves a gap in the middle of two columns. */
function sideMargin(index: number, withCover: boolean) {
  if (withCover && index === 0) return undefined
  return (index % 2 === 1) === withCover ? styles.gapAtEnd : styles.gapAtStart
}

const styles = StyleSheet.create({
  block: { position: 'absolute', justifyContent: 'center', ...inBrowser({ userSelect: 'none' }) },
  lifted: { zIndex: 1, opacity: 0.85, transform: [{ scale: 1.04 }] },
  content: { flex: 1, marginVertical: 8 },
  gapAtStart: { marginStart: 8 },
  gapAtEnd: { marginEnd: 8 },
  target: { outlineWidth: 2, outlineStyle: 'solid', outlineColor: Colors.primaryBrandingColor }
})

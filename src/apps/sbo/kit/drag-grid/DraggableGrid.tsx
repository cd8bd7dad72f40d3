import { Draggable } from '@vimble/drag/Draggable'
import { DragToRerrange } from '@vimble/drag/DragToRerrange'
import { rearrange } from '@vimble/drag/getChangedIndexes'
import type { MoveTexts } from '@vimble/drag/movesContext'
import { type ReactNode, type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react'
import { Animated, Pressable, StyleSheet, View } from 'react-native'
import { DeviceHelper } from '../../base/device/DeviceHelper'
import { findClosest, placeBlocks } from './placeBlocks'
import { useEdgeSteps } from './useEdgeSteps'

export interface GridItem {
  key?: string | number
  onTap?: () => void
}

export interface DraggableGridHandle {
  /** Removes the block at `index`, or else the dragged one. Then calls `onDeleteDone` with the remaining items. */
  deleteBlock: (index?: number) => void
}

interface DraggableGridProps<Item extends GridItem> {
  ref?: Ref<DraggableGridHandle>
  /** Items in display order. The caller has to update this list after each change. */
  dataSource: readonly Item[]
  renderItem: (item: Item, index: number) => ReactNode
  moveTexts: MoveTexts
  /** What screen readers say in addition to an item's position. */
  captionOf?: (item: Item, index: number) => string | null | undefined
  itemsPerRow: number
  /** Height of a block divided by its width. */
  blockAspectRatio: number
  /** Shows the first item above the others, at the full width of the grid. */
  withCover?: boolean
  /** How long the grid's height takes to adjust, in ms. */
  blockTransitionDuration?: number
  /** Indexes of the items that can't be moved. */
  fixedItemIndices?: readonly number[]
  /** Disables dragging and pressing. */
  inactive?: boolean
  onDragStart?: () => void
  onDragCancel?: () => void
  onDragRelease: (items: readonly Item[]) => void
  onDeleteDone?: (items: readonly Item[]) => void
  /**
   * Called when the dragged block reaches the upper edge, with the distance by which to scroll the page up.
   * `onDragHittingBottom` does the same at the lower edge.
   */
  onDragHittingTop?: (distance: number) => void
  onDragHittingBottom?: (distance: number) => void
}

/** Delay before `onDragCancel` is called after a touch that hasn't moved a block, in ms. */
const CANCEL_TIME = 200

/** A grid whose items can be reordered by long press and drag. */
export function DraggableGrid<Item extends GridItem>({
  ref,
  dataSource,
  renderItem,
  moveTexts,
  captionOf,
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

  const steps = useEdgeSteps({
    places,
    height,
    onHittingTop: onDragHittingTop,
    onHittingBottom: onDragHittingBottom
  })
  const draggedIndex = useRef<number>(undefined)
  const cancelTimer = useRef<ReturnType<typeof setTimeout>>(undefined)
  useEffect(() => () => clearTimeout(cancelTimer.current), [])
  const scheduleCancel = () => {
    clearTimeout(cancelTimer.current)
    if (onDragCancel) cancelTimer.current = setTimeout(onDragCancel, CANCEL_TIME)
  }
  useImperativeHandle(ref, () => ({
    deleteBlock(index = draggedIndex.current) {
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
        {width > 0 && (
          <DragToRerrange
            swapsOnRelease
            moveTexts={moveTexts}
            disabled={inactive}
            scrollValue={steps.scrollValue}
            containerStyle={styles.grid}
            findLanding={(index, { x, y }) =>
              findClosest(places, index, { x: x - sideMargins(index, withCover).before, y }, block.width)
            }
            onDragStart={(index, touch) => {
              clearTimeout(cancelTimer.current)
              draggedIndex.current = index
              steps.start(index, touch)
              onDragStart?.()
            }}
            onDragMove={steps.trackTouch}
            onSwap={(_from, _to, changedIndexes) => onDragRelease(rearrange(dataSource, changedIndexes))}
            onDragEnd={outcome => {
              steps.stop()
              draggedIndex.current = undefined
              if (outcome === 'moved') onDragRelease(dataSource)
              if (outcome === 'held') scheduleCancel()
            }}
          >
            {dataSource.map((item, index) => {
              const { x, y, width, height } = places[index]!
              const { before, after } = sideMargins(index, withCover)
              return (
                <Draggable
                  key={item.key ?? index}
                  caption={captionOf?.(item, index)}
                  disabled={fixedItemIndices.includes(index)}
                  containerStyle={[styles.block, { left: x + before, top: y, width: width - before - after, height }]}
                >
                  {isActive => (
                    <Pressable
                      role={item.onTap ? 'button' : undefined}
                      accessible={!!item.onTap}
                      disabled={inactive}
                      onPress={item.onTap}
                      onPressOut={() => !isActive && draggedIndex.current === undefined && scheduleCancel()}
                      style={[styles.content, isActive && styles.draggedIndex]}
                    >
                      {renderItem(item, index)}
                    </Pressable>
                  )}
                </Draggable>
              )
            })}
          </DragToRerrange>
        )}
      </Animated.View>
    </View>
  )
}

/** Returns the horizontal margins of a block: 8 on the side that faces the other column, otherwise 0. */
function sideMargins(index: number, withCover: boolean) {
  if (withCover && index === 0) return { before: 0, after: 0 }
  return (index % 2 === 1) === withCover ? { before: 0, after: 8 } : { before: 8, after: 0 }
}

const styles = StyleSheet.create({
  grid: { flex: 1 },
  block: { position: 'absolute', justifyContent: 'center' },
  draggedIndex: { opacity: 0.85, transform: [{ scale: 1.04 }] },
  content: { flex: 1, marginVertical: 8 }
})

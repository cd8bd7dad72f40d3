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
  /** Hands the list without that item to `onDeleteDone`; without an index, the lifted one goes. */
  deleteBlock: (index?: number) => void
}

interface DraggableGridProps<Item extends GridItem> {
  ref?: Ref<DraggableGridHandle>
  /** The caller keeps the list, and draws each new order. */
  dataSource: readonly Item[]
  renderItem: (item: Item, index: number) => ReactNode
  moveTexts: MoveTexts
  /** What screen readers say beside an item's place. */
  captionOf?: (item: Item, index: number) => string | null | undefined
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

/** In milliseconds after a press, and after a block that was lifted and put back. */
const CANCEL_TIME = 200

/** Blocks whose order the agent changes: hold one, and drag it onto the place of another. */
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
  const lifted = useRef<number>(undefined)
  const cancelling = useRef<ReturnType<typeof setTimeout>>(undefined)
  useEffect(() => () => clearTimeout(cancelling.current), [])
  const cancelSoon = () => {
    clearTimeout(cancelling.current)
    if (onDragCancel) cancelling.current = setTimeout(onDragCancel, CANCEL_TIME)
  }
  useImperativeHandle(ref, () => ({
    deleteBlock(index = lifted.current) {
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
            isPrompt
            moveTexts={moveTexts}
            disabled={inactive}
            scrollValue={steps.scrollValue}
            containerStyle={styles.grid}
            findLanding={(index, { x, y }) =>
              findClosest(places, index, { x: x - sideRoom(index, withCover).before, y }, block.width)
            }
            onDragStart={(index, touch) => {
              clearTimeout(cancelling.current)
              lifted.current = index
              steps.start(index, touch)
              onDragStart?.()
            }}
            onDragMove={steps.follow}
            onSwap={(_from, _to, changedIndexes) => onDragRelease(rearrange(dataSource, changedIndexes))}
            onDragEnd={outcome => {
              steps.stop()
              lifted.current = undefined
              if (outcome === 'moved') onDragRelease(dataSource)
              if (outcome === 'held') cancelSoon()
            }}
          >
            {dataSource.map((item, index) => {
              const { x, y, width, height } = places[index]!
              const { before, behind } = sideRoom(index, withCover)
              return (
                <Draggable
                  key={item.key ?? index}
                  caption={captionOf?.(item, index)}
                  disabled={fixedItemIndices.includes(index)}
                  containerStyle={[styles.block, { left: x + before, top: y, width: width - before - behind, height }]}
                >
                  {isActive => (
                    <Pressable
                      role={item.onTap ? 'button' : undefined}
                      accessible={!!item.onTap}
                      disabled={inactive}
                      onPress={item.onTap}
                      onPressOut={() => !isActive && lifted.current === undefined && cancelSoon()}
                      style={[styles.content, isActive && styles.lifted]}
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

/** The room that a block leaves on its side of the gap in the middle of two columns. */
function sideRoom(index: number, withCover: boolean) {
  if (withCover && index === 0) return { before: 0, behind: 0 }
  return (index % 2 === 1) === withCover ? { before: 0, behind: 8 } : { before: 8, behind: 0 }
}

const styles = StyleSheet.create({
  grid: { flex: 1 },
  block: { position: 'absolute', justifyContent: 'center' },
  lifted: { opacity: 0.85, transform: [{ scale: 1.04 }] },
  content: { flex: 1, marginVertical: 8 }
})

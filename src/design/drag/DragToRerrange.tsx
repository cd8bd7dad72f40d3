import {
  Children,
  cloneElement,
  isValidElement,
  type ReactElement,
  type ReactNode,
  type RefObject,
  useEffect,
  useMemo,
  useState
} from 'react'
import {
  AccessibilityInfo,
  type Animated,
  Platform,
  type ScrollView,
  type StyleProp,
  Text,
  View,
  type ViewStyle
} from 'react-native'
import type { DraggableProps, PlacedProps } from './Draggable'
import { dragToRerrangeContext } from './dragToRerrangeContext'
import type { Touch } from './HoldToDragProps'
import { type BlacklistPositions, createTransforms, type FindDropIndex, Manager, type Outcome } from './Manager'
import type { MoveTexts } from './movesContext'
import { visuallyHidden } from './visuallyHidden'

export interface DragToRerrangeProps {
  /** One `Draggable` per item, each with its own key. */
  children: ReactNode
  /**
   * Called once per completed move. `changedIndexes` maps each item's old index to its new one. Render the items in
   * that order immediately, or they jump back.
   */
  onSwap: (from: number, to: number, changedIndexes: number[]) => void
  moveTexts: MoveTexts
  disabled?: boolean
  /** Rendered after the items. These extra items can't be moved. */
  renderExtraItems?: () => ReactNode
  /**
   * Offset of the scroll view around the grid. If `scrollRef` is set, too, an item dragged near the screen's edges
   * scrolls the view.
   */
  scrollValue?: Animated.Value
  scrollRef?: RefObject<Pick<ScrollView, 'scrollTo'> | null>
  containerStyle?: StyleProp<ViewStyle>
  blacklistPositions?: BlacklistPositions
  /**
   * Whether an item swaps places with the item that it is dropped on. Otherwise, the items in between shift by one
   * position.
   */
  isExchange?: boolean
  /** Calls `onSwap` when the item is released, not after its animation. */
  swapsOnRelease?: boolean
  /**
   * Returns the index where the item would land. Defaults to the position below the finger, or below the item's centre
   * if the item has a handle.
   */
  findLanding?: FindDropIndex
  onDragStart?: (index: number, touch: Touch) => void
  onDragMove?: (touch: Touch) => void
  /** Called after `onSwap`, if the order has changed. */
  onDragEnd?: (outcome: Outcome) => void
}

type Item = ReactElement<DraggableProps>

/** Grid of items that can be rearranged by dragging, by keyboard or with a screen reader. */
export function DragToRerrange({
  children,
  onSwap,
  moveTexts,
  disabled = false,
  renderExtraItems,
  scrollValue,
  scrollRef,
  containerStyle,
  blacklistPositions = {},
  isExchange,
  swapsOnRelease = false,
  findLanding,
  onDragStart,
  onDragMove,
  onDragEnd
}: DragToRerrangeProps) {
  const [manager] = useState(() => new Manager())
  const [activeKey, setActiveKey] = useState<string | null>(null)
  const [dragCount, setDragCount] = useState(0)
  const [announcement, setAnnouncement] = useState('')
  const items = Children.toArray(children).filter((child): child is Item => isValidElement(child))
  const keys = items.map(({ key }) => key)

  // Reset the animations when the order changes, and after each drag, in case the parent keeps the old order.
  const order = `${keys.join()} ${dragCount}`
  // biome-ignore lint/correctness/useExhaustiveDependencies: `order` contains the keys
  const transforms = useMemo(() => keys.map(createTransforms), [order])

  manager.grid = {
    enabled: items.map(({ props }) => !props.disabled),
    transforms,
    blacklistPositions,
    scrollRef: scrollValue && scrollRef,
    isExchange,
    swapsOnRelease: swapsOnRelease,
    findLanding,
    onSwap,
    onHold(index, touch) {
      setActiveKey(keys[index] ?? null)
      onDragStart?.(index, touch)
    },
    onMove: onDragMove,
    onEnd(outcome) {
      setActiveKey(null)
      setDragCount(count => count + 1)
      onDragEnd?.(outcome)
    }
  }

  useEffect(() => {
    const { draggedIndex } = manager
    const isStillThere = !disabled && manager.grid.enabled[draggedIndex] && keys[draggedIndex] === activeKey
    if (activeKey !== null && draggedIndex >= 0 && !isStillThere) manager.end(false)
  })
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs for each new order
  useEffect(() => manager.handleReorder(), [manager, order])
  useEffect(() => () => manager.finishDrop(), [manager])
  useEffect(() => {
    if (!scrollValue) return
    scrollValue.stopAnimation(value => manager.scrollTo(value))
    const listener = scrollValue.addListener(({ value }) => manager.scrollTo(value))
    return () => scrollValue.removeListener(listener)
  }, [manager, scrollValue])

  const move = (index: number, step: 1 | -1) => {
    const place = manager.step(index, step)
    const isPassed = (isEnabled: boolean, other: number) => isEnabled && other <= place
    const { enabled } = manager.grid
    const text = moveTexts.place(enabled.filter(isPassed).length, enabled.filter(Boolean).length)
    setAnnouncement(text)
    // Queue the text, because the item's label is read first when the focus returns to it.
    if (Platform.OS !== 'web') AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true })
    return place !== index
  }

  const { offsetXY, scrollOffsetY } = manager
  return (
    <dragToRerrangeContext.Provider value={manager}>
      <View
        ref={manager.view}
        style={containerStyle}
        onLayout={({ nativeEvent }) => {
          manager.height = nativeEvent.layout.height
        }}
      >
        {items.map((item, index) =>
          cloneElement(item as ReactElement<DraggableProps & Partial<PlacedProps>>, {
            index,
            isActive: item.key === activeKey,
            disabled: disabled || item.props.disabled,
            onLongPress: (...hold) => manager.pickUp(...hold),
            offsetXY,
            scrollOffsetY,
            transforms: transforms[index],
            moveTexts,
            onMove: move
          })
        )}
        {renderExtraItems?.()}
        {Platform.OS === 'web' && (
          <Text aria-live="polite" style={visuallyHidden}>
            {announcement}
          </Text>
        )}
      </View>
    </dragToRerrangeContext.Provider>
  )
}

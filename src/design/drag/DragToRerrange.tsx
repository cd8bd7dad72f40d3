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
import { type Animated, type ScrollView, type StyleProp, View, type ViewStyle } from 'react-native'
import type { DraggableProps, PlacedProps } from './Draggable'
import { dragToRerrangeContext } from './dragToRerrangeContext'
import type { Touch } from './HoldToDrag'
import { type BlacklistPositions, type FindLanding, Manager, type Outcome, restingTransforms } from './Manager'

export interface DragToRerrangeProps {
  /** One `Draggable` for each item, with a key of its own. */
  children: ReactNode
  /**
   * Called once for each completed move. `changedIndexes` gives the new place of each item by its old one: the owner
   * draws its items in that order at once, or they return.
   */
  onSwap: (from: number, to: number, changedIndexes: number[]) => void
  disabled?: boolean
  /** Drawn after the items; they stay where they are. */
  renderExtraItems?: () => ReactNode
  /** The offset of the scroll view around the grid. With both, a held item scrolls it near the edges of the screen. */
  scrollValue?: Animated.Value
  scrollRef?: RefObject<Pick<ScrollView, 'scrollTo'> | null>
  containerStyle?: StyleProp<ViewStyle>
  blacklistPositions?: BlacklistPositions
  /** The held item and the one on whose place it lands change places. Otherwise those between them move up. */
  isExchange?: boolean
  /** The owner is told when the item is let go, not once it has glided to its place. */
  isPrompt?: boolean
  /** Without it, an item lands on the place that lies below the finger. */
  findLanding?: FindLanding
  onDragStart?: (index: number, touch: Touch) => void
  onDragMove?: (touch: Touch) => void
  /** After `onSwap`, if there was one. */
  onDragEnd?: (outcome: Outcome) => void
}

type Item = ReactElement<DraggableProps>

/** Lets the agent hold an item and drag it to another place. */
export function DragToRerrange({
  children,
  onSwap,
  disabled = false,
  renderExtraItems,
  scrollValue,
  scrollRef,
  containerStyle,
  blacklistPositions = {},
  isExchange = false,
  isPrompt = false,
  findLanding,
  onDragStart,
  onDragMove,
  onDragEnd
}: DragToRerrangeProps) {
  const [manager] = useState(() => new Manager())
  const [activeKey, setActiveKey] = useState<string | null>(null)
  const [drags, setDrags] = useState(0)
  const items = Children.toArray(children).filter((child): child is Item => isValidElement(child))
  const keys = items.map(({ key }) => key)

  // Items start anew in another order, and after a drag that the owner did not follow.
  const order = `${keys.join()} ${drags}`
  // biome-ignore lint/correctness/useExhaustiveDependencies: the order names the items
  const transforms = useMemo(() => keys.map(restingTransforms), [order])

  manager.grid = {
    enabled: items.map(({ props }) => !props.disabled),
    transforms,
    blacklistPositions,
    scrollRef: scrollValue && scrollRef,
    isExchange,
    isPrompt,
    findLanding,
    onSwap,
    onHold(index, touch) {
      setActiveKey(keys[index] ?? null)
      onDragStart?.(index, touch)
    },
    onMove: onDragMove,
    onEnd(outcome) {
      setActiveKey(null)
      setDrags(count => count + 1)
      onDragEnd?.(outcome)
    }
  }

  useEffect(() => {
    const { heldIndex } = manager
    const isStillThere = !disabled && manager.grid.enabled[heldIndex] && keys[heldIndex] === activeKey
    if (activeKey !== null && heldIndex >= 0 && !isStillThere) manager.end(false)
  })
  // biome-ignore lint/correctness/useExhaustiveDependencies: for each new order
  useEffect(() => manager.startAnew(), [manager, order])
  useEffect(() => () => manager.leave(), [manager])
  useEffect(() => {
    if (!scrollValue) return
    scrollValue.stopAnimation(value => manager.scrollTo(value))
    const listener = scrollValue.addListener(({ value }) => manager.scrollTo(value))
    return () => scrollValue.removeListener(listener)
  }, [manager, scrollValue])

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
            onLongPress: (...held) => manager.pickUp(...held),
            offsetXY,
            scrollOffsetY,
            transforms: transforms[index]
          })
        )}
        {renderExtraItems?.()}
      </View>
    </dragToRerrangeContext.Provider>
  )
}

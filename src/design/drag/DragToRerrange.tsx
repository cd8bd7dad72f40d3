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
import { hidden } from './hidden'
import { type BlacklistPositions, type FindLanding, Manager, type Outcome, restingTransforms } from './Manager'
import type { MoveTexts } from './movesContext'

export interface DragToRerrangeProps {
  /** One `Draggable` for each item, with a key of its own. */
  children: ReactNode
  /**
   * Called once for each completed move. `changedIndexes` gives the new place of each item by its old one: the owner
   * draws its items in that order at once, or they return.
   */
  onSwap: (from: number, to: number, changedIndexes: number[]) => void
  moveTexts: MoveTexts
  disabled?: boolean
  /** Drawn after the items; they stay where they are. */
  renderExtraItems?: () => ReactNode
  /** The offset of the scroll view around the grid. With both, a held item scrolls it near the edges of the screen. */
  scrollValue?: Animated.Value
  scrollRef?: RefObject<Pick<ScrollView, 'scrollTo'> | null>
  containerStyle?: StyleProp<ViewStyle>
  blacklistPositions?: BlacklistPositions
  /** Whether an item and the one on whose place it lands change places. Otherwise those between them move up. */
  isExchange?: (index: number) => boolean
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
  moveTexts,
  disabled = false,
  renderExtraItems,
  scrollValue,
  scrollRef,
  containerStyle,
  blacklistPositions = {},
  isExchange,
  isPrompt = false,
  findLanding,
  onDragStart,
  onDragMove,
  onDragEnd
}: DragToRerrangeProps) {
  const [manager] = useState(() => new Manager())
  const [activeKey, setActiveKey] = useState<string | null>(null)
  const [drags, setDrags] = useState(0)
  const [said, setSaid] = useState('')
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

  const move = (index: number, step: 1 | -1) => {
    const place = manager.step(index, step)
    const isPassed = (isEnabled: boolean, other: number) => isEnabled && other <= place
    const { enabled } = manager.grid
    const text = moveTexts.place(enabled.filter(isPassed).length, enabled.filter(Boolean).length)
    setSaid(text)
    // After the name of the item, to which the focus comes back.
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
            onLongPress: (...held) => manager.pickUp(...held),
            offsetXY,
            scrollOffsetY,
            transforms: transforms[index],
            moveTexts,
            onMove: move
          })
        )}
        {renderExtraItems?.()}
        {Platform.OS === 'web' && (
          <Text aria-live="polite" style={hidden}>
            {said}
          </Text>
        )}
      </View>
    </dragToRerrangeContext.Provider>
  )
}

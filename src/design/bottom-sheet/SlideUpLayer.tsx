import { useKeyboardHeight } from '@platform/input/useKeyboardHeight'
import { type FocusEvent, type ReactNode, useRef, useState } from 'react'
import {
  Animated,
  Platform,
  Pressable,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle
} from 'react-native'
import { noFocusRing } from '../foundation/noFocusRing'
import { useOutsidePress } from '../foundation/useOutsidePress'
import { useSlideAnimation } from '../foundation/useSlideAnimation'
import { webProps } from '../foundation/webProps'
import { useBottomElement } from '../front/bottomElements'
import { useCloseGuard } from '../front/closeGuard'
import { SheetLayer } from './SheetLayer'

export interface SlideUpLayerProps {
  isVisible: boolean
  /** ID of the element that labels the content. */
  titleID: string
  /** Called on the back button of the phone or browser, and on Escape. */
  onBack?: () => void
  onPressOutside?: () => void
  /** Called once the content has left the screen, no matter what closed it. */
  onHidden?: () => void
  testID?: string
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

/**
 * Slides its content up from the bottom, over the dimmed app and above the keyboard. The content is at most as high as
 * the window. The layer stays open until `isVisible` is false.
 */
export function SlideUpLayer(props: SlideUpLayerProps) {
  const { isVisible, onHidden } = props
  const [isRendered, setRendered] = useState(isVisible)
  if (isVisible && !isRendered) setRendered(true)
  if (!isRendered) return null
  const handleHidden = () => {
    setRendered(false)
    onHidden?.()
  }
  return <OpenLayer {...props} onHidden={handleHidden} />
}

/** Time after a sheet opens in which the previous sheet may still be closing and take the focus, in ms. */
const focusSettleTime = 1000

/** In browsers, returns the focus to an autofocused field after another sheet has taken it away. */
function useFirstFocus() {
  const [openedAt] = useState(() => Date.now())
  const field = useRef<HTMLElement>(undefined)
  return webProps({
    onBlur({ target }: FocusEvent<HTMLElement>) {
      if (/^(INPUT|TEXTAREA)$/.test(target.tagName)) field.current = target
    },
    onFocus({ target, currentTarget }: FocusEvent<HTMLElement>) {
      if (target === currentTarget && Date.now() - openedAt < focusSettleTime) setTimeout(() => field.current?.focus())
    }
  })
}

function OpenLayer({
  isVisible,
  titleID,
  onBack,
  onPressOutside,
  onHidden,
  testID,
  style,
  children
}: SlideUpLayerProps) {
  const { height } = useWindowDimensions()
  const card = useRef<View>(null)
  const pressOutside = useOutsidePress(onPressOutside)
  const keyboardHeight = useKeyboardHeight()
  const firstFocus = useFirstFocus()
  const [cardHeight, setCardHeight] = useState(0)
  useBottomElement('control', isVisible && cardHeight ? cardHeight + keyboardHeight : 0)
  const progress = useSlideAnimation(isVisible, onHidden)
  useCloseGuard(isVisible)
  const opacity = progress.interpolate({ inputRange: [0, 1], outputRange: [0, 0.6] })
  const translateY = progress.interpolate({ inputRange: [0, 1], outputRange: [height, 0] })

  function takeFocus() {
    const element = card.current as unknown as HTMLElement | null
    // Don't take the focus from a field inside the card.
    if (Platform.OS === 'web' && !element?.contains(document.activeElement)) element?.focus()
  }
  return (
    <SheetLayer titleID={titleID} onShow={takeFocus} onBack={() => isVisible && onBack?.()}>
      <Animated.View style={[styles.backdrop, { opacity }]}>
        <Pressable accessible={false} tabIndex={-1} style={StyleSheet.absoluteFill} onPress={pressOutside} />
      </Animated.View>
      <View
        // Hide a closing sheet from the keyboard and from screen readers.
        {...webProps({ inert: !isVisible, 'aria-hidden': !isVisible })}
        style={[styles.positioner, { paddingBottom: keyboardHeight }, !isVisible && styles.untouchable]}
      >
        <Animated.View
          ref={card}
          {...firstFocus}
          tabIndex={-1}
          testID={testID}
          onLayout={({ nativeEvent }) => setCardHeight(nativeEvent.layout.height)}
          style={[styles.card, noFocusRing, style, { transform: [{ translateY }] }]}
        >
          {children}
        </Animated.View>
      </View>
    </SheetLayer>
  )
}

const styles = StyleSheet.create({
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: 'black' },
  positioner: { flex: 1, justifyContent: 'flex-end', pointerEvents: 'box-none' },
  untouchable: { pointerEvents: 'none' },
  card: { flexShrink: 1 }
})

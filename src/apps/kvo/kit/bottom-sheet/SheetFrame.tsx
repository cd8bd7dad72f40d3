import { trapFocus } from '@platform/accessibility/trapFocus'
import { useKeyboardHeight } from '@platform/input/useKeyboardHeight'
import { noFocusRing } from '@vimble/foundation/noFocusRing'
import { useOutsidePress } from '@vimble/foundation/useOutsidePress'
import { useSlideAnimation } from '@vimble/foundation/useSlideAnimation'
import { webProps } from '@vimble/foundation/webProps'
import { useBottomElement, useLowerEdge } from '@vimble/front/bottomElements'
import { useCloseGuard } from '@vimble/front/closeGuard'
import { useOpenModal } from '@vimble/front/windows'
import { type ReactNode, useEffect, useId, useRef, useState } from 'react'
import { Animated, Pressable, type StyleProp, useWindowDimensions, View, type ViewStyle } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useTheme } from '../theme'

export interface SheetFrameProps {
  isVisible: boolean
  onPressOutside: () => void
  /** Called for the back button of the phone or the browser, and for Escape. */
  onBack: () => void
  /** Called after the sheet has slid out. */
  onHidden: () => void
  backdropOpacity?: number
  /** Estimated height. The sheet slides up by this much until it has been measured. */
  estimatedHeight?: number
  /** ID of the element that labels the sheet for screen readers. By default, all of the sheet's text is its label. */
  titleID?: string
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

/** Slides its content up from the bottom, no higher than its container, and keeps it above the keyboard. */
export function SheetFrame({
  isVisible,
  onPressOutside,
  onBack,
  onHidden,
  backdropOpacity = 0.5,
  estimatedHeight,
  titleID,
  style,
  children
}: SheetFrameProps) {
  const { bottomSheet } = useTheme()
  const contentID = useId()
  const { top } = useSafeAreaInsets()
  const keyboardHeight = useKeyboardHeight()
  const window = useWindowDimensions()
  const pressOutside = useOutsidePress(onPressOutside)
  const [measured, setMeasured] = useState(0)
  const height = measured || (estimatedHeight ?? window.height)
  useBottomElement('control', isVisible && measured ? measured + keyboardHeight : 0)
  const messageHeight = useLowerEdge('message')
  const frame = useRef<View>(null)
  const progress = useSlideAnimation(isVisible, onHidden)
  useCloseGuard(isVisible)
  const opacity = progress.interpolate({ inputRange: [0, 1], outputRange: [0, backdropOpacity] })
  const translateY = progress.interpolate({ inputRange: [0, 1], outputRange: [height, 0] })

  useOpenModal(onBack, isVisible)
  useEffect(() => (isVisible && frame.current ? trapFocus(frame.current) : undefined), [isVisible])

  return (
    <View
      ref={frame}
      accessibilityViewIsModal
      onAccessibilityEscape={onBack}
      {...webProps({
        // Hide a closing sheet from the keyboard and screen readers.
        inert: !isVisible,
        'aria-hidden': !isVisible,
        role: 'dialog',
        tabIndex: -1,
        'aria-modal': true,
        'aria-labelledby': titleID ?? contentID
      })}
      style={[
        bottomSheet.place,
        noFocusRing,
        { paddingTop: top + messageHeight, paddingBottom: keyboardHeight, pointerEvents: isVisible ? 'auto' : 'none' }
      ]}
    >
      <Animated.View style={[bottomSheet.backdrop, { opacity }]}>
        <Pressable accessible={false} tabIndex={-1} style={bottomSheet.componentContainer} onPress={pressOutside} />
      </Animated.View>
      <Animated.View
        nativeID={contentID}
        onLayout={({ nativeEvent }) => setMeasured(nativeEvent.layout.height)}
        style={[bottomSheet.card, style, { transform: [{ translateY }] }]}
      >
        {children}
      </Animated.View>
    </View>
  )
}

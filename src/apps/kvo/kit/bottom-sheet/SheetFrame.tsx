import { holdFocus } from '@platform/holdFocus'
import { useKeyboardHeight } from '@platform/useKeyboardHeight'
import { inBrowser } from '@vimble/foundation/inBrowser'
import { useOutsidePress } from '@vimble/foundation/useOutsidePress'
import { useSlide } from '@vimble/foundation/useSlide'
import { withoutRing } from '@vimble/foundation/withoutRing'
import { useClosing } from '@vimble/front/closing'
import { useAtLowerEdge, useLowerEdge } from '@vimble/front/lowerEdge'
import { useWindow } from '@vimble/front/windows'
import { type ReactNode, useEffect, useId, useRef, useState } from 'react'
import { Animated, Pressable, type StyleProp, useWindowDimensions, View, type ViewStyle } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useBackHandler } from '../../base/hooks/useBackHandler'
import { useTheme } from '../theme'

export interface SheetFrameProps {
  isVisible: boolean
  /** The agent presses beside the sheet. */
  onPressBeside: () => void
  /** The back button of the phone or the browser, or Escape. */
  onBack: () => void
  /** The sheet has gone. */
  onHidden: () => void
  backdropOpacity?: number
  /** How high the sheet will be, for its way up before it has been measured. */
  estimatedHeight?: number
  /** The element that names the sheet. Without one, a short sheet is named by all that it says. */
  titleID?: string
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

/** What comes up from the bottom of its place, no higher than that, and stands on the keyboard. */
export function SheetFrame({
  isVisible,
  onPressBeside,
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
  const pressOutside = useOutsidePress(onPressBeside)
  const [measured, setMeasured] = useState(0)
  const height = measured || (estimatedHeight ?? window.height)
  useAtLowerEdge('control', isVisible && measured ? measured + keyboardHeight : 0)
  const roomForMessages = useLowerEdge('message')
  const frame = useRef<View>(null)
  const progress = useSlide(isVisible, onHidden)
  useClosing(isVisible)
  const opacity = progress.interpolate({ inputRange: [0, 1], outputRange: [0, backdropOpacity] })
  const translateY = progress.interpolate({ inputRange: [0, 1], outputRange: [height, 0] })

  // On its way down it leaves the press to the next.
  useBackHandler(() => {
    if (isVisible) onBack()
    return isVisible
  })
  useWindow(onBack, isVisible)
  useEffect(() => (isVisible && frame.current ? holdFocus(frame.current) : undefined), [isVisible])

  return (
    <View
      ref={frame}
      accessibilityViewIsModal
      onAccessibilityEscape={onBack}
      {...inBrowser({
        // Neither the keyboard nor screen readers find a sheet that goes away.
        inert: !isVisible,
        'aria-hidden': !isVisible,
        role: 'dialog',
        tabIndex: -1,
        'aria-modal': true,
        'aria-labelledby': titleID ?? contentID
      })}
      style={[
        bottomSheet.place,
        withoutRing,
        { paddingTop: top + roomForMessages, paddingBottom: keyboardHeight, pointerEvents: isVisible ? 'auto' : 'none' }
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

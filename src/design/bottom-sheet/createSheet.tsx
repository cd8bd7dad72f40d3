import { useKeyboardHeight } from '@platform/input/useKeyboardHeight'
import { type ReactNode, useContext, useEffect, useRef, useState } from 'react'
import {
  Platform,
  Pressable,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewProps,
  type ViewStyle
} from 'react-native'
import Animated, {
  Extrapolation,
  interpolate,
  useAnimatedReaction,
  useAnimatedStyle,
  useSharedValue,
  withSpring,
  withTiming
} from 'react-native-reanimated'
import { SafeAreaInsetsContext } from 'react-native-safe-area-context'
import { scheduleOnRN } from 'react-native-worklets'
import type { Foundation } from '../foundation/createFoundation'
import { noFocusRing } from '../foundation/noFocusRing'
import { webProps } from '../foundation/webProps'
import { useBottomElement } from '../front/bottomElements'
import { useCloseGuard } from '../front/closeGuard'
import { themedStyle } from '../theme/themedStyle'
import type { Vimble } from '../theme/Vimble'
import { DragByTop } from './DragByTop'
import { OFFSET_PADDING, placeSheet, type SnapHeight } from './placeSheet'
import { SheetLayer } from './SheetLayer'

export interface SheetProps extends Omit<ViewProps, 'style'> {
  children?: ReactNode
  /** Height of the open sheet, in points or as a share of the window, such as "50%". */
  snapHeight?: SnapHeight
  isFullScreen?: boolean
  isDraggable?: boolean
  /** Dims the screen behind the sheet. */
  hasMask?: boolean
  pressMaskToDismiss?: boolean
  styleSheetContainer?: StyleProp<ViewStyle>
  maskStyle?: StyleProp<ViewStyle>
  /** Radius of the upper corners. Ignored by full-screen sheets. */
  borderTop?: number
  borderBottom?: number
  animationType?: 'slide' | 'none'
}

interface OpenSheetProps extends SheetProps {
  titleID: string
  /** False while the sheet closes. */
  isOpen: boolean
  /** Called when the user closes the sheet. */
  dismiss: () => void
  /** Called once the sheet has left the screen. */
  onHidden: () => void
}

const dragAnimDefault = { mass: 1, damping: 26, stiffness: 170, overshootClamping: false }
/**
 * Distance from the closed position at which a sheet counts as closed, in points. Waiting for the spring to stop would
 * take too long.
 */
const NEARLY_GONE = 8
/** Kept short, because the screen behind ignores touches until the sheet is gone. */
const closeTiming = { duration: 200 }

const sheetBackground = themedStyle(({ color }: Vimble): ViewStyle => ({ backgroundColor: color('surface') }))
const maskBackground = themedStyle(({ color }: Vimble): ViewStyle => ({ backgroundColor: color('fill/overlay') }))

/** Creates the component for an open sheet. The sheet's offset drives all animations, on the UI thread. */
export function createSheet({ useVimble }: Foundation) {
  return function OpenSheet({
    titleID,
    isOpen,
    dismiss,
    onHidden,
    children,
    snapHeight,
    isFullScreen = false,
    isDraggable = true,
    hasMask = true,
    pressMaskToDismiss = true,
    styleSheetContainer,
    maskStyle,
    borderTop,
    borderBottom = 0,
    animationType = 'slide',
    ...rest
  }: OpenSheetProps) {
    const vimble = useVimble()
    const insets = useContext(SafeAreaInsetsContext)
    const keyboardHeight = useKeyboardHeight()
    const window = useWindowDimensions()
    const [finalHeight, setFinalHeight] = useState(window.height)
    const { height, SHOW_BOTTOM_SHEET, HIDE_BOTTOM_SHEET } = placeSheet({
      snapHeight,
      isFullScreen,
      finalHeight,
      keyboardHeight
    })
    const resolvedBorderTop = borderTop ?? vimble.borderRadius(vimble.theme.bottomSheet?.borderRadius ?? 'medium')
    const sheet = useRef<View>(null)
    useCloseGuard(isOpen)
    useBottomElement('control', isOpen ? finalHeight - SHOW_BOTTOM_SHEET : 0)
    const top = useSharedValue(HIDE_BOTTOM_SHEET)
    const startTop = useSharedValue(0)
    const isReleased = useRef(false)

    const target = isOpen ? SHOW_BOTTOM_SHEET : HIDE_BOTTOM_SHEET
    useEffect(() => {
      if (isOpen) isReleased.current = false
      const usesSpring = isOpen || isReleased.current
      if (animationType === 'none') top.value = target
      else top.value = usesSpring ? withSpring(target, dragAnimDefault) : withTiming(target, closeTiming)
    }, [top, target, isOpen, animationType])

    useAnimatedReaction(
      () => !isOpen && top.value > HIDE_BOTTOM_SHEET - NEARLY_GONE,
      isGone => {
        if (isGone) scheduleOnRN(onHidden)
      }
    )

    const sheetStyle = useAnimatedStyle(() => {
      const topRadius = isFullScreen ? 0 : resolvedBorderTop
      return {
        borderTopLeftRadius: topRadius,
        borderTopRightRadius: topRadius,
        borderBottomLeftRadius: borderBottom,
        borderBottomRightRadius: borderBottom,
        // Neither a drag nor a spring may lift the sheet above its open position.
        transform: [{ translateY: Math.max(top.value, SHOW_BOTTOM_SHEET) }]
      }
    })
    const opacityStyle = useAnimatedStyle(() => ({
      opacity: interpolate(
        top.value,
        [SHOW_BOTTOM_SHEET, SHOW_BOTTOM_SHEET + OFFSET_PADDING, HIDE_BOTTOM_SHEET],
        [0.9, 0.5, 0],
        Extrapolation.CLAMP
      )
    }))

    // Ignore presses while the sheet opens: a double tap on the button that opens it would close it again.
    const dismissByMask = () => {
      if (top.value < SHOW_BOTTOM_SHEET + OFFSET_PADDING) dismiss()
    }
    function dismissReleased() {
      isReleased.current = true
      dismiss()
    }
    function startDrag() {
      'worklet'
      startTop.value = Math.max(top.value, SHOW_BOTTOM_SHEET)
    }
    function drag(translationY: number) {
      'worklet'
      top.value = startTop.value + translationY
    }
    function endDrag() {
      'worklet'
      const shouldClose = top.value >= SHOW_BOTTOM_SHEET + OFFSET_PADDING
      top.value = withSpring(shouldClose ? HIDE_BOTTOM_SHEET : SHOW_BOTTOM_SHEET, dragAnimDefault)
      if (shouldClose) scheduleOnRN(dismissReleased)
    }

    return (
      <SheetLayer titleID={titleID} onShow={() => Platform.OS === 'web' && sheet.current?.focus()} onBack={dismiss}>
        <View
          // Hide a closing sheet from the keyboard and from screen readers.
          {...webProps({ inert: !isOpen, 'aria-hidden': !isOpen })}
          style={[StyleSheet.absoluteFill, !isOpen && styles.untouchable]}
          // On Android, the first layout event of a modal reports a height of 0.
          onLayout={({ nativeEvent }) => setFinalHeight(nativeEvent.layout.height || window.height)}
        >
          {hasMask && (
            <Animated.View style={[styles.maskContainer, opacityStyle]}>
              <Pressable
                accessible={false}
                tabIndex={-1}
                style={[styles.maskContent, maskBackground(vimble), maskStyle]}
                onPress={pressMaskToDismiss ? dismissByMask : undefined}
              />
            </Animated.View>
          )}
          <DragByTop isDraggable={isDraggable && isOpen} onBegin={startDrag} onMove={drag} onEnd={endDrag}>
            <Animated.View
              ref={sheet}
              tabIndex={-1}
              {...rest}
              style={[styles.sheetContainer, noFocusRing, sheetBackground(vimble), styleSheetContainer, sheetStyle]}
            >
              <View
                style={{
                  height,
                  paddingTop: isFullScreen ? insets?.top : 0,
                  paddingBottom: keyboardHeight > 0 ? 0 : insets?.bottom
                }}
              >
                {children}
              </View>
            </Animated.View>
          </DragByTop>
        </View>
      </SheetLayer>
    )
  }
}

const styles = StyleSheet.create({
  untouchable: { pointerEvents: 'none' },
  maskContainer: { ...StyleSheet.absoluteFill, backgroundColor: 'transparent' },
  maskContent: StyleSheet.absoluteFill,
  sheetContainer: {
    ...StyleSheet.absoluteFill,
    overflow: 'hidden',
    boxShadow: '0 2px 3.84px rgba(0, 0, 0, 0.25)'
  }
})

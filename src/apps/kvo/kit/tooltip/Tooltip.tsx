import { CrossedSmallDeleteRemoveOutline } from '@vimble/icons/CrossedSmallDeleteRemoveOutline'
import { Icon, Surface, Text, useVimble } from '@vimble/packages/kelvaro'
import { type ReactElement, useState } from 'react'
import { Animated, StyleSheet, useWindowDimensions, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useLocalize } from '../../base/contexts/useLocalize'
import { useFadeIn } from '../../base/hooks/useFadeIn'
import { Touchable } from '../press/Touchable'
import { MeasurableProvider } from './MeasurableProvider'
import { OverlayModal } from './OverlayModal'
import { PointerIndicator } from './PointerIndicator'
import { type ArrowSide, type Measure, POINTER_HEIGHT, POINTER_OFFSET } from './placement'
import { type DrawnTip, placeTip } from './placeTip'

interface TooltipContent {
  text: string
  /** No button is shown without it. */
  actionText?: string
  onPressAction?: () => void
  withoutActionButton?: boolean
  /** How far a guided tour has come, counted from 1. */
  steps?: { currentStep: number; totalSteps: number }
}

interface TooltipProps extends TooltipContent {
  /** What the tip points at: a view, or a component that hands `ref` and `onLayout` on to one. */
  children: ReactElement
  onDissmiss?: () => void
  /** Shows no tip. */
  completed?: boolean
  closeOnClickOutside?: boolean
  /** Without it, or where it has no room, the tip stands on the side with more of it. */
  arrowDirection?: Exclude<ArrowSide, 'left'>
  /** For large anchors, from which the tip stands off. */
  customMeasurement?: boolean
  showInMiddle?: boolean
}

/** A tip that points at one element of a screen. The screen says when it is over. */
export function Tooltip({
  children,
  onDissmiss,
  completed = false,
  closeOnClickOutside = true,
  arrowDirection,
  customMeasurement,
  showInMiddle,
  ...content
}: TooltipProps) {
  const window = useWindowDimensions()
  const insets = useSafeAreaInsets()
  const [anchor, setAnchor] = useState<Measure>()
  const [box, setBox] = useState<{ height: number }>()
  const [isDismissed, setDismissed] = useState(false)
  const isOpen = !completed && !isDismissed

  if (completed && isDismissed) setDismissed(false)
  // The next time it opens, the screen may have been scrolled.
  if (!isOpen && anchor) setAnchor(undefined)

  // It goes at once: a screen that hears nothing of it must not stay locked.
  const dismiss = () => {
    setDismissed(true)
    onDissmiss?.()
  }
  const measure = (found: Measure) => {
    if (isOpen) setAnchor(found)
  }
  const tip =
    anchor &&
    placeTip({
      window,
      insets,
      layoutMeasure: anchor,
      arrowDirection,
      customMeasurement,
      showInMiddle,
      tooltipLayoutMeasure: box
    })
  return (
    <>
      <MeasurableProvider
        shouldUseTopInsets
        onMeasure={measure}
        occasion={`${isOpen} ${window.width} ${window.height}`}
      >
        {children}
      </MeasurableProvider>
      {isOpen && tip && (
        // Without the window's own fading, a phone can open the tip of the next step at once.
        <OverlayModal
          animationType="none"
          aria-label={content.text}
          onRequestClose={dismiss}
          onDismissable={closeOnClickOutside ? dismiss : undefined}
        >
          <Box {...content} tip={tip} isPlaced={box !== undefined} onMeasure={setBox} onClose={dismiss} />
        </OverlayModal>
      )}
    </>
  )
}

interface BoxProps extends TooltipContent {
  tip: DrawnTip
  /** Until its height is known, it may lie in a wrong place. */
  isPlaced: boolean
  onMeasure: (box: { height: number }) => void
  onClose: () => void
}

function Box({
  text,
  actionText,
  onPressAction,
  withoutActionButton = false,
  steps,
  tip,
  isPlaced,
  onMeasure,
  onClose
}: BoxProps) {
  const { spacing } = useVimble()
  const { formatMessage } = useLocalize()
  const opacity = useFadeIn(isPlaced, 200)
  return (
    <Animated.View
      style={[styles.place, tip.box, padding[tip.arrowDirection], { opacity }]}
      onLayout={({ nativeEvent }) => onMeasure({ height: nativeEvent.layout.height })}
    >
      <Surface backgroundColor="fill/active/tertiary" borderRadius="medium" style={{ padding: spacing('x4') }}>
        <View style={styles.row}>
          <View style={styles.texts}>
            {steps && (
              <Text typography="caption/xs" color="text/active/tertiary">
                {formatMessage({ id: 'tooltip.step' }, { step: steps.currentStep, total: steps.totalSteps })}
              </Text>
            )}
            <Text typography="body/xs" color="text/active/tertiary">
              {text}
            </Text>
          </View>
          <Touchable
            id="tooltip-close"
            aria-label={formatMessage({ id: 'common.close' })}
            style={styles.close}
            onPress={onClose}
          >
            <Icon icon={CrossedSmallDeleteRemoveOutline} color="icon/active/tertiary" />
          </Touchable>
        </View>
        {!withoutActionButton && actionText ? (
          <Touchable id="tooltip-action" style={styles.action} hitSlop={8} onPress={onPressAction ?? onClose}>
            <Text typography="label/s" color="text/active/tertiary" underline>
              {actionText}
            </Text>
          </Touchable>
        ) : null}
      </Surface>
      <PointerIndicator direction={tip.arrowDirection} style={[styles.place, tip.pointer]} />
    </Animated.View>
  )
}

// The pointer stands in it.
const padding = StyleSheet.create({
  up: { paddingTop: POINTER_HEIGHT + POINTER_OFFSET },
  down: { paddingBottom: POINTER_HEIGHT - POINTER_OFFSET },
  left: {},
  right: {}
})

const styles = StyleSheet.create({
  place: { position: 'absolute' },
  row: { flexDirection: 'row' },
  texts: { flex: 1, gap: 8 },
  // As large as a thumb, in the place of a cross beside the first line.
  close: { width: 44, height: 44, margin: -12, marginLeft: 0, alignItems: 'center', justifyContent: 'center' },
  action: { alignSelf: 'flex-start', alignItems: 'center', justifyContent: 'center', marginTop: 16 }
})

/*
 * Draws one step of the tour as a bubble with an arrow, inside a modal window. placeBubble derives
 * the position from the anchor, the window and the bubble's own height. That height is known only
 * after the first layout, so the bubble is rendered transparent, measured, and then placed and
 * shown. The component doesn't change the tour itself: its buttons only call onNext and onDismiss.
 */
import { CrossedLargeCloseOutline } from '@vimble/icons/CrossedLargeCloseOutline'
import { ModalWindow } from '@vimble/modal/ModalWindow'
import { Icon, Surface, Text, useVimble } from '@vimble/packages/insights'
import { useState } from 'react'
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native'
import { type TextKey, useTexts } from '../texts/useTexts'
import { type AnchorLayout, ARROW, type ArrowDirection, BUBBLE_WIDTH, placeBubble } from './placeBubble'

/**
 * UnifiedLPICoachmark imports these types from here, together with the component.
 */
export type { AnchorLayout, ArrowDirection }

interface CoachmarkTooltipProps {
  /**
   * Must use the window's coordinates, because placeBubble compares it with the window's size.
   */
  layout: AnchorLayout
  arrowDirection?: ArrowDirection
  /**
   * Counts from 0. The indicator adds 1, so index 0 of 4 steps is shown as step 1 of 4.
   */
  currentStepIndex: number
  totalSteps: number
  titleKey: TextKey
  actionTextKey: TextKey
  onNext: () => void
  /** Called by the close button, the back button and the Escape key. */
  onDismiss: () => void
}

/** A bubble that explains one step of the tour. Blocks touches on the screen below. */
export function CoachmarkTooltip({
  layout,
  arrowDirection = 'up',
  currentStepIndex,
  totalSteps,
  titleKey,
  actionTextKey,
  onNext,
  onDismiss
}: CoachmarkTooltipProps) {
  const t = useTexts()
  // The arrow is made of borders, which need a colour value instead of a token name. Use the same
  // token as the card, or the arrow will stand out from it.
  const fill = useVimble().color('fill/active/tertiary')
  // 0 means not measured yet. In a window 800 high, a bubble of 200 may start at 574 at most, but
  // the limit would be 774 with a height of 0, so nothing is shown until the height is known.
  const [height, setHeight] = useState(0)
  // arrowLeft is relative to the bubble. For an anchor at x 16 with width 100, left would be -74
  // and becomes 16. arrowLeft is then 40, which keeps the arrow's middle at 66, the middle of the
  // anchor.
  const { left, top, arrowLeft } = placeBubble(layout, arrowDirection, useWindowDimensions(), height)
  const isUp = arrowDirection === 'up'
  return (
    <ModalWindow animationType="none" onRequestClose={onDismiss}>
      <View style={styles.layer}>
        <View
          testID="lpi-coachmark"
          style={[styles.bubble, { left, top, opacity: height > 0 ? 1 : 0 }]}
          onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
        >
          <Surface backgroundColor="fill/active/tertiary" style={styles.card}>
            <View style={styles.header}>
              <Text typography="caption/xs" color="text/active/tertiary">
                {t('unifiedLPI.coachmark.stepIndicator', { current: currentStepIndex + 1, total: totalSteps })}
              </Text>
              <Pressable role="button" aria-label={t('unifiedLPI.coachmark.end')} hitSlop={8} onPress={onDismiss}>
                <Icon icon={CrossedLargeCloseOutline} width={16} height={16} color="icon/active/tertiary" />
              </Pressable>
            </View>
            <Text typography="body/s" color="text/active/tertiary">
              {t(titleKey)}
            </Text>
            <Pressable role="button" hitSlop={12} style={styles.action} onPress={onNext}>
              <Text typography="label/m" underline color="text/active/tertiary">
                {t(actionTextKey)}
              </Text>
            </Pressable>
          </Surface>
          <View
            style={[
              styles.arrow,
              { left: arrowLeft },
              isUp
                ? { top: -ARROW.height, borderBottomWidth: ARROW.height, borderBottomColor: fill }
                : { bottom: -ARROW.height, borderTopWidth: ARROW.height, borderTopColor: fill }
            ]}
          />
        </View>
      </View>
    </ModalWindow>
  )
}

/**
 * The arrow is a box without a size. Its transparent side borders and one coloured border of
 * ARROW.height together form a triangle.
 */
const styles = StyleSheet.create({
  layer: { flex: 1 },
  bubble: { position: 'absolute', width: BUBBLE_WIDTH, pointerEvents: 'box-none' },
  card: { padding: 16, gap: 12, borderRadius: 8 },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  action: { alignSelf: 'flex-start' },
  arrow: {
    position: 'absolute',
    width: 0,
    height: 0,
    borderLeftWidth: ARROW.width / 2,
    borderRightWidth: ARROW.width / 2,
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent'
  }
})

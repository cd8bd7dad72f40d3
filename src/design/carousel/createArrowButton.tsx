import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { a11yLabel } from '../foundation/a11yLabel'
import { ChevronLeftSmallOutline } from '../icons/ChevronLeftSmallOutline'
import { ChevronRightSmallOutline } from '../icons/ChevronRightSmallOutline'
import type { PressableSurfaceProps } from '../surface/SurfaceProps'
import {
  ArrowButtonType,
  getArrowButtonBackgroundColor,
  getArrowButtonBorderColor,
  getArrowButtonIconColor
} from './arrowButtonColors'
import type { CarouselBase } from './createCarouselBase'
import { createSoftBlur } from './createSoftBlur'

export interface ArrowButtonProps extends Omit<PressableSurfaceProps, 'style' | 'children'> {
  /** "left" leads to the previous page. */
  direction: 'left' | 'right'
  type?: ArrowButtonType
  isDark?: boolean
  style?: StyleProp<ViewStyle>
}

const ARROW_BUTTON_SIZE = 40

export function createArrowButton(base: CarouselBase) {
  const { Surface, Icon, useCarousel } = base
  const SoftBlur = createSoftBlur(base)

  return function ArrowButton({
    direction,
    type = ArrowButtonType.Primary,
    isDark = false,
    style,
    ...rest
  }: ArrowButtonProps) {
    const { currentIndex, totalCount, loop, goToNext, goToPrev } = useCarousel()
    const isLeft = direction === 'left'
    const disabled = !loop && currentIndex === (isLeft ? 0 : totalCount - 1)
    const icon = (
      <Icon
        icon={isLeft ? ChevronLeftSmallOutline : ChevronRightSmallOutline}
        width={24}
        height={24}
        color={getArrowButtonIconColor(type, isDark)}
      />
    )
    return (
      <Surface.Pressable
        aria-label={a11yLabel(isLeft ? 'previous' : 'next')}
        disabled={disabled}
        onPress={isLeft ? goToPrev : goToNext}
        borderRadius="full"
        backgroundColor={getArrowButtonBackgroundColor(type, isDark)}
        borderColor={getArrowButtonBorderColor(isDark)}
        borderWidth={type === ArrowButtonType.Tertiary ? 0 : 1}
        elevation={type === ArrowButtonType.Primary ? 'soft/down/small' : undefined}
        {...rest}
        style={[styles.button, disabled && styles.disabled, style]}
      >
        {type === ArrowButtonType.Primary ? icon : <SoftBlur style={styles.centred}>{icon}</SoftBlur>}
      </Surface.Pressable>
    )
  }
}

const styles = StyleSheet.create({
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    width: ARROW_BUTTON_SIZE,
    height: ARROW_BUTTON_SIZE,
    overflow: 'hidden'
  },
  disabled: { opacity: 0.3 },
  centred: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' }
})

import type { ViewStyle } from 'react-native'
import { a11yLabel } from '../../foundation/a11yLabel'
import { joinStyles } from '../../surface/joinStyles'
import { themedStyle } from '../../theme/themedStyle'
import type { Vimble } from '../../theme/Vimble'
import { withStaticProperties } from '../../tokens/withStaticProperties'
import type { ButtonProps } from '../ButtonProps'
import { busyProps } from '../busyProps'
import { buttonStyles } from '../buttonStyles'
import { createButtonParts } from '../createButtonParts'
import type { TwoAxisBase } from './createTwoAxisBase'

const row = themedStyle(({ spacing }: Vimble): ViewStyle => ({ flexDirection: 'row', gap: spacing('x1') }))

/** Creates a design package's text button, a compound component with `Text` and `Icon`. */
export function createTwoAxisButton(base: TwoAxisBase) {
  const { useVimble, Surface, Spinner, Blur } = base

  function ButtonLayout({ loading, style, children, ...rest }: ButtonProps) {
    const vimble = useVimble()
    const { disabled } = base.useButton()
    const { isBlurView, ...colors } = base.useButtonColors()
    const { elevation } = base.useElevation()
    const { buttonSize } = base.useButtonSize()
    const { spinnerColor, spinnerSize } = base.useButtonSpinner()
    const isBusy = loading && !disabled
    const radius = vimble.buttonsBorderRadius()

    return (
      <Surface.Pressable
        // The spinner replaces the label, so screen readers need another name for the button.
        aria-label={isBusy ? a11yLabel('loading') : undefined}
        {...rest}
        {...(isBusy && busyProps)}
        {...colors}
        elevation={elevation}
        borderRadius={radius}
        disabled={disabled}
        style={joinStyles([buttonStyles.centred, row(vimble), buttonSize, loading && buttonStyles.busy], style)}
      >
        {isBlurView && <Blur radius={radius} />}
        {isBusy ? <Spinner testID="button-spinner" size={spinnerSize} color={spinnerColor} /> : children}
      </Surface.Pressable>
    )
  }

  const Button = base.withVariant(ButtonLayout)
  const parts = createButtonParts(base, {
    useText: base.useButtonText,
    useIcon: () => ({ iconColor: base.useButtonIconColor(), iconSize: base.useButtonSize().iconSize })
  })
  return withStaticProperties(Button, { ...parts, displayName: 'Button' })
}

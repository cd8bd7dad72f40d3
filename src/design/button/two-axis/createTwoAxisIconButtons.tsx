import { cloneElement, useMemo } from 'react'
import { requireIcon } from '../../icon/requireIcon'
import { joinStyles } from '../../surface/joinStyles'
import { withStaticProperties } from '../../tokens/withStaticProperties'
import type { IconOnlyButtonProps } from '../ButtonProps'
import { busyProps } from '../busyProps'
import { buttonStyles } from '../buttonStyles'
import type { ButtonType } from './appearanceColors'
import type { TwoAxisBase } from './createTwoAxisBase'

interface Differences {
  /** Uses the theme's corner radius for buttons, instead of always being round. */
  themedCorners?: boolean
  roundButtonType?: ButtonType
}

/** Creates a design package's icon buttons. */
export function createTwoAxisIconButtons(
  base: TwoAxisBase,
  { themedCorners = false, roundButtonType = 'primary' }: Differences = {}
) {
  const { useVimble, useButton, Surface, Spinner, Blur } = base

  function IconBasedButton({ loading, style, children, ...rest }: IconOnlyButtonProps) {
    const { color, buttonsBorderRadius } = useVimble()
    const { disabled } = useButton()
    const { isBlurView, ...colors } = base.useButtonColors()
    const { elevation } = base.useElevation()
    const { iconSize } = base.useButtonSize()
    const { spinnerColor } = base.useButtonSpinner()
    const fill = color(base.useButtonIconColor())
    const isBusy = loading && !disabled

    const icon = useMemo(() => {
      const iconElement = requireIcon(children)
      const testID = iconElement.props.testID ?? 'icon'
      return cloneElement(iconElement, { testID, fill, width: iconSize, height: iconSize, style: buttonStyles.icon })
    }, [children, fill, iconSize])

    return (
      <Surface.Pressable
        {...colors}
        elevation={elevation}
        borderRadius={themedCorners ? buttonsBorderRadius() : 'full'}
        disabled={disabled}
        style={joinStyles([buttonStyles.centred, loading && buttonStyles.busy], style)}
        {...rest}
        {...(isBusy && busyProps)}
      >
        {isBlurView && <Blur radius="full" />}
        {isBusy ? <Spinner testID="button-icon-spinner" size="xsmall" color={spinnerColor} /> : icon}
      </Surface.Pressable>
    )
  }

  function IconButtonLayout({ style, ...rest }: IconOnlyButtonProps) {
    const side = useButton().small ? buttonStyles.smallIconButton : buttonStyles.iconButton
    return <IconBasedButton {...rest} style={joinStyles(side, style)} />
  }

  function IconLayout({ style, ...rest }: IconOnlyButtonProps) {
    const side = useButton().small ? buttonStyles.smallRoundButton : buttonStyles.roundButton
    return <IconBasedButton {...rest} style={joinStyles(side, style)} />
  }

  return {
    IconButton: withStaticProperties(base.withVariant(IconButtonLayout), { displayName: 'IconButton' }),
    RoundButton: withStaticProperties(base.withVariant(IconLayout, roundButtonType), { displayName: 'RoundButton' })
  }
}

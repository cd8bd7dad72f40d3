import { cloneElement, type ReactElement } from 'react'
import type { Foundation } from '../foundation/createFoundation'
import type { GlyphProps } from '../icon/Glyph'
import { requireIcon } from '../icon/requireIcon'
import type { TextProps } from '../text/createText'
import type { ColorToken, TypographyToken } from '../theme/tokenPaths'
import { buttonStyles } from './buttonStyles'

interface PartRules {
  useText: () => { textColor?: ColorToken; typography: TypographyToken; isUnderline: boolean }
  useIcon: () => { iconColor?: ColorToken; iconSize?: number }
}

interface ButtonIconProps extends GlyphProps {
  children: ReactElement
}

/** Creates the label and the icon of a text button. Screens can put them in either order. */
export function createButtonParts({ useVimble, Text }: Foundation, { useText, useIcon }: PartRules) {
  function ButtonText({ style, ...rest }: TextProps) {
    const { textColor, typography, isUnderline } = useText()
    return (
      <Text
        selectable={false}
        typography={typography}
        color={textColor}
        underline={isUnderline}
        {...rest}
        // With `display: flex`, a truncated label would have no ellipsis.
        style={[buttonStyles.text, !rest.numberOfLines && buttonStyles.label, style]}
      />
    )
  }
  ButtonText.displayName = 'Button.Text'

  function ButtonIcon({ children, style, ...rest }: ButtonIconProps) {
    const { iconColor, iconSize } = useIcon()
    const fill = useVimble().color(iconColor)
    return cloneElement(requireIcon(children), {
      width: iconSize,
      height: iconSize,
      fill,
      ...rest,
      style: [buttonStyles.icon, style]
    })
  }
  ButtonIcon.displayName = 'Button.Icon'

  return { Text: ButtonText, Icon: ButtonIcon }
}

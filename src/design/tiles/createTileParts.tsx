import { cloneElement, type ReactNode } from 'react'
import { StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native'
import type { BadgeSmallProps } from '../badge/createBadgeSmall'
import type { GlyphProps } from '../icon/Glyph'
import { requireIcon } from '../icon/requireIcon'
import { type ChoiceState, choiceIcon, choiceText } from '../selection/choiceRules'
import type { TextProps } from '../text/createText'
import { themedStyle } from '../theme/themedStyle'
import type { ColorToken } from '../theme/tokenPaths'
import type { Vimble } from '../theme/Vimble'
import type { TileBase } from './createTileBase'

interface TileIconProps extends GlyphProps {
  /** A single icon element. */
  children?: ReactNode
  iconSize?: number
}

interface TilePartsDifferences {
  /** Adds space below badges. */
  spacedBadge?: boolean
}

const enabledBadge: BadgeSmallProps = { type: 'primary', backgroundColor: 'fill/success/secondary' }
const disabledBadge: BadgeSmallProps = {
  type: 'secondary',
  backgroundColor: 'fill/inactive/primary',
  borderColor: 'border/inactive/primary'
}

const space = themedStyle(({ spacing }: Vimble): ViewStyle => ({ marginBottom: spacing('x1') }))
const colored = themedStyle(({ color }: Vimble, token: ColorToken) => ({ color: color(token) }))

/** Creates the parts of one kind of tile. They read the tile's state with `useChoice`. */
export function createTileParts(
  { useVimble, Text, BadgeSmall, framed, defaultIconSize }: TileBase,
  useChoice: () => ChoiceState,
  { spacedBadge = false }: TilePartsDifferences = {}
) {
  const Label = ({ style, ...rest }: TextProps) => (
    <Text typography="label/s" color={choiceText(useChoice())} {...rest} style={[styles.text, style]} />
  )

  const SecondaryText = (props: TextProps) => <Label typography="caption/xs" {...props} />

  const Icon = ({ children, iconSize = defaultIconSize, ...rest }: TileIconProps) => {
    const vimble = useVimble()
    return cloneElement(requireIcon(children), {
      width: iconSize,
      height: iconSize,
      fill: vimble.color(choiceIcon(useChoice())),
      ...(framed && { style: space(vimble) }),
      ...rest
    })
  }

  const Badge = ({ children, style, ...rest }: ViewProps) => {
    const vimble = useVimble()
    const disabled = useChoice().state?.disabled
    const text = colored(vimble, disabled ? 'text/inactive/tertiary' : 'text/success/tertiary')
    return (
      <View {...rest} style={[styles.badge, spacedBadge && space(vimble), style]}>
        <BadgeSmall {...(disabled ? disabledBadge : enabledBadge)} style={styles.fitting}>
          <BadgeSmall.Text style={[styles.fitting, text]}>{children}</BadgeSmall.Text>
        </BadgeSmall>
      </View>
    )
  }

  return { Label, SecondaryText, Icon, Badge }
}

const styles = StyleSheet.create({
  text: { alignItems: 'center' },
  badge: { flexDirection: 'row', alignSelf: 'flex-end', maxWidth: '100%' },
  fitting: { flexShrink: 1 }
})

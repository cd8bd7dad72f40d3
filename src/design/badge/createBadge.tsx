import { cloneElement, type ReactNode } from 'react'
import type { ViewStyle } from 'react-native'
import { createFamilyContext } from '../foundation/createFamilyContext'
import type { GlyphProps } from '../icon/Glyph'
import { requireIcon } from '../icon/requireIcon'
import type { TextProps } from '../text/createText'
import { themedStyle } from '../theme/themedStyle'
import type { Vimble } from '../theme/Vimble'
import { withStaticProperties } from '../tokens/withStaticProperties'
import { type BadgeState, colorsOf } from './badgeColors'
import type { BadgeBase, BadgeFrameProps } from './createBadgeBase'
import { formatLabel } from './formatLabel'

export interface BadgeProps extends BadgeFrameProps {
  color?: 'neutral' | 'red' | 'orange' | 'green' | 'teal' | (string & {})
}

interface BadgeIconProps extends GlyphProps {
  /** A single icon element. */
  children?: ReactNode
}

const ICON_SIZE = 16
const BORDER_WIDTH = 1

const row = themedStyle(
  ({ spacing }: Vimble): ViewStyle => ({
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    padding: spacing('x2', BORDER_WIDTH),
    gap: spacing('x1')
  })
)

export function createBadge({ useVimble, Text, Frame }: BadgeBase) {
  const [BadgeProvider, useBadge] = createFamilyContext<BadgeState>("Component must be wrapped within Vimble's Badge")
  const useBadgeBackgroundColor = () => colorsOf(useBadge()).fill
  const useBadgeBorderColor = () => colorsOf(useBadge()).border
  const useBadgeTextColor = () => colorsOf(useBadge()).text

  const BadgeLayout = ({ style, ...rest }: BadgeFrameProps) => (
    <Frame
      backgroundColor={useBadgeBackgroundColor()}
      borderColor={useBadgeBorderColor()}
      borderWidth={BORDER_WIDTH}
      {...rest}
      style={[row(useVimble()), style]}
    />
  )

  const Root = ({ type = 'primary', color = 'neutral', inactivated, ...rest }: BadgeProps) => (
    <BadgeProvider type={type} color={color} inactivated={inactivated}>
      <BadgeLayout {...rest} />
    </BadgeProvider>
  )

  const BadgeText = ({ children, ...rest }: TextProps) => (
    <Text typography="body/xs" color={useBadgeTextColor()} {...rest}>
      {formatLabel(children)}
    </Text>
  )
  BadgeText.displayName = 'Badge.Text'

  const BadgeIcon = ({ children, ...rest }: BadgeIconProps) => {
    const fill = useVimble().color(colorsOf(useBadge()).icon)
    return cloneElement(requireIcon(children), { width: ICON_SIZE, height: ICON_SIZE, fill, ...rest })
  }
  BadgeIcon.displayName = 'Badge.Icon'

  const Badge = withStaticProperties(Root, { Text: BadgeText, Icon: BadgeIcon, displayName: 'Badge' })
  return { Badge, useBadge }
}

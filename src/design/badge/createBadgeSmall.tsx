import type { ViewStyle } from 'react-native'
import { createFamilyContext } from '../foundation/createFamilyContext'
import type { TextProps } from '../text/createText'
import { themedStyle } from '../theme/themedStyle'
import type { Vimble } from '../theme/Vimble'
import { withStaticProperties } from '../tokens/withStaticProperties'
import { type BadgeState, isFilled, smallColorsOf } from './badgeColors'
import type { BadgeBase, BadgeFrameProps } from './createBadgeBase'
import { formatLabel } from './formatLabel'

type FullColor = 'neutral' | 'green' | 'red' | 'orange' | 'teal'

export interface BadgeSmallProps extends BadgeFrameProps {
  color?: FullColor | `light${Capitalize<FullColor>}` | (string & {})
}

// The border width is subtracted from the padding, so that filled and outlined badges have the same size.
const row = themedStyle(
  ({ spacing }: Vimble, borderWidth: number): ViewStyle => ({
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: spacing('x2', borderWidth),
    paddingVertical: spacing('x1', borderWidth),
    gap: spacing('x1')
  })
)

export function createBadgeSmall({ useVimble, Text, Frame }: BadgeBase) {
  const [BadgeSmallProvider, useBadgeSmall] = createFamilyContext<BadgeState>(
    "Component must be wrapped within Vimble's BadgeSmall"
  )
  const useBadgeSmallBackgroundColor = () => smallColorsOf(useBadgeSmall()).fill
  const useBadgeSmallBorderColor = () => smallColorsOf(useBadgeSmall()).border
  const useBadgeSmallTextColor = () => smallColorsOf(useBadgeSmall()).text

  const BadgeSmallLayout = ({ style, ...rest }: BadgeFrameProps) => {
    const borderWidth = isFilled(useBadgeSmall()) ? 0 : 1
    return (
      <Frame
        backgroundColor={useBadgeSmallBackgroundColor()}
        borderColor={useBadgeSmallBorderColor()}
        borderWidth={borderWidth}
        {...rest}
        style={[row(useVimble(), borderWidth), style]}
      />
    )
  }

  const Root = ({ type = 'primary', color = 'neutral', inactivated, ...rest }: BadgeSmallProps) => (
    <BadgeSmallProvider type={type} color={color} inactivated={inactivated}>
      <BadgeSmallLayout {...rest} />
    </BadgeSmallProvider>
  )

  const BadgeSmallText = ({ children, ...rest }: TextProps) => (
    <Text typography="caption/xs" color={useBadgeSmallTextColor()} {...rest}>
      {formatLabel(children)}
    </Text>
  )
  BadgeSmallText.displayName = 'BadgeSmall.Text'

  const BadgeSmall = withStaticProperties(Root, { Text: BadgeSmallText, displayName: 'BadgeSmall' })
  return { BadgeSmall, useBadgeSmall }
}

import { Text, useVimble } from '@vimble/packages/kelvaro'
import { themedStyle } from '@vimble/theme/themedStyle'
import type { Vimble } from '@vimble/theme/Vimble'
import { type StyleProp, type TextStyle, View, type ViewProps, type ViewStyle } from 'react-native'

const bubble = themedStyle(
  ({ color, borderRadius }: Vimble): TextStyle => ({
    minWidth: 16,
    paddingHorizontal: 4,
    overflow: 'hidden',
    textAlign: 'center',
    backgroundColor: color('fill/active/primary'),
    borderRadius: borderRadius('small')
  })
)
const dot = themedStyle(
  ({ color, borderRadius }: Vimble): ViewStyle => ({
    width: 8,
    height: 8,
    backgroundColor: color('fill/active/primary'),
    borderRadius: borderRadius('small')
  })
)

interface BadgeCountProps {
  count: number
  testID?: string
  style?: StyleProp<TextStyle>
}

// Stand in until the design system has them.

export const BadgeCount = ({ count, style, ...rest }: BadgeCountProps) => (
  <Text typography="caption/s" color="text/static/primary" {...rest} style={[bubble(useVimble()), style]}>
    {count > 99 ? '99+' : count}
  </Text>
)

export const BadgeDot = ({ style, ...rest }: ViewProps) => <View {...rest} style={[dot(useVimble()), style]} />

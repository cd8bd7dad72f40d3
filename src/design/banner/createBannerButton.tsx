import { Pressable, type PressableProps, type StyleProp, type ViewStyle } from 'react-native'
import { themedStyle } from '../theme/themedStyle'
import type { Vimble } from '../theme/Vimble'
import type { BannerBase } from './createBannerBase'
import { textColor } from './rules'

export interface BannerButtonProps extends Omit<PressableProps, 'style' | 'children'> {
  label: string
  isUnderline?: boolean
  style?: StyleProp<ViewStyle>
}

const DEFAULT_MIN_SIZE = 48
const MEDIUM_HEIGHT = 40

const box = themedStyle(
  ({ spacing }: Vimble): ViewStyle => ({
    backgroundColor: 'transparent',
    minWidth: DEFAULT_MIN_SIZE,
    height: MEDIUM_HEIGHT,
    paddingHorizontal: spacing('x5'),
    paddingVertical: spacing('x2')
  })
)

/** Creates an action that looks like a link in the banner's colour. */
export function createBannerButton({ useVimble, Text, useVariant }: BannerBase) {
  return function BannerButton({ label, isUnderline = true, style, ...rest }: BannerButtonProps) {
    return (
      <Pressable role="button" {...rest} style={[box(useVimble()), style]}>
        <Text typography="label/s" color={textColor(useVariant())} underline={isUnderline} selectable={false}>
          {label}
        </Text>
      </Pressable>
    )
  }
}

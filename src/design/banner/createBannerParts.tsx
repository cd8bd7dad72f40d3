import { View, type ViewProps, type ViewStyle } from 'react-native'
import type { IconProps } from '../icon/createIcon'
import type { TextProps } from '../text/createText'
import { themedStyle } from '../theme/themedStyle'
import type { Vimble } from '../theme/Vimble'
import type { BannerBase } from './createBannerBase'
import { iconColor, iconSvg, textColor } from './rules'

const actions = themedStyle(
  ({ spacing }: Vimble): ViewStyle => ({
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'flex-end',
    gap: spacing('x2')
  })
)

export function createBannerParts({ useVimble, Text, Icon, useVariant }: BannerBase) {
  function BannerIcon({ testID, ...rest }: Partial<IconProps>) {
    const variant = useVariant()
    return (
      <Icon
        icon={iconSvg(variant)}
        color={iconColor(variant)}
        width={20}
        height={20}
        testID={testID || 'banner-icon-id'}
        {...rest}
      />
    )
  }

  const BannerTitle = ({ testID, ...rest }: TextProps) => (
    <Text typography="label/s" color={textColor(useVariant())} testID={testID || 'banner-title-id'} {...rest} />
  )

  const BannerMessage = ({ testID, ...rest }: TextProps) => (
    <Text typography="body/xs" color={textColor(useVariant())} testID={testID || 'banner-message-id'} {...rest} />
  )

  const BannerFooter = ({ style, ...rest }: ViewProps) => <View {...rest} style={[actions(useVimble()), style]} />

  return { BannerIcon, BannerTitle, BannerMessage, BannerFooter }
}

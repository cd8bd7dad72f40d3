import { injectViewId } from '@platform/react/injectViewId'
import { Text, useVimble } from '@vimble/packages/kelvaro'
import type { ColorToken, TypographyToken } from '@vimble/theme/tokenPaths'
import { View } from 'react-native'
import { NavBarHeight } from './NavBarHeight'

export interface TitleContentProps {
  title?: string
  titleTypography?: TypographyToken
  numberOfLines?: number
  textColor?: ColorToken
}

export const TitleContent = ({
  title,
  titleTypography = 'title/s',
  numberOfLines = 1,
  textColor
}: TitleContentProps) => (
  <View style={{ height: NavBarHeight.Small, justifyContent: 'center', paddingHorizontal: useVimble().spacing('x4') }}>
    <Text
      {...injectViewId('navbar-title')}
      role="heading"
      typography={titleTypography}
      color={textColor}
      numberOfLines={numberOfLines}
    >
      {title}
    </Text>
  </View>
)

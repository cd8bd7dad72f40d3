import type { NativeStackHeaderProps } from '@react-navigation/native-stack'
import { View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { BackButton } from '../header/BackButton'
import { Text } from '../text/Text'
import { useTheme } from '../theme'

/** Header of the screens that cover the main tabs. Its title and buttons come from the screen's options. */
export function MainHeader({ options }: Pick<NativeStackHeaderProps, 'options'>) {
  const { mainHeader } = useTheme()
  const { top } = useSafeAreaInsets()
  const { title, headerTitle, headerLeft, headerRight } = options
  const tintColor = mainHeader.tint.color as string
  return (
    <View style={{ paddingTop: top, backgroundColor: mainHeader.container.backgroundColor }}>
      <View style={[mainHeader.container, mainHeader.bottomBorder, { paddingHorizontal: 4 }]}>
        {headerLeft ? headerLeft({ tintColor, canGoBack: true }) : <BackButton id="back-button" />}
        <View style={{ flex: 1 }}>
          {typeof headerTitle === 'function' ? (
            headerTitle({ children: title ?? '', tintColor })
          ) : (
            <Text role="heading" numberOfLines={1} style={mainHeader.title}>
              {title}
            </Text>
          )}
        </View>
        {headerRight?.({ tintColor, canGoBack: true })}
      </View>
    </View>
  )
}

import type { NativeStackHeaderProps } from '@react-navigation/native-stack'
import { Pressable, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { isInternal } from '../../base/constants/build'
import { DEBUG_MODE } from '../../base/constants/screenNames'
import { NavigationService } from '../../base/navigation/NavigationService'
import { BackButton } from '../../kit/header/BackButton'
import { Street } from '../../kit/images/Street'
import { LanguageButton } from '../../kit/LanguageButton'
import { Logo } from '../../kit/Logo'
import { Text } from '../../kit/text/Text'
import { useTheme } from '../../kit/theme'

/** Transparent header. Shows the logo on the first screen, and a back button and title on the others. */
export function LoginHeader({ back, options }: NativeStackHeaderProps) {
  const { headerHeight, transparentHeaderColor: color, typography } = useTheme()
  const { top } = useSafeAreaInsets()
  return (
    <View style={[styles.header, { height: top + headerHeight, paddingTop: top }]}>
      {back ? (
        <>
          <BackButton id="back-button" tintColor={color} />
          <Text role="heading" numberOfLines={1} style={[typography.header, styles.title, { color }]}>
            {options.title}
          </Text>
          <View style={styles.corner}>
            <Street from={302} height={36} />
          </View>
        </>
      ) : (
        <View style={styles.first}>
          {isInternal ? (
            <Pressable accessible={false} focusable={false} onLongPress={() => NavigationService.navigate(DEBUG_MODE)}>
              <Logo />
            </Pressable>
          ) : (
            <Logo />
          )}
          <LanguageButton />
        </View>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center' },
  title: { flex: 1, paddingRight: 76 },
  // The illustration touches the white sheet, which begins right below the header.
  corner: { position: 'absolute', right: 24, bottom: 0, width: 43 },
  first: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 24
  }
})

import { type NavigationAction, StackActions } from '@react-navigation/native'
import { a11yLabel } from '@vimble/foundation/a11yLabel'
import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { STUDIO } from '../../base/navigation/screenNames'
import { Button } from '../button/Button'
import type { GlyphName } from '../icons/GlyphName'
import { Colors } from '../styles/Colors'
import { Fonts } from '../styles/Fonts'
import { Text } from '../text/Text'
import { RedDot } from './RedDot'

interface HeaderProps {
  /** The result of `useNavigation`. */
  navigation: { canGoBack: () => boolean; goBack: () => void; dispatch: (action: NavigationAction) => void }
  title?: ReactNode
  titleStyle?: StyleProp<TextStyle>
  /** Maximum number of lines. */
  titleLines?: 1 | 2
  headerLeftIcon?: GlyphName
  /** Replaces the default action, which goes back. */
  headerLeftOnPress?: () => void
  headerRight?: ReactNode
  tintColor?: string
  showRedDot?: boolean
  /** Prefix of the back button's test ID. The suffix is "-close-button". */
  testId?: string
  style?: StyleProp<ViewStyle>
}

export function Header({
  navigation,
  title,
  titleStyle,
  titleLines = 1,
  headerLeftIcon = 'arrow_left',
  headerLeftOnPress,
  headerRight,
  tintColor = Colors.black87,
  showRedDot = false,
  testId,
  style
}: HeaderProps) {
  const { top } = useSafeAreaInsets()
  const goBack = () => {
    if (navigation.canGoBack()) navigation.goBack()
    else navigation.dispatch(StackActions.replace(STUDIO))
  }
  return (
    <View style={[styles.bar, { height: HEIGHT + top, paddingTop: top }, style]}>
      <View>
        <Button
          testID={testId && `${testId}-close-button`}
          aria-label={a11yLabel(headerLeftIcon.startsWith('close') ? 'close' : 'back')}
          iconStart={headerLeftIcon}
          iconStyle={{ color: tintColor }}
          onPress={headerLeftOnPress ?? goBack}
          style={styles.button}
        />
        {showRedDot ? <RedDot /> : null}
      </View>
      <View style={styles.title}>
        {typeof title === 'string' ? (
          <Text role="heading" numberOfLines={titleLines} style={[styles.text, titleStyle]}>
            {title}
          </Text>
        ) : (
          title
        )}
      </View>
      {headerRight ? <View style={styles.right}>{headerRight}</View> : null}
    </View>
  )
}

const HEIGHT = 56

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: Colors.white,
    elevation: 4,
    boxShadow: '0 1px 4px rgba(0, 0, 0, 0.12)',
    zIndex: 1
  },
  button: { width: 48, height: 48, borderRadius: 24, paddingHorizontal: 0 },
  title: { flex: 1, marginLeft: 24, marginRight: 16 },
  text: { ...Fonts.weight500_20, color: Colors.text },
  right: { height: 48, justifyContent: 'center', marginRight: 16 }
})

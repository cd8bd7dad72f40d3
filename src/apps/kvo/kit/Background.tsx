import { HeaderHeightContext } from '@react-navigation/elements'
import { type ReactNode, useContext, useMemo } from 'react'
import { Platform, type StyleProp, View, type ViewStyle } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useTheme } from './theme'

interface BackgroundProps {
  style?: StyleProp<ViewStyle>
  /** Keeps the content below a header that shows the ground. */
  isTransparentHeader?: boolean
  children?: ReactNode
}

// The gradient is drawn far larger than the screen, which shows a part of it.
const start = -37
const end = 68

function gradientOf(colors: readonly string[]): ViewStyle {
  const step = (end - start) / (colors.length - 1)
  const stops = colors.map((color, index) => `${color} ${start + index * step}%`)
  const backgroundImage = `linear-gradient(352.17deg, ${stops.join(', ')})`
  return Platform.OS === 'web' ? ({ backgroundImage } as ViewStyle) : { experimental_backgroundImage: backgroundImage }
}

/** The coloured ground of the screens around the sign-in. */
export function Background({ style, isTransparentHeader = false, children }: BackgroundProps) {
  const { background, backgroundGradient, headerHeight } = useTheme()
  const { top } = useSafeAreaInsets()
  // The navigation's figure includes the status bar.
  const header = useContext(HeaderHeightContext) ?? top + headerHeight
  const paddingTop = isTransparentHeader ? header : top
  const styles = useMemo(
    () => [background.container, gradientOf(backgroundGradient), { paddingTop }, style],
    [background, backgroundGradient, paddingTop, style]
  )
  return <View style={styles}>{children}</View>
}

import { HeaderHeightContext } from '@react-navigation/elements'
import { type ReactNode, useContext, useMemo } from 'react'
import { Platform, type StyleProp, View, type ViewStyle } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useTheme } from './theme'

interface BackgroundProps {
  style?: StyleProp<ViewStyle>
  /** Starts the content below a transparent header, with the background behind both. */
  isTransparentHeader?: boolean
  children?: ReactNode
}

// Positions of the first and last colour, in percent of the gradient line. The first one is outside the screen.
const start = -37
const end = 68

function gradientOf(colors: readonly string[]): ViewStyle {
  const step = (end - start) / (colors.length - 1)
  const stops = colors.map((color, index) => `${color} ${start + index * step}%`)
  const backgroundImage = `linear-gradient(352.17deg, ${stops.join(', ')})`
  return Platform.OS === 'web' ? ({ backgroundImage } as ViewStyle) : { experimental_backgroundImage: backgroundImage }
}

/** Gradient background of the sign-in screens. */
export function Background({ style, isTransparentHeader = false, children }: BackgroundProps) {
  const { background, backgroundGradient, headerHeight } = useTheme()
  const { top } = useSafeAreaInsets()
  // The navigator's header height already includes the status bar.
  const header = useContext(HeaderHeightContext) ?? top + headerHeight
  const paddingTop = isTransparentHeader ? header : top
  const styles = useMemo(
    () => [background.container, gradientOf(backgroundGradient), { paddingTop }, style],
    [background, backgroundGradient, paddingTop, style]
  )
  return <View style={styles}>{children}</View>
}

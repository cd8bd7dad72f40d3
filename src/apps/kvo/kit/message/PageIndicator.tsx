import { type StyleProp, View, type ViewStyle } from 'react-native'
import { useTheme } from '../theme'

interface PageIndicatorProps {
  pages: number
  /** Index of the current page. */
  progress: number
  indicatorOnStyle?: StyleProp<ViewStyle>
  indicatorOffStyle?: StyleProp<ViewStyle>
  indicatorsContainerStyle?: StyleProp<ViewStyle>
}

/** A dot for each page. */
export function PageIndicator({
  pages,
  progress,
  indicatorOnStyle,
  indicatorOffStyle,
  indicatorsContainerStyle
}: PageIndicatorProps) {
  const { pageIndicator } = useTheme()
  return (
    <View style={[pageIndicator.container, indicatorsContainerStyle]}>
      {Array.from({ length: pages }, (_, page) => (
        <View
          key={String(page)}
          style={page === progress ? [pageIndicator.on, indicatorOnStyle] : [pageIndicator.off, indicatorOffStyle]}
        />
      ))}
    </View>
  )
}

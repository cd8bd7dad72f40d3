import { useIsFocused } from '@react-navigation/native'
import { useVimble } from '@vimble/packages/kelvaro'
import { PulsingView } from '@vimble/placeholder/PulsingView'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { useTheme } from '../theme'

/** Bars of the skeleton: top, height, and fraction of the full width. */
const bars = [
  [4, 20, 0.6],
  [30, 16, 0.8],
  [50, 14, 1],
  [70, 14, 0.9],
  [90, 14, 0.75]
] as const

/** Skeleton of an insights card while it loads. */
export function CardContentLoader() {
  const { spacing } = useVimble()
  const { colors } = useTheme()
  const isFocused = useIsFocused()
  const width = useWindowDimensions().width - 16
  const block = { backgroundColor: colors.placeholderBackground }
  return (
    <View aria-busy testID="card-content-loader" style={[styles.frame, { margin: spacing('x4') }]}>
      <PulsingView isGlowing={isFocused} to={1} style={styles.frame}>
        <View style={[styles.circle, block]} />
        {bars.map(([top, height, share]) => (
          <View key={top} style={[styles.bar, block, { top, height, width: width * share }]} />
        ))}
      </PulsingView>
    </View>
  )
}

const styles = StyleSheet.create({
  // Clip the bars, because the longest one is wider than a narrow card.
  frame: { height: 104, overflow: 'hidden' },
  circle: { position: 'absolute', left: 4, top: 4, width: 24, height: 24, borderRadius: 12 },
  bar: { position: 'absolute', left: 40, borderRadius: 4 }
})

import { Surface, useVimble } from '@vimble/packages/kelvaro'
import { PulsingView } from '@vimble/placeholder/PulsingView'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { useTheme } from '../../kit/theme'

/** Placeholder blocks, each with its top, relative width, height and corner radius. */
const blocks = [
  [16, 0.7, 35, 0],
  [96, 0.6, 28, 0],
  [144, 0.7, 23, 0],
  [192, 0.5, 45, 18],
  [256, 0.95, 350, 18],
  [640, 0.6, 35, 0],
  [688, 0.8, 23, 0]
] as const

/** Placeholder for an offer that is loading. */
export function LoadingWidget() {
  const { spacing } = useVimble()
  const { colors } = useTheme()
  const { width, height } = useWindowDimensions()
  return (
    <Surface
      aria-busy
      testID="upsell-loading"
      backgroundColor="fill/neutral/secondary"
      style={[styles.card, { padding: spacing('x4') }]}
    >
      <PulsingView isGlowing to={1} style={{ height }}>
        {blocks.map(([top, share, blockHeight, borderRadius]) => (
          <View
            key={top}
            style={[
              styles.block,
              { top, width: (width - 16) * share, height: blockHeight, borderRadius },
              { backgroundColor: colors.placeholderBackground }
            ]}
          />
        ))}
      </PulsingView>
    </Surface>
  )
}

// Keep the widest block from overlapping the card's padding.
const styles = StyleSheet.create({ card: { flex: 1 }, block: { position: 'absolute', maxWidth: '100%' } })

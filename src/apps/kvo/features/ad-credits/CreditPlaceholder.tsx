import { useIsFocused } from '@react-navigation/native'
import { PulsingView } from '@vimble/placeholder/PulsingView'
import { StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native'
import { useTheme } from '../../kit/theme'

/** Placeholder for a pack whose offer is loading. */
export function CreditPlaceholder() {
  const { colors } = useTheme()
  const isFocused = useIsFocused()
  const { width: full } = useWindowDimensions()
  const blocks: ViewStyle[] = [
    { left: 0, top: 3, width: 48, height: 48, borderRadius: 10 },
    { left: 0.6 * full, top: 3, width: 80, height: 30 },
    { left: 0.5 * full, top: 38, width: 120, height: 20 },
    { left: 0, top: 80, width: 150, height: 20 },
    { left: 0, top: 110, width: 0.7 * full, height: 20 },
    { left: 0, top: 150, width: 0.8 * full, height: 50, borderRadius: 10 }
  ]
  return (
    <View aria-busy testID="credit-placeholder" style={styles.frame}>
      <PulsingView isGlowing={isFocused} to={1} style={{ width: full, height: 200 }}>
        {blocks.map(block => (
          <View
            key={`${block.left} ${block.top}`}
            style={[styles.block, block, { backgroundColor: colors.placeholderBackground }]}
          />
        ))}
      </PulsingView>
    </View>
  )
}

const styles = StyleSheet.create({
  frame: { height: 200, overflow: 'hidden' },
  block: { position: 'absolute' }
})

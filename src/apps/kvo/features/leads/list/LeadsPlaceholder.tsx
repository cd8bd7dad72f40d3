import { injectViewId } from '@platform/react/injectViewId'
import { useIsFocused } from '@react-navigation/native'
import { PulsingView } from '@vimble/placeholder/PulsingView'
import { StyleSheet, View } from 'react-native'
import { useTheme } from '../../../kit/theme'

const rows = ['first', 'second', 'third', 'fourth', 'fifth', 'sixth']
const bars = ['50%', '80%', '25%'] as const

/** Placeholder for loading leads. Animated only while the tab is visible. */
export function LeadsPlaceholder() {
  const { colors } = useTheme()
  const isFocused = useIsFocused()
  return (
    <PulsingView {...injectViewId('leads-placeholder')} isGlowing={isFocused} to={1} style={styles.list}>
      {rows.map(row => (
        <View key={row} style={styles.row}>
          {bars.map(width => (
            <View key={width} style={[styles.bar, { backgroundColor: colors.placeholderBackground, width }]} />
          ))}
        </View>
      ))}
    </PulsingView>
  )
}

const styles = StyleSheet.create({
  list: { flex: 1, overflow: 'hidden' },
  row: { padding: 16, rowGap: 8 },
  bar: { height: 14, borderRadius: 4 }
})

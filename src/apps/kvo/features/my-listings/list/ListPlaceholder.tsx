import { injectViewId } from '@platform/react/injectViewId'
import { useIsFocused } from '@react-navigation/native'
import { PulsingView } from '@vimble/placeholder/PulsingView'
import { StyleSheet, View } from 'react-native'
import { useTheme } from '../../../kit/theme'

const bars = ['80%', '75%', '60%'] as const

/** Placeholder for a card that is still loading. Only animated while the screen has the focus. */
export function ListPlaceholder() {
  const { colors } = useTheme()
  const isFocused = useIsFocused()
  const barColor = { backgroundColor: colors.placeholderBackground }
  return (
    <PulsingView {...injectViewId('listings-placeholder')} isGlowing={isFocused} to={1} style={styles.card}>
      <View style={[styles.photo, barColor]} />
      <View style={[styles.band, barColor]} />
      {bars.map(width => (
        <View key={width} style={[styles.bar, barColor, { width }]} />
      ))}
      <View style={styles.row}>
        <View style={[styles.bar, barColor, { width: '15%' }]} />
        <View style={[styles.bar, barColor, { width: '30%' }]} />
      </View>
      <View style={styles.row}>
        <View style={[styles.tile, barColor]} />
        <View style={[styles.tile, barColor]} />
      </View>
    </PulsingView>
  )
}

const styles = StyleSheet.create({
  card: { margin: 8, rowGap: 8 },
  photo: { height: 140, borderRadius: 10 },
  band: { height: 44 },
  bar: { height: 14, borderRadius: 4 },
  row: { flexDirection: 'row', columnGap: 8 },
  tile: { width: 108, height: 108, borderRadius: 8 }
})

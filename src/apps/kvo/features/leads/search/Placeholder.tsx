import { injectViewId } from '@platform/react/injectViewId'
import { useIsFocused } from '@react-navigation/native'
import { PulsingView } from '@vimble/placeholder/PulsingView'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { useTheme } from '../../../kit/theme'
import { MatchType } from '../model/leadEnums'

interface PlaceholderProps {
  tabKey: MatchType
  /** Whether the placeholder covers its whole parent. Defaults to true. */
  isFillObjectStyle?: boolean
}

const rows = [0, 1, 2, 3, 4, 5]
const bars = [0.8, 0.52, 0.28]

/** Placeholder for loading suggestions. */
export function Placeholder({ tabKey, isFillObjectStyle = true }: PlaceholderProps) {
  const { colors } = useTheme()
  const { width } = useWindowDimensions()
  const isFocused = useIsFocused()
  const isListing = tabKey === MatchType.Listing
  const barColor = { backgroundColor: colors.placeholderBackground }
  return (
    <View style={[isFillObjectStyle && StyleSheet.absoluteFill, styles.list, { backgroundColor: colors.surface }]}>
      <PulsingView {...injectViewId('lead-search-placeholder')} isGlowing={isFocused} to={1}>
        {rows.map(row => (
          <View key={row} style={[styles.row, { height: isListing ? 141 : 108 }]}>
            {bars.map(part => (
              <View key={part} style={[styles.bar, barColor, { width: part * width }]} />
            ))}
            {isListing && (
              <View style={styles.short}>
                <View style={[styles.bar, barColor, { width: 0.203 * width }]} />
                <View style={[styles.bar, barColor, { width: 0.203 * width }]} />
              </View>
            )}
            <View style={[styles.circle, barColor]} />
          </View>
        ))}
      </PulsingView>
    </View>
  )
}

const styles = StyleSheet.create({
  list: { overflow: 'hidden' },
  row: { paddingHorizontal: 16, paddingTop: 12, rowGap: 6 },
  bar: { height: 22, borderRadius: 11 },
  short: { flexDirection: 'row', columnGap: 8 },
  circle: { position: 'absolute', right: 16, top: 32, width: 40, height: 40, borderRadius: 20 }
})

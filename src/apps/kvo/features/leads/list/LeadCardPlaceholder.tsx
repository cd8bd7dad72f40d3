import { PulsingView } from '@vimble/placeholder/PulsingView'
import { StyleSheet, View } from 'react-native'
import { useTheme } from '../../../kit/theme'

/** Placeholder as high as a lead card on the home screen, so that nothing below moves when the lead has loaded. */
export function LeadCardPlaceholder() {
  const block = { backgroundColor: useTheme().colors.placeholderBackground }
  return (
    <PulsingView isGlowing to={1} style={styles.card}>
      <View style={[styles.line, styles.name, block]} />
      <View style={[styles.line, styles.listing, block]} />
    </PulsingView>
  )
}

const styles = StyleSheet.create({
  card: { height: 96, padding: 16, justifyContent: 'space-evenly' },
  line: { height: 16, borderRadius: 4 },
  name: { width: '45%' },
  listing: { width: '70%' }
})

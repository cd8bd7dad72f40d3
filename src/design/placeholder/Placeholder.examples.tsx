import { StyleSheet, View } from 'react-native'
import { examples } from '../catalogue/Examples'
import * as sharedFeatures from '../packages/shared-features/Placeholder'

export default examples('Placeholder', { sharedFeatures }, ({ Placeholder }) => ({
  'A card that loads': (
    <View style={styles.card}>
      <Placeholder width={72} height={72} borderRadius="small" />
      <View style={styles.lines}>
        <Placeholder height={24} />
        <Placeholder width="70%" height={24} />
      </View>
    </View>
  ),
  'Without animation': <Placeholder animation="none" height={24} />,
  'In another colour': <Placeholder height={24} style={styles.other} />
}))

const styles = StyleSheet.create({
  card: { flexDirection: 'row', gap: 16 },
  lines: { flex: 1, justifyContent: 'space-between' },
  other: { backgroundColor: 'steelblue', opacity: 0.8 }
})

import { StyleSheet, View } from 'react-native'
import { examples } from '../catalogue/Examples'
import * as core from '../packages/core'
import { SkeletonLoader, styles as skeleton } from './SkeletonLoader'

export default examples('Skeleton loader', { core }, () => ({
  'A listing that loads': (
    <View style={styles.card}>
      <SkeletonLoader width={48} height={48} style={styles.picture} />
      <View style={styles.lines}>
        <SkeletonLoader width="100%" height={16} />
        <SkeletonLoader width="45%" height={14} />
      </View>
    </View>
  ),
  'Without animation': <View style={[skeleton.placeholder, styles.still]} />
}))

const styles = StyleSheet.create({
  card: { flexDirection: 'row', gap: 16 },
  picture: { borderRadius: 8 },
  lines: { flex: 1, gap: 8 },
  still: { height: 80 }
})

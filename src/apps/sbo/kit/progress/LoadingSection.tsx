import { StyleSheet, View } from 'react-native'
import { Progress } from './Progress'

/** A loading indicator in the middle of the available space. */
export const LoadingSection = () => (
  <View style={styles.area}>
    <Progress />
  </View>
)

const styles = StyleSheet.create({ area: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 24 } })

import { StyleSheet, View } from 'react-native'
import { Progress } from './Progress'

/** Stands in the middle of what is being loaded. */
export const LoadingSection = () => (
  <View style={styles.area}>
    <Progress />
  </View>
)

const styles = StyleSheet.create({ area: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 24 } })

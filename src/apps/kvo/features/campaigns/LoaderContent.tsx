import { StyleSheet, View } from 'react-native'
import { Loader } from '../../kit/Loader'

/** Shown on a campaign's screen while the campaign loads. */
export const LoaderContent = () => (
  <View aria-busy testID="campaign-loading" style={styles.place}>
    <Loader size="large" />
  </View>
)

const styles = StyleSheet.create({ place: { flex: 1, minHeight: 240, alignItems: 'center', justifyContent: 'center' } })

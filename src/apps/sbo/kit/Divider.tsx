import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Colors } from './styles/Colors'

/** A thin line that works in rows and in columns. */
export const Divider = ({ style }: { style?: StyleProp<ViewStyle> }) => <View style={[styles.line, style]} />

const styles = StyleSheet.create({
  line: { flex: 1, minHeight: 1, maxHeight: 1, marginVertical: 8, backgroundColor: Colors.divider }
})

import { StyleSheet, View } from 'react-native'
import { Colors } from '../styles/Colors'

/** Marks an icon button that has something new. */
export const RedDot = () => <View style={styles.dot} />

const styles = StyleSheet.create({
  dot: {
    position: 'absolute',
    top: 12,
    left: 28,
    width: 8,
    height: 8,
    borderRadius: 4,
    backgroundColor: Colors.redDot,
    pointerEvents: 'none'
  }
})

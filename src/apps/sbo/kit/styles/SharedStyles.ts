import { StyleSheet } from 'react-native'
import { Colors } from './Colors'

export const SharedStyles = StyleSheet.create({
  divider: { height: 1, backgroundColor: Colors.divider },
  verticalDivider: { width: 1, backgroundColor: Colors.divider },
  icon: { width: 28, height: 28, margin: 10, tintColor: Colors.text }
})

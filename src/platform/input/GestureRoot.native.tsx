import type { PropsWithChildren } from 'react'
import { StyleSheet } from 'react-native'
import { GestureHandlerRootView } from 'react-native-gesture-handler'

/** Drags and swipes are only recognized inside this view. */
export const GestureRoot = ({ children }: PropsWithChildren) => (
  <GestureHandlerRootView style={styles.root}>{children}</GestureHandlerRootView>
)

const styles = StyleSheet.create({ root: { flex: 1 } })

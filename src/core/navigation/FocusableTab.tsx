import { useIsFocused } from '@react-navigation/native'
import { webProps } from '@vimble/foundation/webProps'
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

/** Wraps the screens of tabs, so that hidden ones can't get the keyboard focus. */
export const FocusableTab = ({ children }: { children: ReactNode }) => (
  <View {...webProps({ inert: !useIsFocused() })} style={styles.screen}>
    {children}
  </View>
)

const styles = StyleSheet.create({ screen: { flex: 1 } })

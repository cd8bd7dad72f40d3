import { useIsFocused } from '@react-navigation/native'
import { inBrowser } from '@vimble/foundation/inBrowser'
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

/** Around the screens of tabs: keys do not reach one while it is not shown. */
export const Reachable = ({ children }: { children: ReactNode }) => (
  <View {...inBrowser({ inert: !useIsFocused() })} style={styles.screen}>
    {children}
  </View>
)

const styles = StyleSheet.create({ screen: { flex: 1 } })

import { webProps } from '@vimble/foundation/webProps'
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

/** Blocks a form while it is being sent. */
export const BlockableForm = ({ isBlocked, children }: { isBlocked: boolean; children: ReactNode }) => (
  <View {...webProps({ inert: isBlocked })} pointerEvents={isBlocked ? 'none' : 'auto'} style={styles.whole}>
    {children}
  </View>
)

const styles = StyleSheet.create({ whole: { flex: 1 } })

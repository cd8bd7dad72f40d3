import { inBrowser } from '@vimble/foundation/inBrowser'
import { MessageRoom } from '@vimble/front/MessageRoom'
import { Divider } from '@vimble/packages/kelvaro'
import type { ReactNode } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { type FooterAction, VLApplicationFooter } from './VLApplicationFooter'

/** The body of a screen, which scrolls, and its buttons. */
export const VLWrapper = ({ children, actions }: { children: ReactNode; actions: readonly FooterAction[] }) => (
  <View style={styles.page}>
    {/* There may be nothing in it that keys could reach. */}
    <ScrollView {...inBrowser({ tabIndex: 0 })} style={styles.page}>
      {children}
      <MessageRoom />
    </ScrollView>
    {actions.length > 0 && (
      <>
        <Divider />
        <VLApplicationFooter actions={actions} />
      </>
    )}
  </View>
)

const styles = StyleSheet.create({ page: { flex: 1 } })

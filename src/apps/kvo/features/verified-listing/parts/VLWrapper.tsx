import { webProps } from '@vimble/foundation/webProps'
import { SnackbarSpacer } from '@vimble/front/SnackbarSpacer'
import { Divider } from '@vimble/packages/kelvaro'
import type { ReactNode } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { type FooterAction, VLApplicationFooter } from './VLApplicationFooter'

/** The scrollable content of a screen, with its buttons below. */
export const VLWrapper = ({ children, actions }: { children: ReactNode; actions: readonly FooterAction[] }) => (
  <View style={styles.page}>
    {/* Focusable, because the content may have nothing else that the keyboard can reach. */}
    <ScrollView {...webProps({ tabIndex: 0 })} style={styles.page}>
      {children}
      <SnackbarSpacer />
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

import { ModalWindow } from '@vimble/modal/ModalWindow'
import { Spinner } from '@vimble/packages/kelvaro'
import { Modal } from '@vimble/packages/kelvaro/Modal'
import type { SpinnerColor } from '@vimble/spinner/createSpinner'
import { type ModalProps, StyleSheet, View } from 'react-native'

interface SpinningLoaderProps extends Omit<ModalProps, 'visible'> {
  isVisible: boolean
  spinnerColor?: SpinnerColor
}

/** Covers the app with a spinner. */
export const SpinningLoader = ({ isVisible, spinnerColor = 'light', ...rest }: SpinningLoaderProps) => (
  <ModalWindow animationType="fade" {...rest} visible={isVisible} skipsCloseGuard>
    <View style={styles.backdrop}>
      <Modal accessible={false} backgroundColor={undefined} elevation={undefined}>
        <Modal.Body>
          <Spinner color={spinnerColor} />
        </Modal.Body>
      </Modal>
    </View>
  </ModalWindow>
)

const styles = StyleSheet.create({
  backdrop: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: 'rgba(0, 0, 0, 0.6)' }
})

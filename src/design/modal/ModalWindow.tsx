import { Modal, type ModalProps } from 'react-native'
import { useBackHandler } from '../foundation/useBackHandler'
import { useCloseGuard } from '../front/closeGuard'
import { useOpenModal } from '../front/windows'

interface ModalWindowProps extends ModalProps {
  /** For content that has already faded out when the window closes, or that disappears by itself, such as a spinner. */
  isQuiet?: boolean
}

/** A window above the app. `onRequestClose` is called on Escape and on the back button of the phone or browser. */
export function ModalWindow({ visible = true, onRequestClose, isQuiet = false, ...rest }: ModalWindowProps) {
  useCloseGuard(visible && !isQuiet)
  const leave = () => onRequestClose?.(undefined as never)
  useOpenModal(leave, visible)
  // `Modal` itself handles everything but the browser's back button.
  useBackHandler(() => {
    leave()
    return true
  }, visible)
  return (
    <Modal
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      visible={visible}
      onRequestClose={onRequestClose}
      {...rest}
    />
  )
}

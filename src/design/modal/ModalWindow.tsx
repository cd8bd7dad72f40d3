import { Modal, type ModalProps } from 'react-native'
import { useBackHandler } from '../foundation/useBackHandler'
import { useClosing } from '../front/closing'
import { useWindow } from '../front/windows'

interface ModalWindowProps extends ModalProps {
  /** What is in it has faded when it closes, or goes by itself. */
  isQuiet?: boolean
}

/** A window above the app. `onRequestClose` hears Escape and the back buttons of the phone and the browser. */
export function ModalWindow({ visible = true, onRequestClose, isQuiet = false, ...rest }: ModalWindowProps) {
  useClosing(visible && !isQuiet)
  const leave = () => onRequestClose?.(undefined as never)
  useWindow(leave, visible)
  // The window itself hears all but the browser's button.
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

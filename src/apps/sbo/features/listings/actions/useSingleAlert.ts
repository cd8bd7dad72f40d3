import { useRef } from 'react'
import type { AlertButton } from 'react-native'
import { showAlert } from '../../../base/dialogs/showAlert'

/** Returns a function that opens a dialog, unless the previous one is still open. */
export function useSingleAlert() {
  const isOpen = useRef(false)
  return (title: string, message: string, buttons: readonly AlertButton[]) => {
    if (isOpen.current) return
    isOpen.current = true
    const closingButtons = buttons.map(button => ({
      ...button,
      onPress: () => {
        isOpen.current = false
        button.onPress?.()
      }
    }))
    showAlert(title, message, closingButtons, { cancelable: false })
  }
}

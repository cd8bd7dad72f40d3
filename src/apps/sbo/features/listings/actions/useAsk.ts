import { useRef } from 'react'
import type { AlertButton } from 'react-native'
import { showAlert } from '../../../base/dialogs/showAlert'

/** Returns a function that opens a dialog, but only one at a time, however often the agent presses. */
export function useAsk() {
  const isAsking = useRef(false)
  return (title: string, message: string, buttons: readonly AlertButton[]) => {
    if (isAsking.current) return
    isAsking.current = true
    const closing = buttons.map(button => ({
      ...button,
      onPress: () => {
        isAsking.current = false
        button.onPress?.()
      }
    }))
    showAlert(title, message, closing, { cancelable: false })
  }
}

import { useRef } from 'react'
import type { AlertButton } from 'react-native'
import { showAlert } from '../../../base/dialogs/showAlert'

/** Asks once, however often the agent presses meanwhile. */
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

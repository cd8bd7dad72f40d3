import { useEffect, useState } from 'react'
import { KeyboardController, KeyboardEvents } from 'react-native-keyboard-controller'

const currentHeight = () => (KeyboardController.isVisible() ? KeyboardController.state().height : 0)

/** Returns the height that the keyboard covers, or is about to cover, so that views above it can move along. */
export function useKeyboardHeight() {
  const [height, setHeight] = useState(currentHeight)
  useEffect(() => {
    const hide = () => setHeight(0)
    const subscriptions = [
      KeyboardEvents.addListener('keyboardWillShow', keyboard => setHeight(keyboard.height)),
      KeyboardEvents.addListener('keyboardWillHide', hide),
      // A component that mounts while the keyboard is closing has missed `keyboardWillHide`.
      KeyboardEvents.addListener('keyboardDidHide', hide)
    ]
    return () => {
      for (const subscription of subscriptions) subscription.remove()
    }
  }, [])
  return height
}

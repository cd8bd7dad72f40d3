import { useEffect, useState } from 'react'
import { KeyboardController, KeyboardEvents } from 'react-native-keyboard-controller'

const currentHeight = () => (KeyboardController.isVisible() ? KeyboardController.state().height : 0)

/** How much of the screen the keyboard covers, or is about to cover: what stands on it moves along with it. */
export function useKeyboardHeight() {
  const [height, setHeight] = useState(currentHeight)
  useEffect(() => {
    const hide = () => setHeight(0)
    const subscriptions = [
      KeyboardEvents.addListener('keyboardWillShow', keyboard => setHeight(keyboard.height)),
      KeyboardEvents.addListener('keyboardWillHide', hide),
      // For what is drawn first while the keyboard goes.
      KeyboardEvents.addListener('keyboardDidHide', hide)
    ]
    return () => {
      for (const subscription of subscriptions) subscription.remove()
    }
  }, [])
  return height
}

import { useKeyboardState } from 'react-native-keyboard-controller'

/** How much of the screen the keyboard covers. */
export const useKeyboardHeight = () => useKeyboardState(({ isVisible, height }) => (isVisible ? height : 0))

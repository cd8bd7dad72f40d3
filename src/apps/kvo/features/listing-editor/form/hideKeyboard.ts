import { Keyboard, Platform } from 'react-native'

/** A sheet or a screen opens at once. On Android the keyboard would take it along if it went at the same time. */
export function hideKeyboard(): void {
  if (Platform.OS === 'android') setTimeout(Keyboard.dismiss, 100)
  else Keyboard.dismiss()
}

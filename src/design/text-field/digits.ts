import { Platform, type TextInputProps } from 'react-native'

/** The keyboard of these inputs has digits alone, but the keys of a computer and a paste bring anything. */
export const takesDigits = ({ inputMode, keyboardType }: TextInputProps) =>
  inputMode ? inputMode === 'numeric' : keyboardType === 'number-pad'

export const digitsOf = (text: string) => text.replace(/\D/g, '')

function enterDigits(event: InputEvent) {
  const entered = event.data ?? ''
  const digits = digitsOf(entered)
  if (digits === entered) return
  event.preventDefault()
  // The one way to type for the user that respects the caret, the length limit and undoing.
  if (digits) document.execCommand('insertText', false, digits)
}

/** A browser's input drops other characters before it shows them, so "9123 4567" fits into eight places. */
export function watchDigits(input: unknown, watch: boolean) {
  if (Platform.OS !== 'web') return
  const element = input as HTMLInputElement
  if (watch) element.addEventListener('beforeinput', enterDigits)
  else element.removeEventListener('beforeinput', enterDigits)
}

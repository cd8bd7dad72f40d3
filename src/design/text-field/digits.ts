import { Platform, type TextInputProps } from 'react-native'

/** Returns whether an input is for digits only. Computer keyboards and pasting can still enter anything. */
export const takesDigits = ({ inputMode, keyboardType }: TextInputProps) =>
  inputMode ? inputMode === 'numeric' : keyboardType === 'number-pad'

export const digitsOf = (text: string) => text.replace(/\D/g, '')

/** Cuts excess characters at the place where they were entered, like a native input does. */
export function fitText(text: string, previous: string, maxLength: number): string {
  const excess = text.length - maxLength
  if (excess <= 0) return text
  let unchangedCount = 0
  while (unchangedCount < previous.length && text.at(-1 - unchangedCount) === previous.at(-1 - unchangedCount))
    unchangedCount += 1
  const end = text.length - unchangedCount
  return text.slice(0, Math.max(0, end - excess)) + text.slice(end)
}

/**
 * Returns only the digits of a text, at most `maxLength`. On phones, the input's own limit would also count the spaces
 * of a pasted number, and cut off its last digits.
 */
export const fitDigits = (text: string, shown = '', maxLength = Number.POSITIVE_INFINITY): string =>
  fitText(digitsOf(text), digitsOf(shown), maxLength)

function enterDigits(event: InputEvent) {
  const entered = event.data ?? ''
  const digits = digitsOf(entered)
  // Text from an input method that is still composing can't be cancelled. It is filtered in `onChangeText`.
  if (digits === entered || !event.cancelable) return
  event.preventDefault()
  // Only `execCommand` respects the caret, the length limit and undo.
  if (digits) document.execCommand('insertText', false, digits)
}

/**
 * Makes a browser's input drop everything but digits before it shows them, so that "9123 4567" fits into eight
 * characters.
 */
export function watchDigits(input: unknown, watch: boolean) {
  if (Platform.OS !== 'web') return
  const element = input as HTMLInputElement
  if (watch) element.addEventListener('beforeinput', enterDigits)
  else element.removeEventListener('beforeinput', enterDigits)
}

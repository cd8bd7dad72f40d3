import { Platform, type TextInputProps } from 'react-native'

/** The keyboard of these inputs has digits alone, but the keys of a computer and a paste bring anything. */
export const takesDigits = ({ inputMode, keyboardType }: TextInputProps) =>
  inputMode ? inputMode === 'numeric' : keyboardType === 'number-pad'

export const digitsOf = (text: string) => text.replace(/\D/g, '')

/** What does not fit is left out where it was entered, as an input does it. */
export function fitText(text: string, before: string, maxLength: number): string {
  const excess = text.length - maxLength
  if (excess <= 0) return text
  let kept = 0
  while (kept < before.length && text.at(-1 - kept) === before.at(-1 - kept)) kept += 1
  const end = text.length - kept
  return text.slice(0, Math.max(0, end - excess)) + text.slice(end)
}

/** A phone's input would count the blanks of a pasted number, and cut its last digits. */
export const fitDigits = (text: string, shown = '', maxLength = Number.POSITIVE_INFINITY): string =>
  fitText(digitsOf(text), digitsOf(shown), maxLength)

function enterDigits(event: InputEvent) {
  const entered = event.data ?? ''
  const digits = digitsOf(entered)
  // What an input method is still composing cannot be stopped; it is filtered when the text is reported.
  if (digits === entered || !event.cancelable) return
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

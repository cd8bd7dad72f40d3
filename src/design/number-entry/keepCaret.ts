import { Platform } from 'react-native'
import type { Deletion } from './enterNumber'

export interface Change {
  target: unknown
  nativeEvent: { text: string; inputType?: string }
}

/**
 * Returns whether a change deletes text before or after the caret. Phones report which key was pressed, and browsers
 * report what was deleted.
 */
export function deletionOf(change?: Change, key?: string): Deletion | undefined {
  const type = change?.nativeEvent.inputType
  if (type === 'deleteContentForward') return 'after'
  return type === 'deleteContentBackward' || (!type && key === 'Backspace') ? 'before' : undefined
}

const countDigits = (text: string) => text.replace(/[^\d.]/g, '').length

/** Keeps the caret where the agent types. Browsers move it to the end when the separators change. */
export function keepCaret(change: Change | undefined) {
  if (Platform.OS !== 'web' || !change) return
  const input = change.target as HTMLInputElement
  const caret = input.selectionStart ?? input.value.length
  const before = countDigits(input.value.slice(0, caret))
  const after = countDigits(input.value.slice(caret))
  queueMicrotask(() => {
    const { value } = input
    const digitsAfter = deletionOf(change) === 'after' ? countDigits(value) - before : after
    let place = value.length
    while (place > 0 && countDigits(value.slice(place)) < digitsAfter) place -= 1
    input.setSelectionRange(place, place)
  })
}

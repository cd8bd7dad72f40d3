import { Platform } from 'react-native'
import type { Deletion } from './enterNumber'

export interface Change {
  target: unknown
  nativeEvent: { text: string; inputType?: string }
}

/** Phones name the key that was pressed, browsers what it does. */
export function deletionOf(change?: Change, key?: string): Deletion | undefined {
  const type = change?.nativeEvent.inputType
  if (type === 'deleteContentForward') return 'after'
  return type === 'deleteContentBackward' || (!type && key === 'Backspace') ? 'before' : undefined
}

const countDigits = (text: string) => text.replace(/[^\d.]/g, '').length

/** A browser moves the caret to the end of a text that was grouped anew. It belongs where the agent types. */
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

import type { TextInput } from 'react-native'

/** Focuses a field and selects its text, so that typing replaces it. */
export function selectAll(input: TextInput | null, text: string) {
  input?.focus()
  input?.setSelection(0, text.length)
}

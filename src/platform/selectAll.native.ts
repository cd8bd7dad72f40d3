import type { TextInput } from 'react-native'

/** Goes into a field so that what is typed next takes the place of its text. */
export function selectAll(input: TextInput | null, text: string) {
  input?.focus()
  input?.setSelection(0, text.length)
}

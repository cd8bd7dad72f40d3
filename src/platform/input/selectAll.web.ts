import type { TextInput } from 'react-native'

export function selectAll(input: TextInput | null, _text: string) {
  const field = input as HTMLInputElement | null
  field?.focus()
  field?.select()
}

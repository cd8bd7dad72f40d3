import type { RefObject } from 'react'
import type { TextInput } from 'react-native'

/** What a field's root tells its parts. */
export interface FieldContext {
  input: RefObject<TextInput | null>
  focused: boolean
  setFocused: (focused: boolean) => void
  multiline?: boolean
  setMultiline?: (multiline?: boolean) => void
  disabled?: boolean
  error?: boolean
  maxLength?: number
  currentLength?: number
  /** The list of a field that offers one is open. */
  expanded?: boolean
  /** The elements that tell assistive technology what the field is, what it holds and what it asks for. */
  titleID?: string
  /** The title in words, on phones: not all of them follow `titleID`. */
  title?: string
  setTitle?: (title?: string) => void
  valueID?: string
  helpID?: string
}

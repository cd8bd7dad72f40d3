import type { RefObject } from 'react'
import type { TextInput } from 'react-native'

/** State that a field shares with its parts. */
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
  /** Whether the list of a select field is open. */
  expanded?: boolean
  /** `titleID`, `valueID` and `helpID` tell assistive technology which elements hold the title, value and help text. */
  titleID?: string
  /** Text of the title on phones, because not all of them support `titleID`. */
  title?: string
  setTitle?: (title?: string) => void
  valueID?: string
  helpID?: string
}

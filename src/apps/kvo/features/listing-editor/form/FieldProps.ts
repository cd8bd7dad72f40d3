import type { ReactNode, Ref } from 'react'
import type { StyleProp, TextStyle, ViewStyle } from 'react-native'
import type { Attributes } from '../model/FieldRecord'
import type { Option } from '../rules/options/ReferenceData'
import type { FieldRule } from '../rules/RuleSet'

/** Layout that a group sets for its members. */
export interface GroupOverrides {
  showTitle?: boolean
  withBottomMargin?: boolean
  inputStyle?: StyleProp<TextStyle>
  inputContainerStyle?: StyleProp<ViewStyle>
}

export interface FieldFocus {
  /** Focuses the input, or opens the sheet or screen in which the value is edited. */
  focus(): void
}

/** Props of all field components. Each component uses only those that it needs. */
export interface FieldProps extends GroupOverrides {
  id: string
  /** ID of the text that shows the error. */
  errorFieldID: string
  field: FieldRule
  data?: Option[]
  attributes: Attributes
  value: unknown
  /** Empty if there is no error. */
  error: string
  isEditable: boolean
  isVisible: boolean
  infoText?: string
  /** The only way to change the listing. Numbers are passed as plain strings, such as "1500.5". */
  onValueChange: (value: unknown) => void
  /** Called by fields that are edited on a separate screen. */
  onStartEditing?: () => void
  onBlur?: () => void
  /** Called when the agent presses the keyboard's key for the next field. */
  onSubmitEditing?: () => void
  /** The rendered members of a group. */
  children?: ReactNode
  /** Without a handle, focusing the field dismisses the keyboard. */
  ref?: Ref<FieldFocus>
}

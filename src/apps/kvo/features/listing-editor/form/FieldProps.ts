import type { ReactNode, Ref } from 'react'
import type { StyleProp, TextStyle, ViewStyle } from 'react-native'
import type { Attributes } from '../model/FieldRecord'
import type { Option } from '../rules/options/ReferenceData'
import type { FieldRule } from '../rules/RuleSet'

/** Layout options that a group sets for the fields in it. */
export interface GroupOverrides {
  showTitle?: boolean
  withBottomMargin?: boolean
  inputStyle?: StyleProp<TextStyle>
  inputContainerStyle?: StyleProp<ViewStyle>
}

export interface FieldFocus {
  /** Focuses the input, or opens the bottom sheet or screen on which the value is edited. */
  focus(): void
}

/** Props of all field components. Each component uses only those that it needs. */
export interface FieldProps extends GroupOverrides {
  id: string
  /** ID of the error message, from which its `testID` is made. */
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
  /**
   * Writes a new value into the listing. Fields mustn't change the listing in any other way. Numbers are passed as
   * plain strings, such as "1500.5".
   */
  onValueChange: (value: unknown) => void
  /** Called when the input gets the focus on the separate screen where longer texts are edited. */
  onStartEditing?: () => void
  onBlur?: () => void
  /** Called when the agent presses the keyboard's return key, which moves the focus to the next field. */
  onSubmitEditing?: () => void
  /** The rendered fields of a group. */
  children?: ReactNode
  /** Handle for focusing the field. Without it, moving the focus to this field only dismisses the keyboard. */
  ref?: Ref<FieldFocus>
}

import type { ReactNode, Ref } from 'react'
import type { StyleProp, TextStyle, ViewStyle } from 'react-native'
import type { Attributes } from '../model/FieldRecord'
import type { Option } from '../rules/options/ReferenceData'
import type { FieldRule } from '../rules/RuleSet'

/** What a group decides for its members. */
export interface GroupOverrides {
  showTitle?: boolean
  withBottomMargin?: boolean
  inputStyle?: StyleProp<TextStyle>
  inputContainerStyle?: StyleProp<ViewStyle>
}

export interface FieldFocus {
  /** Takes the keyboard, or opens what the field is edited in. */
  focus(): void
}

/** What every component of a field gets, and uses as far as it needs it. */
export interface FieldProps extends GroupOverrides {
  id: string
  /** Of the line that shows the error. */
  errorFieldID: string
  field: FieldRule
  data?: Option[]
  attributes: Attributes
  value: unknown
  /** Empty when there is none. */
  error: string
  isEditable: boolean
  isVisible: boolean
  infoText?: string
  /** The only way to change the listing. Numbers are reported as plain texts, such as "1500.5". */
  onValueChange: (value: unknown) => void
  /** For editors that open a screen of their own. */
  onStartEditing?: () => void
  onBlur?: () => void
  /** For the keyboard’s key that goes on to the next field. */
  onSubmitEditing?: () => void
  /** The drawn members of a group. */
  children?: ReactNode
  /** The keyboard goes when the focus comes to a component that does not use it. */
  ref?: Ref<FieldFocus>
}

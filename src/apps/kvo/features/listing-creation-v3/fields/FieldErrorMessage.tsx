import type { StyleProp, TextStyle } from 'react-native'
import type { TextId } from '../../../base/texts/Texts'
import type { FieldRules, ValidationResponse } from '../rules/validation'
import type { FieldPath } from '../store/paths'

export interface FieldErrorMessageProps {
  validationError: ValidationResponse
  validationRules: FieldRules
  field: FieldPath
  fieldCurrentState: unknown
  fieldLabel?: string
  /** Shows this whatever the rules say. */
  customErrorMessageId?: TextId
  updateFieldErrorState?: (isShown: boolean) => void
  dataAutomationId: string
  errorFormater?: boolean
  isFocused?: boolean
  helperText?: string
  style?: StyleProp<TextStyle>
}

/** What is wrong with a field, or what helps to fill it in. */
export const FieldErrorMessage = (_: FieldErrorMessageProps) => null

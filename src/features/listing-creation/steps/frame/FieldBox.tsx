import { useVimble } from '@vimble/packages/listing-creation'
import type { ReactNode } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { ValidationFieldWrapper } from '../../fields/scroll-to-error/ValidationFieldWrapper'
import { FieldError } from './FieldError'
import type { FieldCheck } from './FieldProps'
import { useValidationError } from './useValidationError'

interface FieldBoxProps {
  check?: FieldCheck
  /** Shown below the field if it has an error. */
  errorText?: string
  errorTestID?: string
  testID?: string
  style?: StyleProp<ViewStyle>
  children: ReactNode
}

/** A field with its error message. If the field has an error, the step can scroll to it. */
export function FieldBox({ check, errorText, errorTestID, testID, style, children }: FieldBoxProps) {
  const box = { testID, style: [{ gap: useVimble().spacing('x3') }, style] }
  const hasError = useValidationError(check?.validationResultAtom) !== undefined
  if (!check) return <View {...box}>{children}</View>
  return (
    <ValidationFieldWrapper fieldName={check.scrollKey} hasError={hasError} {...box}>
      {children}
      {hasError && <FieldError testID={errorTestID}>{errorText}</FieldError>}
    </ValidationFieldWrapper>
  )
}

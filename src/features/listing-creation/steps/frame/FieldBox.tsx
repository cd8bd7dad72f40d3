import { useVimble } from '@vimble/packages/listing-creation'
import type { ReactNode } from 'react'
import { View } from 'react-native'
import { ValidationFieldWrapper } from '../../fields/scroll-to-error/ValidationFieldWrapper'
import { FieldError } from './FieldError'
import type { FieldCheck } from './FieldProps'
import { useFailure } from './useFailure'

interface FieldBoxProps {
  check?: FieldCheck
  /** Stands below the field while it is in error. */
  errorText?: string
  errorTestID?: string
  children: ReactNode
}

/** The column of one field, to which its step can scroll. */
export function FieldBox({ check, errorText, errorTestID, children }: FieldBoxProps) {
  const style = { gap: useVimble().spacing('x3') }
  const hasError = useFailure(check) !== undefined
  if (!check) return <View style={style}>{children}</View>
  return (
    <ValidationFieldWrapper fieldName={check.scrollKey} hasError={hasError} style={style}>
      {children}
      {hasError && <FieldError testID={errorTestID}>{errorText}</FieldError>}
    </ValidationFieldWrapper>
  )
}

import { Platform } from 'react-native'
import type { FieldProps } from '../../tables/FieldConfig'
import { useField } from '../useField'
import { useOnFocus } from '../useOnFocus'
import { sanitiseInput } from './sanitiseInput'
import { type InputProps, TextEntry } from './TextEntry'
import { useApiValidation } from './useApiValidation'
import { useTypedNumber } from './useTypedNumber'

const numbers = { integer: 'numeric', numeric: 'decimal', number: 'decimal' } as const

/** Single-line input for text or numbers. */
export function Input({ data, ...input }: FieldProps & InputProps) {
  const field = useField<number | string>(data)
  const { value, change, rules, validationError } = field
  const apiError = useApiValidation(field)
  const [typed, enter] = useTypedNumber(value as number | null, change)
  const inputMode = numbers[rules.type as keyof typeof numbers]
  const shown = inputMode ? typed : String(value ?? '')
  // In many regions, the iPhone's decimal keypad has a comma instead of a point.
  const withPoint = (text: string) =>
    inputMode === 'decimal' && Platform.OS === 'ios' && text === `${shown},` ? `${shown}.` : text
  return (
    <TextEntry
      {...input}
      field={field}
      focus={useOnFocus()}
      error={validationError.hasError ? validationError : apiError}
      {...(inputMode && { inputMode, isFiltered: true })}
      value={shown}
      onChangeText={text => (inputMode ? enter : change)(sanitiseInput(withPoint(text), rules.type as 'text'))}
    />
  )
}

import { useNumberEntry } from '@vimble/number-entry/useNumberEntry'
import { fitText } from '@vimble/text-field/digits'
import type { ComponentProps } from 'react'
import { TextField } from '../../../kit/form/TextField'
import { TextInput } from '../../../kit/form/TextInput'

interface NumberEntry {
  /** Only digits, and possibly a decimal point. */
  value: string
  onChange: (digits: string) => void
  /** Maximum number of digits. */
  maxLength: number
  hasFraction?: boolean
}

const useEntry = ({ value, onChange, maxLength, hasFraction }: NumberEntry) =>
  useNumberEntry({
    ...{ typed: value, onEnter: onChange, hasFraction },
    clamp: digits => fitText(digits, value, maxLength)
  })

type Rest<Field> = Omit<Field, keyof NumberEntry | 'onChangeText' | 'onKeyPress' | 'onBlur' | 'inputMode'>

/** Form field for a number. Adds thousands separators as the agent types. */
export function NumberField({
  value,
  onChange,
  maxLength,
  hasFraction,
  ...rest
}: NumberEntry & Rest<ComponentProps<typeof TextField>>) {
  return <TextField {...rest} {...useEntry({ value, onChange, maxLength, hasFraction })} isFiltered />
}

/** Like `NumberField`, but without a label and an error message. */
export function NumberInput({
  value,
  onChange,
  maxLength,
  hasFraction,
  ...rest
}: NumberEntry & Rest<ComponentProps<typeof TextInput>>) {
  return <TextInput {...rest} {...useEntry({ value, onChange, maxLength, hasFraction })} />
}

import { useNumberEntry } from '@vimble/number-entry/useNumberEntry'
import { fitText } from '@vimble/text-field/digits'
import type { ComponentProps } from 'react'
import { TextField } from '../../../kit/form/TextField'
import { TextInput } from '../../../kit/form/TextInput'

interface NumberEntry {
  /** The digits alone, and a point. */
  value: string
  onChange: (digits: string) => void
  /** Of the digits. */
  maxLength: number
  hasFraction?: boolean
}

const useEntry = ({ value, onChange, maxLength, hasFraction }: NumberEntry) =>
  useNumberEntry({
    ...{ typed: value, onEnter: onChange, hasFraction },
    clamp: digits => fitText(digits, value, maxLength)
  })

type Rest<Field> = Omit<Field, keyof NumberEntry | 'onChangeText' | 'onKeyPress' | 'onBlur' | 'inputMode'>

/** A field of a form for a number, which is grouped while it is typed. */
export function NumberField({
  value,
  onChange,
  maxLength,
  hasFraction,
  ...rest
}: NumberEntry & Rest<ComponentProps<typeof TextField>>) {
  return <TextField {...rest} {...useEntry({ value, onChange, maxLength, hasFraction })} isFiltered />
}

/** The same without a label and a message of its own. */
export function NumberInput({
  value,
  onChange,
  maxLength,
  hasFraction,
  ...rest
}: NumberEntry & Rest<ComponentProps<typeof TextInput>>) {
  return <TextInput {...rest} {...useEntry({ value, onChange, maxLength, hasFraction })} />
}

import { useState } from 'react'
import { Platform, type TextInputProps } from 'react-native'
import { digitsOf, fitDigits, watchDigits } from './digits'
import { roomFor } from './roomFor'

type Field = Pick<TextInputProps, 'value' | 'defaultValue' | 'maxLength' | 'onChangeText' | 'onFocus'>

/**
 * The properties of an input that takes digits only, typed or pasted, as many as `maxLength` says: signs that stand
 * between the digits of `value` do not count. Without a `value` the input keeps what is typed.
 */
export function useDigits(field: Field, isOn = true): Field {
  const { value, defaultValue = '', maxLength, onChangeText } = field
  const [typed, setTyped] = useState(defaultValue)
  const onFocus: Field['onFocus'] = event => {
    watchDigits(event.target, isOn)
    field.onFocus?.(event)
  }
  const shown = value ?? typed
  if (!isOn) return { ...field, maxLength: roomFor(maxLength, shown), onFocus }

  const signs = shown.length - digitsOf(shown).length
  return {
    value: shown,
    // A phone's input would cut a pasted number before its signs are taken out.
    maxLength: Platform.OS === 'web' && maxLength !== undefined ? maxLength + signs : undefined,
    onChangeText(text) {
      const digits = fitDigits(text, shown, maxLength)
      // With a value from outside, drawing once more before that has changed would move the caret to the end.
      if (value === undefined) setTyped(digits)
      onChangeText?.(digits)
    },
    onFocus
  }
}

import { useState } from 'react'
import { Platform, type TextInputProps } from 'react-native'
import { digitsOf, fitDigits, watchDigits } from './digits'
import { maxLengthFor } from './maxLengthFor'

type Field = Pick<TextInputProps, 'value' | 'defaultValue' | 'maxLength' | 'onChangeText' | 'onFocus'>

/**
 * Returns the props of an input that only takes digits, typed or pasted, up to `maxLength`. Separators in `value` don't
 * count. Without a `value`, the input keeps its own state.
 */
export function useDigits(field: Field, isDigitsOnly = true): Field {
  const { value, defaultValue = '', maxLength, onChangeText } = field
  const [typed, setTyped] = useState(defaultValue)
  const onFocus: Field['onFocus'] = event => {
    watchDigits(event.target, isDigitsOnly)
    field.onFocus?.(event)
  }
  const shown = value ?? typed
  if (!isDigitsOnly) return { ...field, maxLength: maxLengthFor(maxLength, shown), onFocus }

  const separatorCount = shown.length - digitsOf(shown).length
  return {
    value: shown,
    // Only in browsers: a phone's input would cut a pasted number before its separators are removed.
    maxLength: Platform.OS === 'web' && maxLength !== undefined ? maxLength + separatorCount : undefined,
    onChangeText(text) {
      const digits = fitDigits(text, shown, maxLength)
      // If the screen controls the `value`, don't render before the new value arrives, because that would move the
      // caret to the end.
      if (value === undefined) setTyped(digits)
      onChangeText?.(digits)
    },
    onFocus
  }
}

import { useRef } from 'react'
import { Platform, type TextInputProps } from 'react-native'
import { enterNumber, groupDigits, indexOfChange, isOnlyDecimalPoint, type NumberRules } from './enterNumber'
import { type Change, deletionOf, keepCaret } from './keepCaret'

interface NumberEntry extends NumberRules {
  /** The number without separators. */
  typed: string
  onEnter: (digits: string) => unknown
  /** Limits the number to its valid range. */
  clamp?: (digits: string) => string
}

type EntryProps = Required<Pick<TextInputProps, 'inputMode' | 'value' | 'onKeyPress' | 'onChangeText'>> & {
  onChange: (event: object) => void
  onBlur: () => void
}

const identity = (digits: string) => digits

/** Returns the props of a number input that adds separators while the agent types. */
export function useNumberEntry({ typed, onEnter, maxLength, hasFraction, clamp = identity }: NumberEntry): EntryProps {
  const change = useRef<Change>(undefined)
  const key = useRef<string>(undefined)
  const decimalPointIndex = useRef<number>(undefined)

  function changeText(input: string) {
    keepCaret(change.current)
    const formatted = groupDigits(typed)
    // In many regions, an iPhone's number keys have a comma, but no point.
    const text = hasFraction && Platform.OS === 'ios' && input === `${formatted},` ? `${formatted}.` : input
    const place = indexOfChange(text, formatted)
    // In fields for whole numbers, ignore digits after a decimal point. Otherwise, typing "1200.50" would enter 120050.
    const isFraction = text.length > formatted.length && place === decimalPointIndex.current
    if (!isFraction) decimalPointIndex.current = !hasFraction && isOnlyDecimalPoint(text, formatted) ? place : undefined
    if (decimalPointIndex.current !== undefined) return
    const deletion = deletionOf(change.current, key.current)
    key.current = undefined
    const entered = clamp(enterNumber(text, typed, { maxLength, hasFraction }, deletion))
    if (entered !== typed) onEnter(entered)
  }

  return {
    inputMode: hasFraction ? 'decimal' : 'numeric',
    value: groupDigits(typed),
    onKeyPress: ({ nativeEvent }) => {
      key.current = nativeEvent.key
    },
    onChange: event => {
      change.current = event as Change
    },
    onChangeText: changeText,
    onBlur: () => {
      decimalPointIndex.current = undefined
    }
  }
}

import { useRef } from 'react'
import { Platform, type TextInputProps } from 'react-native'
import { enterNumber, groupDigits, isPointAlone, type NumberRules, placeOfChange } from './enterNumber'
import { type Change, deletionOf, keepCaret } from './keepCaret'

interface NumberEntry extends NumberRules {
  /** The digits alone, and a point. */
  typed: string
  onEnter: (digits: string) => unknown
  /** Brings digits that go too far back to what may stand there. */
  clamp?: (digits: string) => string
}

type EntryProps = Required<Pick<TextInputProps, 'inputMode' | 'value' | 'onKeyPress' | 'onChangeText'>> & {
  onChange: (event: object) => void
  onBlur: () => void
}

const asEntered = (digits: string) => digits

/** What makes an input one for numbers, which are grouped while they are typed. */
export function useNumberEntry({ typed, onEnter, maxLength, hasFraction, clamp = asEntered }: NumberEntry): EntryProps {
  const change = useRef<Change>(undefined)
  const key = useRef<string>(undefined)
  const point = useRef<number>(undefined)

  function changeText(input: string) {
    keepCaret(change.current)
    const shown = groupDigits(typed)
    // In many regions an iPhone's keys for numbers have a comma and no point.
    const text = hasFraction && Platform.OS === 'ios' && input === `${shown},` ? `${shown}.` : input
    const place = placeOfChange(text, shown)
    // "1200.50", typed key by key, is 1200 and not a hundred times as much.
    const isFraction = text.length > shown.length && place === point.current
    if (!isFraction) point.current = !hasFraction && isPointAlone(text, shown) ? place : undefined
    if (point.current !== undefined) return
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
      point.current = undefined
    }
  }
}

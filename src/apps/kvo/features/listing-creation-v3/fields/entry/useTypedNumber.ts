import { useState } from 'react'

const toNumber = (typed: string): number | null => (/\d/.test(typed) ? Number(typed) : null)

/** Keeps a number's text as typed, so that "12." doesn't turn into "12". An empty string is stored as null. */
export function useTypedNumber(value: number | null, change: (value: number | null) => void) {
  const [typed, setTyped] = useState('')
  function enter(digits: string) {
    setTyped(digits)
    change(toNumber(digits))
  }
  return [toNumber(typed) === value ? typed : String(value ?? ''), enter] as const
}

import { useState } from 'react'

const toNumber = (typed: string): number | null => (/\d/.test(typed) ? Number(typed) : null)

/** A number as the agent types it: "12." stays until its fraction follows. An emptied one is null. */
export function useTypedNumber(value: number | null, change: (value: number | null) => void) {
  const [typed, setTyped] = useState('')
  function enter(digits: string) {
    setTyped(digits)
    change(toNumber(digits))
  }
  return [toNumber(typed) === value ? typed : String(value ?? ''), enter] as const
}

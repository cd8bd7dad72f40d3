import { type FocusEvent, useState } from 'react'

/** The mouse over the pages interrupts them, and so does the keyboard. */
export function useInterruption() {
  const [isPointedAt, setPointedAt] = useState(false)
  const [isFocused, setFocused] = useState(false)
  const handlers: object = {
    onPointerEnter: () => setPointedAt(true),
    onPointerLeave: () => setPointedAt(false),
    // What was touched keeps the focus, too.
    onFocus: ({ target }: FocusEvent) => setFocused(target.matches(':focus-visible')),
    onBlur: () => setFocused(false)
  }
  return { isInterrupted: isPointedAt || isFocused, handlers }
}

import { useRef, useState } from 'react'

/** How long most presses take, in ms. */
const PRESS_DURATION = 200

/** Hides a field's error while it has the focus. */
export function useOnFocus() {
  const [isFocused, setFocused] = useState(false)
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  const set = (next: boolean) => {
    clearTimeout(timer.current)
    setFocused(next)
  }
  // Wait until the press that took the focus has ended: an error shown now could move its button away.
  function handleBlur() {
    clearTimeout(timer.current)
    timer.current = setTimeout(() => set(false), PRESS_DURATION)
  }
  return { isFocused, handleFocus: () => set(true), handleBlur, showError: () => set(false) }
}

import { useRef, useState } from 'react'

/** How long to wait for the end of a press, in ms. */
const PRESS_DURATION = 200

/** Hides a field's error while it has the focus. */
export function useOnFocus() {
  const [isFocused, setFocused] = useState(false)
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  const set = (next: boolean) => {
    clearTimeout(timer.current)
    setFocused(next)
  }
  // The agent may have pressed a button. Wait until the press has ended, because an error message could move the
  // button.
  function handleBlur() {
    clearTimeout(timer.current)
    timer.current = setTimeout(() => set(false), PRESS_DURATION)
  }
  return { isFocused, handleFocus: () => set(true), handleBlur, showError: () => set(false) }
}

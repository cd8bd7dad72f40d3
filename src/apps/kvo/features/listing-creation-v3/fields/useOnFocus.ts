import { useRef, useState } from 'react'

/** As long as most presses take. */
const PRESS = 200

/** While the agent types, a field's error does not show. */
export function useOnFocus() {
  const [isFocused, setFocused] = useState(false)
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  const set = (next: boolean) => {
    clearTimeout(timer.current)
    setFocused(next)
  }
  // The press that ends the typing would miss its button if an error moved that away.
  function handleBlur() {
    clearTimeout(timer.current)
    timer.current = setTimeout(() => set(false), PRESS)
  }
  return { isFocused, handleFocus: () => set(true), handleBlur, showError: () => set(false) }
}

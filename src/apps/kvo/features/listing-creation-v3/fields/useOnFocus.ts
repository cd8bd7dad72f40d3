import { useState } from 'react'

/** While the agent types, a field's error does not show. */
export function useOnFocus() {
  const [isFocused, setFocused] = useState(false)
  return { isFocused, handleFocus: () => setFocused(true), handleBlur: () => setFocused(false) }
}

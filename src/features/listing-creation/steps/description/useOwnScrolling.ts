import { useEffect, useRef, useState } from 'react'

/** While the step moves a field into sight, the field's own text stays where it is. */
const movingTime = 500

/** For an input that scrolls inside a step that scrolls, too. */
export function useOwnScrolling() {
  const [scrollEnabled, setEnabled] = useState(true)
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  useEffect(() => () => clearTimeout(timer.current), [])

  function hold() {
    clearTimeout(timer.current)
    setEnabled(false)
  }
  return {
    scrollEnabled,
    onBlur: hold,
    onFocus() {
      hold()
      timer.current = setTimeout(() => setEnabled(true), movingTime)
    }
  }
}

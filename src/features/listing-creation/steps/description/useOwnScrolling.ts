import { useEffect, useRef, useState } from 'react'

/** How long the text itself can't scroll while the step brings the field into view, in ms. */
const holdTime = 500

/** Props for a scrollable input inside a scrollable step. */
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
      timer.current = setTimeout(() => setEnabled(true), holdTime)
    }
  }
}

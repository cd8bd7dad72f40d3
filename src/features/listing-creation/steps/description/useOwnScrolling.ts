import { useEffect, useRef, useState } from 'react'

/** How long the text itself can't scroll while the step brings the field into view, in ms. */
const pauseTime = 500

/** Props for a scrollable input inside a scrollable step. */
export function useOwnScrolling() {
  const [scrollEnabled, setEnabled] = useState(true)
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  useEffect(() => () => clearTimeout(timer.current), [])

  function pauseScrolling() {
    clearTimeout(timer.current)
    setEnabled(false)
  }
  return {
    scrollEnabled,
    onBlur: pauseScrolling,
    onFocus() {
      pauseScrolling()
      timer.current = setTimeout(() => setEnabled(true), pauseTime)
    }
  }
}

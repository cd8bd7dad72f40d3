import { useEffect, useRef, useState } from 'react'

/** How long an input can't be scrolled after it gets the focus, in ms. Meanwhile, the step scrolls to the field. */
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

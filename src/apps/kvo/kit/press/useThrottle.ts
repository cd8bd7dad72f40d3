import { useCallback, useRef } from 'react'

const throttleTime = 500

/** Returns a function that runs an action, and then ignores further actions for half a second. */
export function useThrottle() {
  const last = useRef(Number.NEGATIVE_INFINITY)
  return useCallback((action: () => void) => {
    const now = performance.now()
    if (now - last.current < throttleTime) return
    last.current = now
    action()
  }, [])
}

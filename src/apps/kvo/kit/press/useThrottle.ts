import { useCallback, useRef } from 'react'

const pause = 500

/** Gives a function that runs the action it is handed, and drops those that follow within the pause. */
export function useThrottle() {
  const last = useRef(Number.NEGATIVE_INFINITY)
  return useCallback((action: () => void) => {
    const now = performance.now()
    if (now - last.current < pause) return
    last.current = now
    action()
  }, [])
}

import { useState } from 'react'

const doublePress = 300

/**
 * Gives what a press beside an open menu or sheet does. The second touch of a double press on the button
 * that opened it falls there, too, and does nothing.
 */
export function useOutsidePress(action?: () => void) {
  const [opened] = useState(() => performance.now())
  return () => {
    if (performance.now() - opened > doublePress) action?.()
  }
}

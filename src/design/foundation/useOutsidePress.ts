import { useState } from 'react'

const doublePress = 300

/**
 * Returns the handler for presses outside an open menu or sheet. It ignores the second tap of a double tap on the
 * button that opened the menu.
 */
export function useOutsidePress(action?: () => void) {
  const [opened] = useState(() => performance.now())
  return () => {
    if (performance.now() - opened > doublePress) action?.()
  }
}

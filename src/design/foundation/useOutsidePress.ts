import { useState } from 'react'

const doubleTapTime = 300

/**
 * Returns the handler for presses outside an open menu or sheet. It ignores the second tap of a double tap on the
 * button that opened the menu.
 */
export function useOutsidePress(action?: () => void) {
  const [openedAt] = useState(() => performance.now())
  return () => {
    if (performance.now() - openedAt > doubleTapTime) action?.()
  }
}

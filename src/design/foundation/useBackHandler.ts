import { watchBackPresses } from '@platform/backPresses'
import { useEffect, useRef } from 'react'

/**
 * Calls the handler on the back button of the phone or browser, and on Escape. Return true to stop further handlers.
 * The one that became active last is called first.
 */
export function useBackHandler(handler: () => boolean | null | undefined, isActive = true) {
  const latest = useRef(handler)
  useEffect(() => {
    latest.current = handler
  })
  useEffect(() => (isActive ? watchBackPresses(() => latest.current()) : undefined), [isActive])
}

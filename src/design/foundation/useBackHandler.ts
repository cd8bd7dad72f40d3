import { watchBackPresses } from '@platform/backPresses'
import { useEffect, useRef } from 'react'

/**
 * Asks the handler at every press of the phone's or the browser's back button, and at Escape; true keeps the press
 * from going further. What became active last is asked first.
 */
export function useBackHandler(handler: () => boolean | null | undefined, isActive = true) {
  const newest = useRef(handler)
  useEffect(() => {
    newest.current = handler
  })
  useEffect(() => (isActive ? watchBackPresses(() => newest.current()) : undefined), [isActive])
}

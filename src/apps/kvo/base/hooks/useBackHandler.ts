import { watchBackPresses } from '@platform/backPresses'
import { useEffect, useRef } from 'react'

/** Asks the handler at every press of the phone's back button; true keeps the press from going further. */
export function useBackHandler(handler: () => boolean | null | undefined) {
  const newest = useRef(handler)
  useEffect(() => {
    newest.current = handler
  })
  useEffect(() => watchBackPresses(() => newest.current()), [])
}

import { useIsFocused } from '@react-navigation/native'
import { useEffect, useState } from 'react'
import { type IsSignedIn, useStay } from '../navigation/useStay'

interface Host {
  isSignedIn: IsSignedIn
  /** Takes away what was said of the last attempt. */
  closeMessages: () => void
}

/**
 * Keeps the agent on the screen while something is paid there. What follows waits until the outcome is known, and until
 * nothing lies over the screen: a link may have opened another one meanwhile.
 */
export function useHeldScreen({ isSignedIn, closeMessages }: Host) {
  const isFocused = useIsFocused()
  const [isHeld, setHeld] = useState(false)
  const [next, setNext] = useState<{ go: () => void }>()
  useStay(isHeld, isSignedIn)
  useEffect(() => {
    if (isHeld || !next || !isFocused) return
    setNext(undefined)
    next.go()
  }, [isHeld, next, isFocused])

  return {
    isHeld,
    hold: async <T>(work: () => Promise<T>): Promise<T> => {
      // Why the last attempt failed is not to stand beside the success of this one.
      closeMessages()
      setHeld(true)
      try {
        return await work()
      } finally {
        setHeld(false)
      }
    },
    leadOn: (go: () => void) => setNext({ go })
  }
}

import { useIsFocused } from '@react-navigation/native'
import { useEffect, useState } from 'react'
import { type IsSignedIn, usePreventLeave } from '../navigation/usePreventLeave'

interface Host {
  isSignedIn: IsSignedIn
  /** Closes messages about the last attempt. */
  closeMessages: () => void
}

/**
 * Keeps the agent on the screen during a payment. The returned `continueWhenReady` runs the next step when the outcome
 * is known and the screen is focused, since a link may have opened another screen.
 */
export function usePaymentLock({ isSignedIn, closeMessages }: Host) {
  const isFocused = useIsFocused()
  const [isLocked, setLocked] = useState(false)
  const [next, setNext] = useState<{ go: () => void }>()
  usePreventLeave(isLocked, isSignedIn)
  useEffect(() => {
    if (isLocked || !next || !isFocused) return
    setNext(undefined)
    next.go()
  }, [isLocked, next, isFocused])

  return {
    isLocked: isLocked,
    runLocked: async <T>(work: () => Promise<T>): Promise<T> => {
      // Close the last attempt's error message, so that it isn't still shown if this attempt succeeds.
      closeMessages()
      setLocked(true)
      try {
        return await work()
      } finally {
        setLocked(false)
      }
    },
    continueWhenReady: (go: () => void) => setNext({ go })
  }
}

import { useIsFocused } from '@react-navigation/native'
import { useEffect, useState } from 'react'
import { useGlobalSnackbar } from '../../base/contexts/useGlobalSnackbar'
import { useStay } from './useStay'

/**
 * Keeps the agent on the screen while something is paid there. What follows waits until the outcome is known, and until
 * nothing lies over the screen: a link may have opened another one meanwhile.
 */
export function useHeldScreen() {
  const isFocused = useIsFocused()
  const snackbar = useGlobalSnackbar()
  const [isHeld, setHeld] = useState(false)
  const [next, setNext] = useState<{ go: () => void }>()
  useStay(isHeld)
  useEffect(() => {
    if (isHeld || !next || !isFocused) return
    setNext(undefined)
    next.go()
  }, [isHeld, next, isFocused])

  return {
    isHeld,
    hold: async (work: () => Promise<unknown>) => {
      // Why the last attempt failed is not to stand beside the success of this one.
      snackbar.close()
      setHeld(true)
      try {
        await work()
      } finally {
        setHeld(false)
      }
    },
    leadOn: (go: () => void) => setNext({ go })
  }
}

import { useEffectEvent } from '@platform/useEffectEvent'
import { useFocusEffect } from '@react-navigation/native'
import { reaction } from 'mobx'
import { useCallback, useRef } from 'react'

/** What changes together is told once. */
const settling = 300

/**
 * Calls `act` when what the stores say has changed since the agent last saw the screen, or while they see it. What is
 * read for the first time is no news, unless they have left before: the screen may be older.
 */
export function useNewsOf(read: () => string | number | undefined, act: () => void) {
  const observe = useEffectEvent(read)
  const take = useEffectEvent(act)
  const seen = useRef<ReturnType<typeof read>>(undefined)
  const hasLeft = useRef(false)
  useFocusEffect(
    useCallback(() => {
      const stop = reaction(
        () => observe(),
        state => {
          const isKnown = seen.current !== undefined || hasLeft.current
          const isNews = isKnown && state !== undefined && state !== seen.current
          seen.current = state
          if (isNews) take()
        },
        { fireImmediately: true, delay: settling }
      )
      return () => {
        hasLeft.current = true
        stop()
      }
    }, [])
  )
}

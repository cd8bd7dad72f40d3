import { useEffectEvent } from '@platform/useEffectEvent'
import { useFocusEffect } from '@react-navigation/native'
import { reaction } from 'mobx'
import { useCallback, useRef } from 'react'

/** How long to collect changes before calling `act` once, in ms. */
const settling = 300

/**
 * Calls `act` when the result of `read` has changed since the agent last saw the screen, or while they see it. The
 * first result only counts if they have left the screen before, because its data may be older.
 */
export function useChangesSinceLastVisit(read: () => string | number | undefined, act: () => void) {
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

import { useEffectEvent } from '@platform/react/useEffectEvent'
import { useFocusEffect } from '@react-navigation/native'
import { reaction } from 'mobx'
import { useCallback, useRef } from 'react'

/** How long to collect changes before calling `act` once, in ms. */
const debounceDelay = 300

/**
 * Calls `act` when the result of `read` changes while the screen is focused, or if it has changed since the last visit.
 * On the first visit, the first result doesn't count as a change, because the screen has only just loaded its data.
 */
export function useChangesSinceLastVisit(read: () => string | number | undefined, act: () => void) {
  const readState = useEffectEvent(read)
  const onChange = useEffectEvent(act)
  const lastSeen = useRef<ReturnType<typeof read>>(undefined)
  const hasLeft = useRef(false)
  useFocusEffect(
    useCallback(() => {
      const stop = reaction(
        () => readState(),
        state => {
          const isKnown = lastSeen.current !== undefined || hasLeft.current
          const hasChanged = isKnown && state !== undefined && state !== lastSeen.current
          lastSeen.current = state
          if (hasChanged) onChange()
        },
        { fireImmediately: true, delay: debounceDelay }
      )
      return () => {
        hasLeft.current = true
        stop()
      }
    }, [])
  )
}

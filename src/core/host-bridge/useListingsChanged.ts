import { useEffectEvent } from '@platform/react/useEffectEvent'
import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useEffect, useState } from 'react'
import { listDelay, listingsChanged } from './hostBridge'

/**
 * Calls `onChange` once for all recent changes to listings, as soon as the screen is focused and the services' lists
 * contain the changes. Lists requested after `upToDateFrom`, a time in ms, are up to date.
 */
export function useListingsChanged(onChange: (upToDateFrom: number) => void) {
  const handleChange = useEffectEvent(onChange)
  const [listener] = useState(() => createListener(upToDateFrom => handleChange(upToDateFrom)))
  useEffect(() => {
    const subscription = listingsChanged.subscribe(listener.onListingsChanged)
    return () => subscription.unsubscribe()
  }, [listener])
  useFocusEffect(useCallback(() => listener.onFocus(), [listener]))
}

function createListener(handleChange: (upToDateFrom: number) => void) {
  let isInFront = false
  let dueAt: number | undefined
  let timer: ReturnType<typeof setTimeout> | undefined
  const schedule = () => {
    clearTimeout(timer)
    if (!isInFront || dueAt === undefined) return
    const upToDateFrom = dueAt
    timer = setTimeout(() => {
      dueAt = undefined
      handleChange(upToDateFrom)
    }, upToDateFrom - Date.now())
  }
  return {
    onListingsChanged() {
      dueAt = Date.now() + listDelay
      schedule()
    },
    onFocus() {
      isInFront = true
      schedule()
      return () => {
        isInFront = false
        clearTimeout(timer)
      }
    }
  }
}

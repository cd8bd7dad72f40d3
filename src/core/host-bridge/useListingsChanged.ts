import { useEffectEvent } from '@platform/useEffectEvent'
import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useEffect, useState } from 'react'
import { listingsChanged } from './hostBridge'

/** How long the services' lists may lag behind a change, in ms. */
const listDelay = 1500

/**
 * Calls `act` once for all recent changes to listings, as soon as the screen is in front and the services' lists are up
 * to date. `knownFrom` is the time from which they are.
 */
export function useListingsChanged(act: (knownFrom: number) => void) {
  const take = useEffectEvent(act)
  const [following] = useState(() => follow(knownFrom => take(knownFrom)))
  useEffect(() => {
    const subscription = listingsChanged.subscribe(following.hear)
    return () => subscription.unsubscribe()
  }, [following])
  useFocusEffect(useCallback(() => following.begin(), [following]))
}

function follow(take: (knownFrom: number) => void) {
  let isInFront = false
  let due: number | undefined
  let timer: ReturnType<typeof setTimeout> | undefined
  const plan = () => {
    clearTimeout(timer)
    if (!isInFront || due === undefined) return
    const knownFrom = due
    timer = setTimeout(() => {
      due = undefined
      take(knownFrom)
    }, knownFrom - Date.now())
  }
  return {
    hear() {
      due = Date.now() + listDelay
      plan()
    },
    begin() {
      isInFront = true
      plan()
      return () => {
        isInFront = false
        clearTimeout(timer)
      }
    }
  }
}

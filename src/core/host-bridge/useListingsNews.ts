import { useEffectEvent } from '@platform/useEffectEvent'
import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useEffect, useState } from 'react'
import { listingsNews } from './hostBridge'

/** For so long, the lists of the services may not know of a change yet. */
const settling = 1500

/**
 * Calls `act` once for all that has happened to listings since, as soon as the screen is in front. It gets the moment
 * from which the services' lists know of it.
 */
export function useListingsNews(act: (knownFrom: number) => void) {
  const take = useEffectEvent(act)
  const [following] = useState(() => follow(knownFrom => take(knownFrom)))
  useEffect(() => {
    const subscription = listingsNews.subscribe(following.hear)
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
      due = Date.now() + settling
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

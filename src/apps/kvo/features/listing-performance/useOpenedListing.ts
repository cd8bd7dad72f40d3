import { useListingsNews } from '@core/host-bridge/useListingsNews'
import { useIsFocused } from '@react-navigation/native'
import { useEffect, useLayoutEffect, useState } from 'react'
import { useStore } from '../../stores/StoreProvider'

/**
 * Opens the listing's performance, and again when another screen has opened one meanwhile. Tells whether the store holds
 * this opening. For observers.
 */
export function useOpenedListing(listingId: number): boolean {
  const { auth, listingPerformanceInsightsService: service } = useStore()
  const isFocused = useIsFocused()
  const [own, setOwn] = useState<{ listingId: number; opening: object }>()
  const isOpen = own?.listingId === listingId && own.opening === service.opening
  const isDue = isFocused && !isOpen && auth.isLoggedIn
  useLayoutEffect(() => {
    if (!isDue) return
    service.openListing(String(listingId))
    setOwn({ listingId, opening: service.opening })
  }, [isDue, listingId, service])
  return isOpen
}

/** Reads the listing itself: what a list holds of it may be old. It is on show meanwhile. For observers. */
export function useFetchedListing(listingId: number) {
  const { listings } = useStore()
  const isMissing = !listings.getListingById(listingId)
  const [hasAnswered, setAnswered] = useState(false)
  const fetch = async () => {
    setAnswered(false)
    await listings.fetchListing({ requestData: { listingId } })
    setAnswered(true)
  }
  // biome-ignore lint/correctness/useExhaustiveDependencies: a failure waits for the agent
  useEffect(() => void fetch(), [listingId])
  useListingsNews(() => void fetch())
  return { hasFailed: isMissing && hasAnswered, refetch: () => void fetch() }
}

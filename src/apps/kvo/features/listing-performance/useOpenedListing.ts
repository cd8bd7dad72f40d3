import { useListingsChanged } from '@core/host-bridge/useListingsChanged'
import { useIsFocused } from '@react-navigation/native'
import { useEffect, useLayoutEffect, useState } from 'react'
import { useStore } from '../../stores/StoreProvider'

/**
 * Opens a listing in the store, again if another screen has opened one meanwhile. Returns whether the store holds this
 * screen's listing. The component has to be an observer.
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

/** Reloads the listing, because its copy in the lists may be old. The component has to be an observer. */
export function useFetchedListing(listingId: number) {
  const { listings } = useStore()
  const isMissing = !listings.getListingById(listingId)
  const [hasAnswered, setAnswered] = useState(false)
  const fetch = async () => {
    setAnswered(false)
    await listings.fetchListing({ requestData: { listingId } })
    setAnswered(true)
  }
  // biome-ignore lint/correctness/useExhaustiveDependencies: after a failure, the agent decides when to retry
  useEffect(() => void fetch(), [listingId])
  useListingsChanged(() => void fetch())
  return { hasFailed: isMissing && hasAnswered, refetch: () => void fetch() }
}

import { useListingsChanged } from '@core/host-bridge/useListingsChanged'
import { useIsFocused } from '@react-navigation/native'
import { useEffect, useLayoutEffect, useState } from 'react'
import { useStore } from '../../stores/StoreProvider'

/**
 * Selects the listing in the store, and does so again when the agent returns from a screen that has selected another
 * listing. Returns whether the listing is selected. The component has to be an observer.
 */
export function useOpenedListing(listingId: number): boolean {
  const { auth, listingPerformanceInsightsService: service } = useStore()
  const isFocused = useIsFocused()
  const [opened, setOpened] = useState<{ listingId: number; openingToken: object }>()
  const isOpen = opened?.listingId === listingId && opened.openingToken === service.openingToken
  const shouldOpen = isFocused && !isOpen && auth.isLoggedIn
  useLayoutEffect(() => {
    if (!shouldOpen) return
    service.openListing(String(listingId))
    setOpened({ listingId, openingToken: service.openingToken })
  }, [shouldOpen, listingId, service])
  return isOpen
}

/** Reloads the listing, because its copy in the lists may be old. The component has to be an observer. */
export function useFetchedListing(listingId: number) {
  const { listings } = useStore()
  const isMissing = !listings.getListingById(listingId)
  const [hasLoaded, setLoaded] = useState(false)
  const fetch = async () => {
    setLoaded(false)
    await listings.fetchListing({ requestData: { listingId } })
    setLoaded(true)
  }
  // biome-ignore lint/correctness/useExhaustiveDependencies: after a failure, the agent decides when to retry
  useEffect(() => void fetch(), [listingId])
  useListingsChanged(() => void fetch())
  return { hasFailed: isMissing && hasLoaded, refetch: () => void fetch() }
}

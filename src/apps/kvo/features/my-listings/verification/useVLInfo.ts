import { useCallback, useEffect, useRef, useState } from 'react'
import type { ListingId } from '../../../stores/listings/Listing'
import { useStore } from '../../../stores/StoreProvider'
import type { Application } from '../../../stores/verification/Moderation'

/** Returns a listing's application for verification. `reload` loads it again. */
export function useVLInfo({ listingId }: { listingId: ListingId }) {
  const { moderation } = useStore()
  const [result, setResult] = useState<{ loadedId: ListingId; application?: Application }>()
  const latest = useRef(listingId)
  latest.current = listingId

  const reload = useCallback(async () => {
    const application = await moderation.getApplicationStatus(listingId)
    // The hook may have been called for another listing meanwhile.
    if (latest.current === listingId) setResult({ loadedId: listingId, application })
  }, [moderation, listingId])
  useEffect(() => void reload(), [reload])

  const isLoading = result?.loadedId !== listingId
  return { application: isLoading ? undefined : result.application, isLoading, reload }
}

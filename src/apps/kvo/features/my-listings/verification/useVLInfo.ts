import { useCallback, useEffect, useRef, useState } from 'react'
import type { ListingId } from '../../../stores/listings/Listing'
import { useStore } from '../../../stores/StoreProvider'
import type { Application } from '../../../stores/verification/Moderation'

/** Returns a listing's application for verification. `reload` loads it again. */
export function useVLInfo({ listingId }: { listingId: ListingId }) {
  const { moderation } = useStore()
  const [answer, setAnswer] = useState<{ of: ListingId; application?: Application }>()
  const newest = useRef(listingId)
  newest.current = listingId

  const reload = useCallback(async () => {
    const application = await moderation.getApplicationStatus(listingId)
    // The hook may have been called for another listing meanwhile.
    if (newest.current === listingId) setAnswer({ of: listingId, application })
  }, [moderation, listingId])
  useEffect(() => void reload(), [reload])

  const isLoading = answer?.of !== listingId
  return { application: isLoading ? undefined : answer.application, isLoading, reload }
}

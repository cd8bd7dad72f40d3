import { useCallback, useEffect, useState } from 'react'
import type { ListingId } from '../../../stores/listings/Listing'
import { useStore } from '../../../stores/StoreProvider'
import type { Application } from '../../../stores/verification/Moderation'

/** What is known of a listing's application; `reload` reads it again. */
export function useVLInfo({ listingId }: { listingId: ListingId }) {
  const { moderation } = useStore()
  const [answer, setAnswer] = useState<{ of: ListingId; application?: Application }>()

  const reload = useCallback(async () => {
    const application = await moderation.getApplicationStatus(listingId)
    setAnswer({ of: listingId, application })
  }, [moderation, listingId])
  useEffect(() => void reload(), [reload])

  const isLoading = answer?.of !== listingId
  return { application: isLoading ? undefined : answer.application, isLoading, reload }
}

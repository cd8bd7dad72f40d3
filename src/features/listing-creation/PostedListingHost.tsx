import { type PostedListing, postedListingSubject } from '@core/host-bridge/hostBridge'
import { AuthTokenRecord } from '@core/network/AuthTokenRecord'
import { openDefaultStore } from '@core/storage/keyValueStore'
import { lazyComponent } from '@vimble/foundation/lazyComponent'
import { useEffect, useState } from 'react'

const PostedListingAlerts = lazyComponent(
  async () => (await import('./posting/feedback/PostedListingAlerts')).PostedListingAlerts,
  undefined,
  { isUnseen: true }
)

/** Shows what follows a post. Flavours render it above their screens, because the flow has closed by then. */
export function PostedListingHost() {
  const [posted, setPosted] = useState<{ listing: PostedListing; count: number }>()
  useEffect(() => {
    const following = postedListingSubject.subscribe(listing =>
      setPosted(before => ({ listing, count: (before?.count ?? 0) + 1 }))
    )
    // Don't ask the next agent on this phone about the listing.
    following.add(new AuthTokenRecord(openDefaultStore()).observe().subscribe(signIn => signIn || setPosted(undefined)))
    return () => following.unsubscribe()
  }, [])
  return posted ? <PostedListingAlerts key={posted.count} posted={posted.listing} /> : null
}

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

/**
 * Shows messages after a listing is posted. Kelvaro and Sembrio render this component above their screens, because the
 * listing editor has closed by then.
 */
export function PostedListingHost() {
  const [posted, setPosted] = useState<{ listing: PostedListing; count: number }>()
  useEffect(() => {
    const subscription = postedListingSubject.subscribe(listing =>
      setPosted(before => ({ listing, count: (before?.count ?? 0) + 1 }))
    )
    // Clear the messages after a sign-out, because another agent may sign in on this phone.
    subscription.add(
      new AuthTokenRecord(openDefaultStore()).observe().subscribe(signIn => signIn || setPosted(undefined))
    )
    return () => subscription.unsubscribe()
  }, [])
  return posted ? <PostedListingAlerts key={posted.count} posted={posted.listing} /> : null
}

import { useEffect, useState } from 'react'
import type { Listing, ListingIssue } from '../../../stores/listings/Listing'

type Asked = NonNullable<Listing['listingIssues']>

const none: readonly ListingIssue[] = []
/** Loaded issues, so that a reused card shows them at once. */
const known = new WeakMap<Asked, readonly ListingIssue[]>()

export async function issuesOf({ id, listingIssues }: Pick<Listing, 'id' | 'listingIssues'>) {
  const answer = await listingIssues
  return (answer && !Array.isArray(answer) && answer[id]) || none
}

/** Returns the issues that the agent should fix, once they have loaded. */
export function useListingIssues(listing: Pick<Listing, 'id' | 'listingIssues'>): readonly ListingIssue[] {
  const { id, listingIssues } = listing
  const [, rerender] = useState<Asked>()
  useEffect(() => {
    if (!listingIssues || known.has(listingIssues)) return
    let isThere = true
    void issuesOf({ id, listingIssues }).then(issues => {
      known.set(listingIssues, issues)
      if (isThere && issues.length > 0) rerender(listingIssues)
    })
    return () => {
      isThere = false
    }
  }, [id, listingIssues])
  return (listingIssues && known.get(listingIssues)) ?? none
}

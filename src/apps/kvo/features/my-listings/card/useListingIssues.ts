import { useEffect, useState } from 'react'
import type { Listing, ListingIssue } from '../../../stores/listings/Listing'

type IssuesRequest = NonNullable<Listing['listingIssues']>

const none: readonly ListingIssue[] = []
/** Cache of loaded issues. With it, a recycled card shows its issues at once. */
const loadedIssues = new WeakMap<IssuesRequest, readonly ListingIssue[]>()

export async function issuesOf({ id, listingIssues }: Pick<Listing, 'id' | 'listingIssues'>) {
  const response = await listingIssues
  return (response && !Array.isArray(response) && response[id]) || none
}

/** Returns the issues that the agent should fix, once they have loaded. */
export function useListingIssues(listing: Pick<Listing, 'id' | 'listingIssues'>): readonly ListingIssue[] {
  const { id, listingIssues } = listing
  const [, rerender] = useState<IssuesRequest>()
  useEffect(() => {
    if (!listingIssues || loadedIssues.has(listingIssues)) return
    let isMounted = true
    void issuesOf({ id, listingIssues }).then(issues => {
      loadedIssues.set(listingIssues, issues)
      if (isMounted && issues.length > 0) rerender(listingIssues)
    })
    return () => {
      isMounted = false
    }
  }, [id, listingIssues])
  return (listingIssues && loadedIssues.get(listingIssues)) ?? none
}

import { useEffect, useState } from 'react'
import type { Listing, ListingIssue } from '../../../stores/listings/Listing'

type Asked = NonNullable<Listing['listingIssues']>

const none: readonly ListingIssue[] = []
/** A card that is drawn again has its issues at once. */
const known = new WeakMap<Asked, readonly ListingIssue[]>()

export async function issuesOf({ id, listingIssues }: Pick<Listing, 'id' | 'listingIssues'>) {
  const answer = await listingIssues
  return (answer && !Array.isArray(answer) && answer[id]) || none
}

/** What the agent should mend about a listing, once that is known. */
export function useListingIssues(listing: Pick<Listing, 'id' | 'listingIssues'>): readonly ListingIssue[] {
  const { id, listingIssues } = listing
  const [, drawAgain] = useState<Asked>()
  useEffect(() => {
    if (!listingIssues || known.has(listingIssues)) return
    let isThere = true
    void issuesOf({ id, listingIssues }).then(issues => {
      known.set(listingIssues, issues)
      if (isThere && issues.length > 0) drawAgain(listingIssues)
    })
    return () => {
      isThere = false
    }
  }, [id, listingIssues])
  return (listingIssues && known.get(listingIssues)) ?? none
}

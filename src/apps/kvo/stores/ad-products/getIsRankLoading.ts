import { hasZone, readDate } from '@core/dates/readDate'
import type { ManagedListing } from '@service/bff/ManagedListing'
import { COUNTRY, Countries } from '../../base/constants/build'

/** Kinds of property whose search results are ranked. */
const ranked: readonly string[] = ['CONDO', 'APT', 'EXCON', 'HDB', 'TERRA', 'SEMI']

/** Within this time after a posting, the rank is there. */
export const RANK_COMPUTING_TIME = 5 * 60_000

/** Whether the rank that follows on the listing's last posting is still being worked out. */
export function getIsRankLoading(
  listing: Pick<ManagedListing, 'property' | 'dates'> & { rankingData?: { updatedAt?: string | null } | null }
): boolean {
  const posted = (listing.dates?.lastPosted?.unix ?? 0) * 1000
  if (COUNTRY !== Countries.Sg || !ranked.includes(listing.property?.typeCode) || !posted) return false
  const updated = listing.rankingData?.updatedAt
  // It is a time in UTC, also where it does not say so.
  const read = updated && readDate(hasZone(updated) ? updated : `${updated}Z`)?.valueOf()
  return Date.now() - posted < RANK_COMPUTING_TIME && (!updated || Number(read) < posted)
}

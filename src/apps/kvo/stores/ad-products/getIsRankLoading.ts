import { hasZone, readDate } from '@core/dates/readDate'
import type { ManagedListing } from '@service/bff/ManagedListing'
import { COUNTRY, Countries } from '../../base/constants/build'

/** Property types whose search results are ranked. */
const ranked: readonly string[] = ['CONDO', 'APT', 'EXCON', 'HDB', 'TERRA', 'SEMI']

/** A new rank is ready within this time after posting, in ms. */
export const RANK_COMPUTING_TIME = 5 * 60_000

/** Whether the rank for the listing's last posting is still being computed. */
export function getIsRankLoading(
  listing: Pick<ManagedListing, 'property' | 'dates'> & { rankingData?: { updatedAt?: string | null } | null }
): boolean {
  const posted = (listing.dates?.lastPosted?.unix ?? 0) * 1000
  if (COUNTRY !== Countries.Sg || !ranked.includes(listing.property?.typeCode) || !posted) return false
  const updated = listing.rankingData?.updatedAt
  // Read a time without a time zone as UTC.
  const read = updated && readDate(hasZone(updated) ? updated : `${updated}Z`)?.valueOf()
  return Date.now() - posted < RANK_COMPUTING_TIME && (!updated || Number(read) < posted)
}

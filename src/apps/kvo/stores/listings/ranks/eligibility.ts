import { path } from '@core/network/path'
import { bffUrl, listingBrasmereApi, productAutoUrl } from '../../../base/addresses/serviceUrls'
import { COUNTRY } from '../../../base/constants/build'
import { NetworkService } from '../../../base/network/NetworkService'
import { fetchResult, runRequest } from '../../../base/network/runRequest'
import type { ListingId } from '../Listing'
import type { Listings } from '../Listings'

export interface VerificationEligibility {
  listingId: number
  isEligible: boolean
}

/** Loads the listings whose location is no longer valid. Resolves to false on failure. */
export async function getLSOTAffectedListingIds(this: Listings): Promise<boolean> {
  const address = bffUrl(this.stores.appState.locale)
  return runRequest({
    target: [this, 'lsotAffectedListingIds'],
    send: () => NetworkService.get<number[]>('/listings/lsot-affected-listings', null, null, address),
    write: ids => {
      // Reject anything but an array, because later code calls array methods on the IDs.
      if (ids && !Array.isArray(ids)) throw new Error('The response contains no ids')
      this.lsotAffectedListingIds = ids || []
    },
    log: 'Error while fetching LSOT affected listing ids'
  })
}

/**
 * Checks for which listings the agent is notified of free slots for the ad product. Resolves to true or false by
 * listing ID, or to null on failure.
 */
export async function fetchNotificationStatus(
  this: Listings,
  listingIds: ListingId | readonly ListingId[],
  productKey: string
): Promise<Record<string, boolean> | null> {
  const { auth, appState } = this.stores
  const statuses = await fetchResult({
    send: () =>
      NetworkService.get<Record<string, boolean>>(
        path`/api/v1/product/${productKey}/notificationStatus`,
        { data: { region: COUNTRY, agentId: auth.data?.user.agentId, listingIds } },
        null,
        productAutoUrl(appState.locale),
        ''
      ),
    log: 'Error while fetchNotificationStatus'
  })
  return statuses ?? null
}

/** Checks whether a listing can be verified. Resolves to null on failure. */
export async function getListingVerificationEligibility(
  this: Listings,
  listingId: ListingId
): Promise<VerificationEligibility | null> {
  const { auth, appState } = this.stores
  const agentId = auth.data?.user.agentId
  if (!agentId) return null
  const eligibility = await fetchResult({
    send: () =>
      NetworkService.get<VerificationEligibility>(
        path`/listings/verification/eligibility/${listingId}`,
        { data: { region: COUNTRY, agentId } },
        null,
        listingBrasmereApi(appState.locale)
      ),
    log: 'Error while getListingVerificationEligibility'
  })
  return eligibility ?? null
}

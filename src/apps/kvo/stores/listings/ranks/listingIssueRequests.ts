import type { ManagedListing } from '@service/bff/ManagedListing'
import { listingBrasmereApi } from '../../../base/addresses/serviceUrls'
import { COUNTRY, Countries } from '../../../base/constants/build'
import { ListingStatusCodes, MY_LISTING_ISSUE_CODE } from '../../../base/constants/listings'
import { NetworkService } from '../../../base/network/NetworkService'
import { fetchResult } from '../../../base/network/runRequest'
import { type IssuesByListing, isActive, type Listing, type ListingId, type ListingIssue } from '../Listing'
import type { Listings } from '../Listings'

type ListingWithProperty = Pick<ManagedListing, 'property'>

/** Whether the listing's building was entered by hand and hasn't been verified yet. Singapore only. */
export const isTemporaryListing = ({ property }: ListingWithProperty): boolean =>
  COUNTRY === Countries.Sg && Boolean(property?.temporaryId) && !property.id

/** Loads the issues of listings. Resolves to undefined on failure. */
export async function fetchListingIssues(
  this: Listings,
  listingIds: ListingId | readonly ListingId[],
  listing?: ListingWithProperty & { id: ListingId }
): Promise<IssuesByListing | undefined> {
  const { auth, appState } = this.stores
  const issues = await fetchResult({
    send: () => {
      const data = { region: COUNTRY, agentId: auth.data?.user.agentId, listingIds }
      return NetworkService.get<IssuesByListing>(
        '/listings/issues',
        { data },
        null,
        listingBrasmereApi(appState.locale)
      )
    },
    log: 'Error while fetchListingIssues'
  })
  if (issues === undefined || !listing || !isTemporaryListing(listing)) return issues
  return addMissingPostalCodeIssue(issues, listing.id)
}

/** Loads the issues of one listing, in the format of `fetchListingIssues`. */
export function fetchListingIssue(this: Listings, listingId: ListingId): Promise<IssuesByListing | undefined> {
  return this.fetchListingIssues(listingId, this.getListingById(listingId))
}

export function addMissingPostalCodeIssue(response: unknown, listingId: ListingId): IssuesByListing {
  const missing = { code: MY_LISTING_ISSUE_CODE.MISSING_POSTAL_CODE_FIELD }
  if (Array.isArray(response) && response.length === 0) return { [listingId]: [missing] }
  if (!response || typeof response !== 'object' || Array.isArray(response)) return []
  return Object.fromEntries(
    Object.entries(response).flatMap(([id, issues]) => (Array.isArray(issues) ? [[id, [missing, ...issues]]] : []))
  )
}

/** Maximum number of listings per request. */
const batchSize = 20

/**
 * Starts loading the issues of active listings and drafts that have no `listingIssues` yet. Returns all listings, with
 * promises for these issues.
 */
export function issuesOfPage(store: Listings, listings: readonly Listing[]): Listing[] {
  const isChecked = (listing: Listing) => isActive(listing) || listing.statusCode === ListingStatusCodes.Draft
  const ids = listings.filter(listing => isChecked(listing) && !listing.listingIssues).map(({ id }) => id)
  const requests = new Map<ListingId, Promise<IssuesByListing | undefined>>()
  for (let first = 0; first < ids.length; first += batchSize) {
    const batch = ids.slice(first, first + batchSize)
    const request = store.fetchListingIssues(batch)
    for (const id of batch) requests.set(id, request)
  }
  return listings.map(listing => {
    const request = requests.get(listing.id)
    return request
      ? { ...listing, listingIssues: request.then(issues => issues && issuesOf(issues, listing)) }
      : listing
  })
}

function issuesOf(response: IssuesByListing, listing: Listing): IssuesByListing {
  const ownIssues = (response as Record<string, ListingIssue[] | undefined>)[listing.id]
  const issues = ownIssues ? { [listing.id]: ownIssues } : []
  return isTemporaryListing(listing) ? addMissingPostalCodeIssue(issues, listing.id) : issues
}

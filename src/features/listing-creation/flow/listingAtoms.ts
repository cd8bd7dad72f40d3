import { brandOf, regions } from '@service/defaults'
import { ListingStatus } from '@service/dorvelle-api/ListingStatus'
import { Marketplace } from '@service/wrapper-listings/Marketplace'
import { atom } from 'jotai'
import { buildProfileAtom, currentUserAtom } from './accountAtoms'
import { draftFieldFamily } from './draftAtoms'
import { listingIdParamAtom } from './routeAtoms'

const statusAtom = draftFieldFamily('statusCode')

export const isActiveListingAtom = atom(get => get(statusAtom) === ListingStatus.Active)

/** Whether the listing was live in the past, but no longer is. */
export const isPastListingAtom = atom(get => {
  const status = get(statusAtom)
  return status !== null && status !== ListingStatus.Active && status !== ListingStatus.Draft
})

const marketplaceNames = { [Marketplace.Kvo]: 'Kelvaro', [Marketplace.Sbo]: 'Sembrio' }

/** Name of the other marketplace, and whether the listing is also posted there. */
export const otherMarketplaceAtom = atom(get => {
  const own = brandOf(get(buildProfileAtom))
  const other = own === Marketplace.Kvo ? Marketplace.Sbo : Marketplace.Kvo
  return {
    market: marketplaceNames[other],
    isCrossListed: get(draftFieldFamily('postedOnBrands'))?.includes(other) ?? false
  }
})

/** Whether the agent is editing a listing that is also on the other marketplace, and the name of that marketplace. */
export const editCrossListedListingModalAtom = atom(get => {
  const { market, isCrossListed } = get(otherMarketplaceAtom)
  return { shouldShowModal: isCrossListed && get(listingIdParamAtom) !== undefined, market }
})

/** Name and common data of the analytics events in all steps. */
export const listingCreationEventTrackingAtom = atom(get => {
  const user = get(currentUserAtom)
  return {
    event: 'listing_creation',
    payload: {
      agentId: user?.id,
      umstId: user?.umstid,
      accountType: user?.accountType,
      packageType: user?.packageInfoCode,
      region: regions[get(buildProfileAtom)],
      listing_id: get(draftFieldFamily('listingId')),
      listing_status: get(statusAtom)
    }
  }
})

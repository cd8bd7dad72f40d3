import { bestEffort } from '@core/network/bestEffort'
import type { ManagedListing } from '@service/bff/ManagedListing'
import { ProductTypes } from '../../../base/constants/adProducts'
import { COUNTRY, Countries, isSG } from '../../../base/constants/build'
import { ListingStatusCodes } from '../../../base/constants/listings'
import type { FormatMessage } from '../../../base/contexts/useLocalize'
import { withLoader } from '../../../base/network/runRequest'
import type { AppStore } from '../../../stores/AppStore'
import { findActivePromotedListing } from '../../../stores/ad-products/campaignStatus'
import { getProductDisplayedNameId, mapAdProduct } from '../../../stores/ad-products/mapAdProduct'
import { isProductRunning } from '../../../stores/ad-products/products'
import type { Listing } from '../../../stores/listings/Listing'
import { isScheduled } from '../../../stores/listings/makeAdProducts'
import { activationChargeKey } from './activationActions'

type Listings = readonly (Listing | ManagedListing)[]

/** Loads the data for the warnings that agents see when deactivating listings. Resolves to whether that succeeded. */
export const loadDeactivationInfo = async ({ listings, promotedListingService }: AppStore): Promise<boolean> => {
  if (COUNTRY === Countries.Th) return true
  const load = () =>
    isSG ? promotedListingService.fetchCampaignListingStatuses() : listings.getLSOTAffectedListingIds()
  return (await withLoader(() => bestEffort(load(), 1000))) === true
}

/** Returns the names of the paid ad products that would end if the listings were deactivated. */
export function endedProducts(listings: Listings, formatMessage: FormatMessage): string[] {
  const types = listings.flatMap(({ products, autoRepostSchedule }) => [
    ...(products ?? []).flatMap(product => (isProductRunning(product) ? product.productType : [])),
    ...(isScheduled(autoRepostSchedule) ? [ProductTypes.AutoRepost] : [])
  ])
  const names = types.map(type => formatMessage({ id: getProductDisplayedNameId(mapAdProduct(type)) }))
  const products = [...new Set(names)].join(', ')
  return products ? [formatMessage({ id: 'listings.deactivate_ends_products' }, { products })] : []
}

const texts = {
  one: {
    freeReactivation: 'listings.deactivate_for_now',
    paidReactivation: 'listings.deactivate_for_credits',
    noReactivation: 'listings.deactivate_for_good',
    copy: 'listings.deactivate_copy_stays'
  },
  many: {
    freeReactivation: 'listings.deactivate_many_for_now',
    paidReactivation: 'listings.deactivate_many_for_credits',
    noReactivation: 'listings.deactivate_some_for_good',
    copy: 'listings.deactivate_copies_stay'
  }
} as const

/**
 * Returns sentences that explain the consequences of deactivating these listings. Leaves out anything that couldn't be
 * loaded.
 */
export function describeDeactivation(
  { listings: { lsotAffectedListingIds }, promotedListingService }: AppStore,
  listings: Listings,
  isInfoLoaded: boolean,
  formatMessage: FormatMessage
): string[] {
  const { freeReactivation, paidReactivation, noReactivation, copy } = listings.length === 1 ? texts.one : texts.many
  const idsWithInvalidLocation = new Set(lsotAffectedListingIds.map(String))
  const withInvalidLocation = listings.filter(({ id }) => idsWithInvalidLocation.has(String(id)))
  const hasCampaign = findActivePromotedListing(listings, promotedListingService.selectedCampaignsStatusById)
  const isCharged = listings.some(listing => {
    const key = activationChargeKey({ ...listing, statusCode: ListingStatusCodes.Exp })
    return Number(listing.charges?.[key]) > 0
  })
  const canBeReactivated = withInvalidLocation.length < listings.length && (isInfoLoaded || isSG)
  return [
    ...endedProducts(listings, formatMessage),
    ...(isSG && !isInfoLoaded && !hasCampaign ? [formatMessage({ id: 'listings.deactivate_ends_campaigns' })] : []),
    ...(canBeReactivated ? [formatMessage({ id: isCharged ? paidReactivation : freeReactivation })] : []),
    ...(withInvalidLocation.length > 0 ? [formatMessage({ id: noReactivation })] : []),
    ...(listings.some(({ isSboCrossListed }) => isSboCrossListed) ? [formatMessage({ id: copy })] : [])
  ]
}

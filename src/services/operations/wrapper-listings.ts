import type { ListingPayload } from '../wrapper-listings/Listing'
import { ListingsApi } from '../wrapper-listings/ListingsApi'
import { PermissionsApi } from '../wrapper-listings/PermissionsApi'
import { ReferenceApi } from '../wrapper-listings/ReferenceApi'
import { UsersApi } from '../wrapper-listings/UsersApi'
import { type DescribeOperations, marketHeaders } from './Operations'

export const wrapperListings: DescribeOperations = setting => {
  const { get, brand, listingId } = setting
  const listings = get(ListingsApi)
  const payload: ListingPayload = { price: { min: 5100 }, headlines: [{ text: 'Near the park', locale: 'en', brand }] }
  return {
    address: 'wrapper-listings',
    headers: marketHeaders(setting),
    operations: [
      [() => listings.getListing(listingId), `GET v1/listings/${listingId}`],
      [() => listings.createListing(payload), 'POST v1/listings', payload],
      [() => listings.updateListing(listingId, payload), `PATCH v1/listings/${listingId}`, payload],
      [
        () => listings.getListingPrices(listingId, 'activate,repost'),
        `GET v1/ads-products/offerings?listingId=${listingId}&groupTypeCodes=activate,repost&t=now`
      ],
      [() => listings.getCreditSummary(), 'GET v2/ads-products/credit-summary'],
      [
        () => listings.getCreditSummary({ includeConversion: false }),
        'GET v2/ads-products/credit-summary?includeConversion=false'
      ],
      [() => get(ReferenceApi).getReference(), 'GET v1/references'],
      [() => get(UsersApi).getProfile(), 'GET v1/users/profile'],
      [() => get(PermissionsApi).getListingPermissions(listingId), `GET v1/permissions/listings/${listingId}`]
    ]
  }
}

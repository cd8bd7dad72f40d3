import { AdsProductsApi } from '../ads-products/AdsProductsApi'
import type { DescribeOperations } from './Operations'

export const adsProducts: DescribeOperations = ({ get, region, agentId, listingId }) => {
  const products = get(AdsProductsApi)
  const action = { userId: agentId, listingId, expectedCredit: 3, origin: 'listing-creation-mobile-android' }
  return {
    address: 'ads-products/api',
    query: { region },
    operations: [
      [() => products.activateListing(action), 'POST v1/listing/activate', action],
      [() => products.repostListing(action), 'POST v1/listing/repost', action]
    ]
  }
}

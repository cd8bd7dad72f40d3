import { ListingType } from '../../../base/constants/listingCodes'
import type { Lcv3Store } from '../store/Lcv3Store'
import { PriceInsightsStatus } from '../store/states'
import { commonPayload, inLowerCase, yesOrNo } from './payloadFields'

function describePrice({ listing, priceInsights }: Lcv3Store) {
  const { typeCode, price, propertyUnit, location } = listing.data
  const [floor, unit] = (location.unit ?? '').split('-')
  return {
    price_type: price.type,
    selling_price: typeCode === ListingType.Sale ? price.value : null,
    rental_price: typeCode === ListingType.Rent ? price.value : null,
    maintenance_fee: propertyUnit.maintenanceFee,
    intent: inLowerCase(typeCode),
    floor: floor || null,
    unit_number: unit || null,
    error: yesOrNo(priceInsights.status === PriceInsightsStatus.Error)
  }
}

/** The service returns 0 for an unknown price. */
const knownPrice = (value: number | undefined) => Number(value) || null

function describeMarket({ priceInsights: { insights } }: Lcv3Store) {
  const { medianTransactedPrice, lastTransaction } = insights?.transactionsData ?? {}
  return {
    estimated_price: knownPrice(insights?.proxyPrice),
    median_transacted_price: knownPrice(medianTransactedPrice),
    latest_transacted_price: knownPrice(lastTransaction?.price),
    median_similar_listings: knownPrice(insights?.competitionMedianPrice)
  }
}

export const getPriceInsightsEventPayload = (store: Lcv3Store) => ({
  ...describePrice(store),
  ...describeMarket(store),
  price: store.listing.data.price.value,
  ...commonPayload(store)
})

export const getPriceEventPayload = (store: Lcv3Store) => ({
  ...describePrice(store),
  price: store.listing.data.price.value,
  price_insights_clicked: store.events.priceInsightsClicks,
  ...describeMarket(store),
  price_updated: yesOrNo(store.events.isSuggestedPriceUpdated),
  ...commonPayload(store)
})

import { atom } from 'jotai'
import { listingAtom } from '../../flow/draftAtoms'
import { createStepTracking, trackedListingTypeAtom } from '../../flow/stepTracking'
import { priceInsightResultAtom } from './insightAtoms'

const errorAtom = atom(get => {
  const result = get(priceInsightResultAtom)
  return result && (result.status === 'failure' ? 'yes' : 'no')
})

const priceInsightsPayloadAtom = atom(get => {
  const draft = get(listingAtom)
  const type = draft?.listingTypeCode
  return {
    price_type: draft?.priceType,
    selling_price: type === 'SALE' ? draft?.priceValue : undefined,
    rental_price: type === 'RENT' ? draft?.priceValue : undefined,
    maintenance_fee: draft?.priceMaintenanceFee,
    floor: draft?.locationAddressFloor,
    unit_number: draft?.locationAddressUnit,
    error: get(errorAtom),
    estimated_price: draft?.estimatedPrice,
    median_transacted_price: draft?.medianTransactedPrice,
    latest_transacted_price: draft?.latestTransactedPrice,
    median_similar_listings: draft?.similarListingsMedianPrice,
    price: draft?.priceValue
  }
})

const stepTrackingAtom = createStepTracking('select_price', get => ({
  ...get(trackedListingTypeAtom),
  ...get(priceInsightsPayloadAtom),
  price_insights_clicked: get(listingAtom)?.loadPriceInsightCount
}))

/** Analytics data of the price step, including the price comparison. */
export const priceEventTrackingAtom = atom(get => ({
  ...get(stepTrackingAtom),
  priceInsightsPayload: get(priceInsightsPayloadAtom)
}))

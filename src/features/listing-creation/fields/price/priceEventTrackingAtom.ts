import { atom } from 'jotai'
import { listingAtom } from '../../flow/draftAtoms'
import { listingCreationEventTrackingAtom } from '../../flow/listingAtoms'
import { priceInsightResultAtom } from './insightAtoms'

const errorAtom = atom(get => {
  const result = get(priceInsightResultAtom)
  return result && (result.status === 'failure' ? 'yes' : 'no')
})

/** What the step tells of the draft when the agent comes and goes, and when they compare the price. */
export const priceEventTrackingAtom = atom(get => {
  const { event, payload } = get(listingCreationEventTrackingAtom)
  const draft = get(listingAtom)
  const type = draft?.listingTypeCode
  const priceInsightsPayload = {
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
  const step = {
    type: draft?.projectCategoryTypeCode === 'R' ? 'residential' : 'commercial',
    intent: type === 'OPT' ? 'sale' : type,
    ...priceInsightsPayload,
    price_insights_clicked: draft?.loadPriceInsightCount
  }
  return {
    event,
    label: 'select_price',
    listingCreationEventPayload: payload,
    payload: { ...payload, ...step },
    priceInsightsPayload
  }
})

import { agentInsightsUrl } from '../../../base/addresses/serviceUrls'
import { COUNTRY, type Country, type Locale } from '../../../base/constants/build'
import { NetworkService } from '../../../base/network/NetworkService'
import { PriceInsightsActions } from '../store/actions'
import type { Lcv3Store } from '../store/Lcv3Store'
import { isDeepEqual } from '../store/records'
import { type PriceInsightsResponse, PriceInsightsStatus } from '../store/states'

/** Returns the request for price insights, which contains the property details that affect the price. */
export function getPriceInsightsRequest({ listing }: Lcv3Store) {
  const { location, sizes, property, typeCode } = listing.data
  const [floor, ...unit] = (location.unit ?? '').split('-')
  return {
    floor: floor || undefined,
    floorArea: sizes.floorArea[0]?.value ?? undefined,
    listingType: typeCode ?? undefined,
    postCode: location.postalCode ?? undefined,
    propertyType: property.typeCode ?? undefined,
    unit: unit.join('-') || undefined
  }
}
export type PriceInsightsRequest = ReturnType<typeof getPriceInsightsRequest>

export const getPricingInsightsData = (
  request: PriceInsightsRequest,
  locale: Locale,
  country: Country
): Promise<PriceInsightsResponse> =>
  NetworkService.post(`/price-insights?region=${country}`, { data: request }, null, agentInsightsUrl(locale), '')

/** The last request, by store. */
const newest = new WeakMap<Lcv3Store, PriceInsightsRequest>()

/** Loads the price insights. Only the response to the latest request is used. */
export async function fetchPriceInsights(request: PriceInsightsRequest, store: Lcv3Store): Promise<void> {
  const { priceInsightsDispatch, globals } = store
  newest.set(store, request)
  const isNewest = () => newest.get(store) === request
  priceInsightsDispatch({
    type: PriceInsightsActions.UpdatePriceInsightsStatus,
    payload: PriceInsightsStatus.Processing
  })
  try {
    const payload = await getPricingInsightsData(request, globals.locale, COUNTRY)
    if (isNewest()) priceInsightsDispatch({ type: PriceInsightsActions.UpdatePriceInsights, payload })
  } catch {
    if (!isNewest()) return
    priceInsightsDispatch({
      type: PriceInsightsActions.UpdatePriceInsightsStatus,
      payload: PriceInsightsStatus.Error
    })
  }
}

/** Clears the price insights once the home they were loaded for has changed. */
export function clearOutdatedPriceInsights(store: Lcv3Store): void {
  const lastRequest = newest.get(store)
  if (!lastRequest || isDeepEqual(lastRequest, getPriceInsightsRequest(store))) return
  newest.delete(store)
  store.priceInsightsDispatch({ type: PriceInsightsActions.ResetPriceInsights })
}

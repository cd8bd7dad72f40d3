import { useEffect } from 'react'
import { COUNTRY, Countries } from '../../../base/constants/build'
import { getCountryCurrency } from '../../../base/constants/countries'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { numberWithCommas } from '../../../base/formats/numbers'
import { useStore } from '../../../stores/StoreProvider'
import { getAreaBasedOnResolution } from '../lpiDates'
import { useShownListing } from '../useShownListing'
import { comparePrice } from './comparePrice'

/** Gap between the currency and the amount. There is none after the baht sign, as in the listing's own price. */
const gap = COUNTRY === Countries.Th ? '' : '\u00a0'

export const priceText = (price: number | string) => `${getCountryCurrency()}${gap}${numberWithCommas(price)}`

/**
 * Loads the prices of similar listings, and returns texts that compare the listing with them. Without similar listings,
 * the texts are missing. The component has to be an observer.
 */
export function usePriceInsightsInfo(): { title?: string; description?: string } {
  const { listingPerformanceInsightsService: service } = useStore()
  const { formatMessage, locale } = useLocalize()
  const { listingId } = service.data
  const listing = useShownListing()
  useEffect(() => {
    if (listingId) void service.fetchPriceInsights({ listingId })
  }, [service, listingId])

  const insights = service.priceInsightsResponse
  const difference = comparePrice(listing?.price?.value, insights)
  if (difference === undefined) return {}
  const { minPrice, maxPrice, medianPrice } = insights.similarListings
  const comparison = difference > 0 ? 'above' : difference < 0 ? 'below' : 'usual'
  const kind = insights.similarListingCount === 1 ? 'one_listing' : minPrice === maxPrice ? 'one_price' : 'listings'
  return {
    title: formatMessage({ id: `price_insights.${comparison}` }, { percent: Math.abs(difference) }),
    description: formatMessage(
      { id: `price_insights.${kind}` },
      {
        count: insights.similarListingCount,
        area: getAreaBasedOnResolution(insights.level, locale),
        median: priceText(medianPrice),
        min: priceText(minPrice),
        max: priceText(maxPrice)
      }
    )
  }
}

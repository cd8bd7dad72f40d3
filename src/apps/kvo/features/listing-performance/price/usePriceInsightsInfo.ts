import { useEffect } from 'react'
import { COUNTRY, Countries } from '../../../base/constants/build'
import { getCountryCurrency } from '../../../base/constants/countries'
import { useLocalize } from '../../../base/contexts/useLocalize'
import { numberWithCommas } from '../../../base/formats/numbers'
import { useStore } from '../../../stores/StoreProvider'
import { getAreaBasedOnResolution } from '../lpiDates'
import { useShownListing } from '../useShownListing'
import { comparePrice } from './comparePrice'

/** As the listing's own price is written: the sign of the baht stands close to its amount. */
const gap = COUNTRY === Countries.Th ? '' : '\u00a0'

export const priceText = (price: number | string) => `${getCountryCurrency()}${gap}${numberWithCommas(price)}`

/**
 * Reads what similar listings cost, and says how the price compares with them. Both texts are missing where there is
 * nothing to compare. For observers.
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
  const standing = difference > 0 ? 'above' : difference < 0 ? 'below' : 'usual'
  const kind = insights.similarListingCount === 1 ? 'one_listing' : minPrice === maxPrice ? 'one_price' : 'listings'
  return {
    title: formatMessage({ id: `price_insights.${standing}` }, { percent: Math.abs(difference) }),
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

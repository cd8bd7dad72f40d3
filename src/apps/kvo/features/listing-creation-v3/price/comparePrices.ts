import type { FormatMessage } from '../../../base/contexts/useLocalize'
import type { PriceInsightsAnswer } from '../store/states'

export interface ReferencePrices {
  estimatedPrice: number
  medianPrice: number
}

/** Whole sums, as a listing has them. */
export const getReferencePrices = (insights: PriceInsightsAnswer | null): ReferencePrices => ({
  estimatedPrice: Math.round(insights?.proxyPrice || 0),
  medianPrice: Math.round(insights?.transactionsData?.medianTransactedPrice || 0)
})

/** What the agent's price is compared with. */
export const getReferencePrice = ({ estimatedPrice, medianPrice }: ReferencePrices) => estimatedPrice || medianPrice

/** By how many percent a price is above another one, or below it. */
export const calculateGrowthPercentage = (price: number, reference: number): number =>
  reference ? ((price - reference) / reference) * 100 : 0

/** Says how the agent's price stands to the reference price. */
export function getComparison(currentPrice: number, prices: ReferencePrices, formatMessage: FormatMessage): string {
  const reference = getReferencePrice(prices)
  const percentage = Math.abs(calculateGrowthPercentage(currentPrice, reference))
  const priceType = formatMessage({
    id: prices.estimatedPrice ? 'price_insights.price_type.estimated' : 'price_insights.price_type.median'
  })
  if (currentPrice === reference) return formatMessage({ id: 'price_insights.header.title.equal' }, { priceType })
  if (percentage < 0.5) return formatMessage({ id: 'price_insights.header.title.close' }, { priceType })
  const difference = formatMessage({
    id: currentPrice > reference ? 'price_insights.price_type.higher' : 'price_insights.price_type.lower'
  })
  const competitive = percentage > 100 ? formatMessage({ id: 'price_insights.header.title.competitive' }) : ''
  return formatMessage(
    { id: 'price_insights.header.title.success' },
    { percentage: String(Math.round(percentage)), priceType, competitive, difference }
  ).trim()
}

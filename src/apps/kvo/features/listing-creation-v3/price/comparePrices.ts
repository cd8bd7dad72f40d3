import type { FormatMessage } from '../../../base/contexts/useLocalize'
import type { PriceInsightsResponse } from '../store/states'

export interface ReferencePrices {
  estimatedPrice: number
  medianPrice: number
}

/** Returns the market prices for a home, rounded because listings have whole prices. */
export const getReferencePrices = (insights: PriceInsightsResponse | null): ReferencePrices => ({
  estimatedPrice: Math.round(insights?.proxyPrice || 0),
  medianPrice: Math.round(insights?.transactionsData?.medianTransactedPrice || 0)
})

/** Returns the price to compare the agent's price with: the estimate or, without one, the median. */
export const getReferencePrice = ({ estimatedPrice, medianPrice }: ReferencePrices) => estimatedPrice || medianPrice

/** How far a price is from the reference price, in percent. Negative if it is lower. */
export const calculateGrowthPercentage = (price: number, reference: number): number =>
  reference ? ((price - reference) / reference) * 100 : 0

/** Describes the agent's price relative to the reference price. */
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

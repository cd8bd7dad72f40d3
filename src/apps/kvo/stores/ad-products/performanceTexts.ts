import { ProductTypes } from '../../base/constants/adProducts'
import { PerformanceStatusCodes, PerformanceSuggestion } from '../../base/constants/performance'
import type { FormatMessage } from '../../base/contexts/useLocalize'
import { creditsText } from '../../base/formats/creditsText'
import type { TextId } from '../../base/texts/Texts'
import { getProductCharge } from './charges'
import { getIsPaidRepost, type ListingAdProducts } from './getIsPaidRepost'
import { getProductFromListing } from './products'

/** Returns the text of a buy button, with the price once it is known. */
export function getPriceStringForCTA(
  id: TextId,
  productType: string,
  charges: ListingAdProducts['charges'],
  products: ListingAdProducts['products'],
  formatMessage: FormatMessage
): string {
  const charge = getProductCharge(charges, getProductFromListing(products, productType) ?? { productType })
  const price = charge === 0 ? formatMessage({ id: 'ad_product.free' }) : charge && creditsText(charge, formatMessage)
  return formatMessage({ id }, { price: price ? ` · ${price}` : '' })
}

interface Proposal {
  /** Ad product to suggest, if any. Except for reposts, active products aren't suggested. */
  productType?: string
  button: TextId
  text: TextId
}

const proposals: Partial<Record<string, Proposal>> = {
  [PerformanceSuggestion.EditCover]: {
    button: 'performance.recommendation.btn.edit.cover',
    text: 'performance.recommendation.edit.cover'
  },
  [PerformanceSuggestion.IncScr]: {
    button: 'performance.recommendation.btn.inc.scr',
    text: 'performance.recommendation.inc.scr'
  },
  [PerformanceSuggestion.RankedSpotlight]: {
    productType: ProductTypes.RankedSpotlight,
    button: 'performance.recommendation.btn.ranked_spotlight',
    text: 'performance.recommendation.ranked_sporlight'
  },
  [PerformanceSuggestion.Boost]: {
    productType: ProductTypes.BoostV2,
    button: 'performance.recommendation.btn.boost',
    text: 'performance.recommendation.boost'
  },
  [PerformanceSuggestion.Repost]: {
    productType: ProductTypes.Repost,
    button: 'performance.recommendation.btn.repost',
    text: 'performance.recommendation.repost'
  }
}

const paidRepost: Proposal = {
  productType: ProductTypes.Repost,
  button: 'performance.recommendation.btn.paid_repost',
  text: 'performance.recommendation.paid_repost'
}

function proposalFor(
  action: string,
  charges: ListingAdProducts['charges'],
  products: ListingAdProducts['products']
): Proposal | undefined {
  if (action === PerformanceSuggestion.Repost) {
    return getIsPaidRepost(charges, products) ? paidRepost : proposals[action]
  }
  const proposal = proposals[action]
  const isRunning = proposal?.productType && getProductFromListing(products, proposal.productType)?.isActive
  return isRunning ? undefined : proposal
}

/** Returns the text of the suggestion's button. Empty if there is nothing to do. */
export function getListingPerformanceCTA(
  action: string,
  charges: ListingAdProducts['charges'],
  products: ListingAdProducts['products'],
  formatMessage: FormatMessage
): string {
  const { productType, button } = proposalFor(action, charges, products) ?? {}
  if (!button) return ''
  return productType
    ? getPriceStringForCTA(button, productType, charges, products, formatMessage)
    : formatMessage({ id: button })
}

/** Returns the suggestion for the agent. Empty if there is nothing to do. */
export function getListingPerformanceRecomendation(
  action: string,
  charges: ListingAdProducts['charges'],
  products: ListingAdProducts['products'],
  formatMessage: FormatMessage
): string {
  const proposal = proposalFor(action, charges, products)
  return proposal ? formatMessage({ id: proposal.text }) : ''
}

const statuses: Partial<Record<string, TextId>> = {
  [PerformanceStatusCodes.Average]: 'performance.status.avg',
  [PerformanceStatusCodes.BelowAverage]: 'performance.status.below.avg',
  [PerformanceStatusCodes.Leader]: 'performance.status.lead',
  [PerformanceStatusCodes.NearLeader]: 'performance.status.make.lead'
}

export function getListingPerformanceStatus(code: string | null | undefined, formatMessage: FormatMessage): string {
  const id = statuses[code ?? '']
  return id ? formatMessage({ id }) : '-'
}

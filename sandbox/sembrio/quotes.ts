import { referenceData } from '@sbo/base/codes/referenceData'
import type { Agent, Listing } from '../data/types'
import type { World } from '../data/World'
import type { Credit } from '../listings/credits'
import { isRunning } from '../listings/products'
import { togglesOf } from './switches'

const { premium, featured, standard, premiumPlus } = referenceData.productCodes

/** The ad product on Kelvaro that corresponds to each tier. */
export const tierProducts: Record<number, string> = {
  [premiumPlus]: 'zephra',
  [premium]: 'spotlight',
  [featured]: 'boost-v2'
}

interface Tier {
  code: number
  starts?: string
  ends?: string
  isAuto?: boolean
}

/** Returns a listing's tier, with its dates. Expired listings keep their last tier. */
export function tierOf({ products, status }: Listing, now: Date): Tier {
  const counted = status === 'EXP' ? products : products.filter(each => isRunning(each, now))
  for (const [code, product] of Object.entries(tierProducts).sort(([one], [other]) => Number(other) - Number(one))) {
    const found = counted.find(each => each.code === product)
    if (found) return { ...found, code: Number(code) }
  }
  return { code: standard }
}

export const paysWithAdCredits = (world: World, agent: Agent) => togglesOf(world, agent).isCreditFlattening === true

/** How many days a listing stays online after it is paid for. */
export const listingDays = 60

interface Price {
  code: number
  days: number
  cost: number
  title: string
  description: string
}

const prices: Price[] = [
  { code: premium, days: 30, cost: 10, title: 'Premium', description: 'Your listing stands above all others.' },
  { code: premiumPlus, days: 30, cost: 14, title: 'Premium Plus', description: 'First of all premium listings.' },
  { code: featured, days: 7, cost: 3, title: 'Featured', description: 'Your listing stands above standard ones.' },
  { code: featured, days: 14, cost: 5, title: 'Featured', description: 'Your listing stands above standard ones.' },
  { code: standard, days: listingDays, cost: 1, title: 'Standard', description: 'Your listing is found by everybody.' }
]

const creditOf = (code: number, isFlattened: boolean): Credit => {
  if (isFlattened) return 'adCredit'
  return code === standard ? 'listingCredit' : 'featuredCredit'
}

/** Returns the price of a standard listing, in listing credits. */
export const listingPrice = ({ type }: Listing) => (type === 'SALE' ? 2 : 1)

/** What one featured or listing credit is worth in ad credits. */
export const adCreditsFor = { featuredCredit: 6, listingCredit: 2 }

/** Returns all tiers' prices for this listing. For some listings, "premium" is cheaper or "featured" lasts longer. */
export function quotesOf(world: World, agent: Agent, listing: Listing) {
  const isFlattened = paysWithAdCredits(world, agent)
  return prices.map(({ code, days, cost, title, description }) => {
    const credit = creditOf(code, isFlattened)
    const isListing = code === standard
    const worth = isFlattened ? adCreditsFor[isListing ? 'listingCredit' : 'featuredCredit'] : 1
    const full = (isListing ? listingPrice(listing) : cost) * worth
    const isDiscounted = code === premium && listing.id % 5 === 0
    const price = isDiscounted ? full * 0.8 : full
    const isPromo = code === featured && days === 14 && listing.id % 3 === 0
    const productDuration = isPromo ? 21 : days
    const remaining = agent.credits[credit]
    return {
      quoteId: `${listing.id}-${code}-${productDuration}-${price}`,
      productCode: code,
      productDuration,
      title,
      description,
      cost: price,
      originalCost: full,
      discountPercentage: isDiscounted ? 20 : 0,
      remaining,
      disabled: remaining < price,
      isPromo,
      promoBase: isPromo ? { productDuration: days } : null,
      credit
    }
  })
}

export type SandboxQuote = ReturnType<typeof quotesOf>[number]

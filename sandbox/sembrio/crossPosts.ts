import { referenceData } from '@sbo/base/codes/referenceData'
import type { Listing } from '../data/types'
import { chargesOf } from '../listings/charges'
import { accountOn, deductCredits } from '../listings/credits'
import { Rejection, type SembrioContext } from './SchemaPart'
import { fileFlags } from './switches'

const { premium, featured, standard, premiumPlus } = referenceData.productCodes
/** Surcharge by tier for cross-posting a listing to Kelvaro. Higher tiers also get a better placement there. */
const surcharges: Record<number, number> = { [standard]: 0, [featured]: 1, [premium]: 2, [premiumPlus]: 3 }

/** Returns the price of cross-posting the listing to Kelvaro for each tier, in the agent's Kelvaro ad credits. */
export function crossPostQuotes(listing: Listing, { var: { world, agent } }: SembrioContext) {
  if (!accountOn(world, agent, 'kvo') || listing.otherBrand?.status === 'ACT') return null
  const hasOwnPrice = fileFlags(world).quendleActivation === true
  return Object.entries(surcharges).map(([code, surcharge]) => ({
    productCode: Number(code),
    cost: hasOwnPrice ? chargesOf(listing).activate! + surcharge : 1
  }))
}

/**
 * Throws if Kelvaro would reject the listing. Otherwise, returns a function that posts the listing there. If the
 * listing is already online there, the function does nothing.
 */
export function prepareCrossPost(listing: Listing, productCode: number, c: SembrioContext): () => void {
  const { world, agent, clock } = c.var
  const account = accountOn(world, agent, 'kvo')
  if (!account) throw new Rejection(400, ['NO_KELVARO_ACCOUNT'], 'The agent has no account at Kelvaro')
  const quote = crossPostQuotes(listing, c)?.find(each => each.productCode === productCode)
  if (!quote) return () => {}
  if (account.credits.adCredit < quote.cost) {
    throw new Rejection(400, ['INSUFFICIENT_CREDIT'], 'The credits at Kelvaro do not reach')
  }
  return () => {
    const use = { at: clock.now(), listingId: listing.id, activity: 'publish', credit: 'adCredit' } as const
    deductCredits(world, account, { ...use, amount: quote.cost })
    listing.otherBrand = { brand: 'kvo', status: 'ACT' }
  }
}

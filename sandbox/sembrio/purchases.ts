/*
 * Sells tiers and online time for an agent's own listings, and changes the listing and the credits
 * in place. A purchase looks up its quotes, checks dates, photos and balances, and only then
 * deducts credits and updates the listing. buy leaves the status alone, so putting a draft or
 * expired listing online takes a separate call to putOnline. Failures are thrown as Rejection.
 */
import { referenceData } from '@sbo/base/codes/referenceData'
import type { Context } from 'hono'
import type { Listing } from '../data/types'
import { deductCredits } from '../listings/credits'
import type { SignedInEnv } from '../service'
import { listingDays, listingPrice, quotesOf, type SandboxQuote, tierOf, tierProducts } from './quotes'
import { Rejection } from './SchemaPart'

type SembrioContext = Context<SignedInEnv>

const { premium, standard, premiumPlus } = referenceData.productCodes
const day = 86_400_000
const minPremiumPhotos = 5
const isPremium = (code: number) => code === premium || code === premiumPlus

/**
 * An unknown ID and another agent's listing give the same 404, so the answer doesn't reveal which
 * listings exist.
 */
export function ownListing(id: string | number, c: SembrioContext): Listing {
  const listing = c.var.world.listings.get(id)
  if (listing?.agentId !== c.var.agent.id)
    throw new Rejection(404, ['LISTING_NOT_FOUND'], 'The agent has no such listing')
  return listing
}

/** Throws if the listing's status doesn't allow an action. */
export function requireStatus(listing: Listing, ...allowed: Listing['status'][]) {
  if (!allowed.includes(listing.status)) {
    throw new Rejection(400, ['INVALID_LISTING_STATUS'], `This cannot be done to a listing of status ${listing.status}`)
  }
}

const invalid = (message: string) => new Rejection(400, ['INVALID_QUOTE'], message)

function findQuotes(listing: Listing, ids: readonly string[], c: SembrioContext): SandboxQuote[] {
  // Quotes are calculated anew instead of being stored. Their IDs contain the duration and price,
  // so an ID stops matching once either has changed.
  const offered = quotesOf(c.var.world, c.var.agent, listing)
  const quotes = ids.map(id => {
    const quote = offered.find(({ quoteId }) => quoteId === id)
    if (!quote) throw invalid(`"${id}" is not a quote for this listing, or no longer valid`)
    return quote
  })
  const tiers = quotes.filter(({ productCode }) => productCode !== standard)
  // Allows at most one tier and one standard quote. Sending the same ID twice counts as two quotes
  // and is refused.
  if (tiers.length > 1 || quotes.length - tiers.length > 1) throw invalid('A listing takes one tier at a time')
  return quotes
}

/** Pays for all of the quotes and applies them to the listing. If one can't be paid, none is. */
export function buy(listing: Listing, ids: readonly string[], isAuto: boolean, c: SembrioContext) {
  const { world, agent, clock } = c.var
  const now = clock.now()
  const quotes = findQuotes(listing, ids, c)
  const tier = quotes.find(({ productCode }) => productCode !== standard)
  const listingQuote = quotes.find(({ productCode }) => productCode === standard)
  // True for listings that aren't online yet or any more. These must include the standard quote,
  // because they have no remaining time on which a tier could run.
  const isPublished = listing.status === 'DRAFT' || listing.status === 'EXP'
  if (isPublished && !listingQuote) throw invalid('The quote for the listing itself is missing')

  // An extension is added to the time that is left: with 10 days remaining, the listing then runs
  // for 70. If the expiry has already passed, counting starts now.
  const starts = isPublished ? now : Math.max(now, Date.parse(listing.expires!))
  const expires = listingQuote ? starts + listingDays * day : Date.parse(listing.expires!)
  // Allow two days of tolerance, because the app counts days, not hours.
  if (tier && now + tier.productDuration * day > expires + 2 * day) {
    throw invalid('The listing would end before its tier: the quote for the listing itself is missing')
  }
  const photos = listing.media.filter(({ kind }) => kind === 'photo').length
  if (tier && isPremium(tier.productCode) && photos < minPremiumPhotos) {
    throw new Rejection(400, ['INSUFFICIENT_IMAGES'], 'A premium listing needs five photos')
  }
  // Costs are added up per credit type, because two quotes can draw on the same balance. When all
  // is paid in ad credits, Premium at 60 and a sale listing at 4 need 64 together. A balance of 62
  // would cover each alone but not both.
  const needed = new Map<string, number>()
  for (const { credit, cost } of quotes) needed.set(credit, (needed.get(credit) ?? 0) + cost)
  for (const [credit, cost] of needed) {
    if (agent.credits[credit as 'adCredit'] < cost) {
      throw new Rejection(400, ['INSUFFICIENT_CREDIT'], 'The credits do not reach')
    }
  }

  // Every check must come before this loop. A throw between two deductions would leave the
  // purchase half paid.
  for (const { credit, cost, productCode, productDuration } of quotes) {
    const activity = productCode !== standard ? 'upgrade' : isPublished ? 'publish' : 'extend'
    const use = { at: now, listingId: listing.id, credit, amount: cost, activity, productCode, days: productDuration }
    deductCredits(world, agent, use as Parameters<typeof deductCredits>[2])
  }
  listing.expires = new Date(expires).toISOString()
  // A new tier replaces the old products and runs from now, so time left on an earlier tier isn't
  // carried over. A standard quote alone clears the products, which extend has to undo.
  if (tier) {
    const ends = new Date(now + tier.productDuration * day).toISOString()
    const code = tierProducts[tier.productCode]!
    listing.products = [{ code, starts: clock.date().toISOString(), ends, isAuto, credits: tier.cost }]
  } else if (listingQuote) listing.products = []
}

/** Puts a listing online, or moves it back to the top of the search results. */
export function putOnline(listing: Listing, now: Date) {
  listing.status = 'ACT'
  // Keeps the first date when a listing goes online again.
  listing.firstPosted ??= now.toISOString()
  listing.lastPosted = now.toISOString()
}

/** Price for moving a listing back to the top of the search results, in ad credits. */
export const readvertisePrice = listingPrice

export function readvertise(listing: Listing, c: SembrioContext) {
  const { world, agent, clock } = c.var
  requireStatus(listing, 'ACT')
  if (isPremium(tierOf(listing, clock.date()).code)) {
    throw new Rejection(400, ['INVALID_LISTING_STATUS'], 'Premium listings stand at the top already')
  }
  const at = clock.now()
  const amount = readvertisePrice(listing)
  const use = { at, listingId: listing.id, activity: 'readvertise', credit: 'adCredit', amount } as const
  // The payment must succeed before the listing moves: deductCredits returns a falsy value when it
  // doesn't, and putOnline is then never reached.
  if (!deductCredits(world, agent, use)) throw new Rejection(400, ['INSUFFICIENT_CREDIT'], 'The credits do not reach')
  putOnline(listing, clock.date())
}

export function extend(listing: Listing, c: SembrioContext) {
  requireStatus(listing, 'ACT')
  // The price list has a standard entry for every listing, so a quote is found here.
  const quote = quotesOf(c.var.world, c.var.agent, listing).find(({ productCode }) => productCode === standard)!
  // Keeps the current products, because buy sets an empty array when only the standard quote is
  // paid. Restoring them afterwards lets a running tier continue. If buy throws, it has not
  // touched them yet.
  const { products } = listing
  buy(listing, [quote.quoteId], false, c)
  listing.products = products
}

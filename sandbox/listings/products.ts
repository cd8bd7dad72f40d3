import { CurrencyTypeCode } from '@service/dorvelle-api/adProductCodes'
import type { Agent, Listing } from '../data/types'
import type { World } from '../data/World'
import { chargesOf, maxZephraProPerProject } from './charges'
import { spend } from './credits'

const week = 7 * 86_400_000

export const isRunning = ({ ends }: { ends: string }, now: Date): boolean => Date.parse(ends) > now.getTime()

export const runningProduct = (listing: Listing, code: string, now: Date) =>
  listing.products.find(product => product.code === code && isRunning(product, now))

/** Returns how many more listings in the project can book the ad product Zephra Pro. Undefined where it isn't sold. */
export function slotsLeft(world: World, now: Date, listing: Listing): number | undefined {
  if (chargesOf(listing)['zephra-pro'] === undefined) return undefined
  const taken = world.listings.where(
    each => each.projectId === listing.projectId && Boolean(runningProduct(each, 'zephra-pro', now))
  )
  return Math.max(0, maxZephraProPerProject - taken.length)
}

export const bookingErrors = { mismatch: 4005, noCredits: 10002, notAllowed: 10008, noPlace: 10011 }

interface Booking {
  productType: string
  expectedCredit: number
  isAuto?: boolean
}

/** Books an ad product for a week, and deducts the credits. Returns 0, or an error code if that fails. */
export function bookProduct(world: World, now: Date, agent: Agent, listing: Listing, booking: Booking): number {
  const { productType: code, expectedCredit, isAuto = false } = booking
  const charge = chargesOf(listing)[code]
  if (charge === undefined || ['activate', 'repost'].includes(code) || listing.status !== 'ACT') {
    return bookingErrors.notAllowed
  }
  if (charge !== Number(expectedCredit)) return bookingErrors.mismatch
  if (runningProduct(listing, code, now)) return bookingErrors.notAllowed
  if (code === 'zephra-pro' && slotsLeft(world, now, listing) === 0) return bookingErrors.noPlace
  const use = { at: now.getTime(), listingId: listing.id, activity: 'upgrade' as const }
  if (!spend(world, agent, agent.brand, CurrencyTypeCode.AdCredit, charge, use)) return bookingErrors.noCredits
  const ends = new Date(now.getTime() + week).toISOString()
  listing.products = [
    ...listing.products.filter(product => product.code !== code),
    { code, starts: now.toISOString(), ends, isAuto, credits: charge }
  ]
  return 0
}

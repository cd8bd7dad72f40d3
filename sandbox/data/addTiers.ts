import type { SampleSource } from './SampleSource'
import type { Agent, Listing } from './types'

const day = 86_400_000

/** Tiers that the sample listings get in rotation: standard, featured, premium and premium plus. */
const tiers = [undefined, { code: 'boost-v2', days: 14 }, { code: 'spotlight', days: 30 }, { code: 'zephra', days: 30 }]

/**
 * Adds tiers to Sembrio's listings. Also extends most listings by 30 days. The others expire too soon for agents to buy
 * a new tier.
 */
export function addTiers({ now }: SampleSource, { brand }: Agent, listings: Listing[]) {
  if (brand !== 'sbo') return
  const counts = new Map<string, number>()
  for (const listing of listings) {
    const count = counts.get(listing.status) ?? 0
    counts.set(listing.status, count + 1)
    listing.products = []
    if (!['ACT', 'SUSP', 'EXP'].includes(listing.status)) continue
    const expires = Date.parse(listing.expires!)
    const isExpired = listing.status === 'EXP'
    if (!isExpired && count % 5 !== 4) listing.expires = new Date(expires + 30 * day).toISOString()
    const tier = tiers[count % tiers.length]
    if (!tier) continue
    const ends = isExpired ? expires : now + (3 + (count % 10)) * day
    listing.products.push({
      code: tier.code,
      starts: new Date(ends - tier.days * day).toISOString(),
      ends: new Date(ends).toISOString(),
      isAuto: count % 8 === 2
    })
  }
  // Give one active listing a description that exceeds the limit, like old listings from before there was a limit.
  const longListing = listings.filter(({ status }) => status === 'ACT')[6]
  if (longListing && listings.length >= 50)
    longListing.description = { en: `${longListing.description.en} `.repeat(40).trim() }
}

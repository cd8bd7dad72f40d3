import type { Listing } from '../data/types'
import { seedOf } from './answers'
import { listingsWithCurrentAreas } from './saveAnswers'

/** Returns whether a listing's rank has been lowered. */
export const isDegraded = ({ id, status }: Listing) =>
  (status === 'SUSP' && id % 8 === 4) || (status === 'EXP' && id % 5 === 3) || (status === 'ACT' && id % 15 === 8)

/**
 * Returns whether a listing lacks details that buyers need. `isWithinGracePeriod` returns whether the agent still has
 * time to add them.
 */
export const lacksDetails = (listing: Listing) =>
  (listing.id % 17 === 5 || listing.id % 25 === 14) && !listingsWithCurrentAreas.has(listing)
export const isWithinGracePeriod = (listing: Listing) => lacksDetails(listing) && listing.id % 3 === 0

export const permissions = [
  'canPublishListing',
  'canOfflineListing',
  'canDeleteListing',
  'canDuplicateListing',
  'canEditListing',
  'canUpgradeListing',
  'canReAdvertiseListing',
  'canExtendListing'
] as const

/** Returns whether the agent has a permission for the listing. One listing in 24 lacks one of the permissions. */
export const isPermitted = ({ id }: Listing, name: (typeof permissions)[number]) =>
  id % 24 !== 21 || permissions[Math.floor(id / 24) % permissions.length] !== name

const genders = ['Any', 'Female', 'Male'].map((description, index) => ({ code: index + 1, description }))
const cooking = ['Allowed', 'Light cooking', 'Not allowed'].map((description, index) => ({
  code: index + 1,
  description
}))
const pick = <T>(list: readonly T[], seed: number) => list[seed % list.length]!

/** Returns the conditions for tenants, which exist only at Sembrio. */
export function tenancyOf(listing: Listing) {
  if (listing.type !== 'RENT') return {}
  const seed = seedOf(listing)
  return {
    isOwnerStaying: false,
    isPetAllowed: seed % 2 === 1,
    isWifiIncluded: seed % 3 === 0,
    isUtilityIncluded: false,
    isVisitorAllowed: true,
    maximumTenant: Math.max(1, listing.bedrooms) * 2,
    allowedTenantGender: pick(genders, seed),
    cookingRule: pick(cooking, seed)
  }
}

import type { Listing, Project } from '../data/types'
import { referenceOf } from './listing'
import { lists } from './references'

/** Such a listing has lost its place among the others. */
export const isDegraded = ({ id, status }: Listing) =>
  (status === 'SUSP' && id % 8 === 4) || (status === 'EXP' && id % 5 === 3) || (status === 'ACT' && id % 15 === 8)

/** Some listings lack details that buyers need; for some of them the time is over. */
export const lacksDetails = ({ id }: Listing) => id % 17 === 5 || id % 25 === 14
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

/** One listing in 24 lacks one of them. */
export const isPermitted = ({ id }: Listing, name: (typeof permissions)[number]) =>
  id % 24 !== 21 || permissions[Math.floor(id / 24) % permissions.length] !== name

const genders = ['Any', 'Female', 'Male'].map((description, index) => ({ code: index + 1, description }))
const cooking = ['Allowed', 'Light cooking', 'Not allowed'].map((description, index) => ({
  code: index + 1,
  description
}))
const pick = <T>(list: readonly T[], seed: number) => list[seed % list.length]!

/** The older editor's answers, which the marketplaces do not share. A copy has the same ones. */
export function detailsOf({ type, price, floorArea, furnishing, bedrooms }: Listing, project?: Project) {
  const seed = Math.round(price / 100 + floorArea)
  const isFreehold = project?.tenure === 'FREEHOLD'
  const isRent = type === 'RENT'
  return {
    tenure: referenceOf('tenures', isFreehold ? 1 : 2),
    unitType: pick(lists.unitTypes, seed),
    direction: pick(lists.propertyDirections, seed),
    storey: project?.group === 'L' ? pick(lists.storeys, seed) : null,
    conditions: [referenceOf('conditions', { UNFUR: 1, PART: 2, FULL: 3 }[furnishing ?? 'UNFUR'])],
    storeRoom: seed % 3,
    carPark: 1 + (seed % 2),
    isAuction: !isRent && seed % 11 === 4,
    listingRefNo: seed % 4 === 0 ? `REF-${seed}` : null,
    extension: {
      availableDate: null,
      unexpiredLeaseYear: isFreehold ? null : 60 + (seed % 35),
      isCoAgency: seed % 2 === 0,
      isBumiLot: seed % 9 === 1,
      titleType: referenceOf('titleTypes', project?.group === 'L' ? 1 : 2),
      landTitleType: referenceOf('landTitleTypes', project?.group === 'C' ? 2 : 1),
      occupancies: pick(lists.occupancies, seed),
      ...(isRent && {
        isOwnerStaying: false,
        isPetAllowed: seed % 2 === 1,
        isWifiIncluded: seed % 3 === 0,
        isUtilityIncluded: false,
        isVisitorAllowed: true,
        maximumTenant: Math.max(1, bedrooms) * 2,
        allowedTenantGender: pick(genders, seed),
        cookingRule: pick(cooking, seed)
      })
    }
  }
}

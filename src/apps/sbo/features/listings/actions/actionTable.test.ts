import { referenceData } from '../../../base/codes/referenceData'
import type { Listing, ListingPermissions } from '../../../stores/listings/Listing'
import { actionsOf, bulkActionsOf, isForBulk } from './actionTable'

const { draft, online, offline, expired } = referenceData.statusCodes
const { premium, featured, standard, premiumPlus } = referenceData.productCodes
const { readvertise, upgrade, extend, onlineExpired } = referenceData.bulkOperationType

const allowed: ListingPermissions = {
  canPublishListing: true,
  canOfflineListing: true,
  canDeleteListing: true,
  canDuplicateListing: true,
  canReAdvertiseListing: true,
  canUpgradeListing: true,
  canExtendListing: true
}
const listing = (status: number, tier: number, more: Partial<Listing> = {}): Listing => ({
  id: '7',
  status: { code: status },
  listingProduct: { code: tier },
  requestorListingPermission: allowed,
  ...more
})
const without = (name: keyof ListingPermissions) => ({ requestorListingPermission: { ...allowed, [name]: false } })

test.each<[string, Listing, string]>([
  ['a standard listing', listing(online, standard), 'readvertise upgrade extend share duplicate offline'],
  ['a premium listing', listing(online, premiumPlus), 'extend share duplicate offline'],
  ['a degraded listing', listing(online, standard, { isDegraded: true }), 'extend share duplicate offline'],
  [
    'a listing with auto upgrade',
    listing(online, premium, { isAutoUpgrade: true }),
    'extend cancelAutoUpgrade share duplicate offline'
  ],
  [
    'a listing without upgrades',
    listing(online, featured, without('canUpgradeListing')),
    'readvertise extend share duplicate offline'
  ],
  ['an offline listing', listing(offline, premium), 'reactivate duplicate delete'],
  ['an expired listing', listing(expired, premium, without('canPublishListing')), 'duplicate delete'],
  ['a draft', listing(draft, standard), 'duplicate delete'],
  ['a listing without permissions', listing(offline, standard, { requestorListingPermission: null }), '']
])('%s offers the right actions', (_, each, actions) => expect(actionsOf(each).join(' ')).toBe(actions))

test('bulk actions depend on permissions and tiers', () => {
  const permissions = { listing: { canBulkPublish: true, canBulkDelete: false, canBulkExtend: true } }
  expect(bulkActionsOf(expired, permissions)).toEqual([{ action: 'reactivate', code: onlineExpired }])
  expect(bulkActionsOf(offline, permissions)).toEqual([])
  const tiersFor = (code: number) =>
    [premium, featured, standard, premiumPlus].filter(tier => isForBulk(listing(online, tier), code))
  expect([readvertise, upgrade, extend].map(tiersFor)).toEqual([
    [featured, standard],
    [standard],
    [premium, featured, standard, premiumPlus]
  ])
  expect(isForBulk(listing(online, standard, without('canExtendListing')), extend)).toBe(false)
})

import { referenceData } from '../../../base/codes/referenceData'
import type { Listing } from '../../../stores/listings/Listing'
import { actionsOf } from './actionsOf'

const { draft, online, offline, expired } = referenceData.statusCodes
const { premium, featured, standard, premiumPlus } = referenceData.productCodes

const allowed = { canPublishListing: true, canReAdvertiseListing: true, canUpgradeListing: true }
const listing = (status: number, tier: number, more: Partial<Listing> = {}): Listing => ({
  id: '7',
  status: { code: status },
  listingProduct: { code: tier },
  channel: { code: 2 },
  requestorListingPermission: allowed,
  ...more
})

test.each<[string, Listing, string[]]>([
  ['a standard one', listing(online, standard), ['readvertise', 'upgrade']],
  ['a featured one', listing(online, featured), ['readvertise', 'upgrade']],
  ['a premium one', listing(online, premiumPlus), []],
  ['a degraded one', listing(online, standard, { isDegraded: true }), []],
  [
    'one that may not be upgraded',
    listing(online, standard, { requestorListingPermission: { ...allowed, canUpgradeListing: false } }),
    ['readvertise']
  ],
  ['one that is offline', listing(offline, premium), ['reactivate']],
  ['an expired one', listing(expired, premium), ['reactivate']],
  ['one that may not be published', listing(expired, premium, { requestorListingPermission: null }), []],
  ['a draft', listing(draft, standard), []]
])('%s offers its actions', (_, each, actions) => expect(actionsOf(each)).toEqual(actions))

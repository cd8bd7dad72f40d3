import { init } from '../../../base/texts/init'
import { addTexts } from '../../../base/texts/translate'
import type { Listing } from '../../../stores/listings/Listing'
import { cardActionsOf } from './cardActions'
import { cardTexts } from './cardTexts'
import { ListingAttributeHelper } from './ListingAttributeHelper'
import { ListingCardHelper } from './ListingCardHelper'

const { getTitle, getName, getKind, getAreas } = ListingCardHelper
const [draft, online, offline, expired] = [1, 2, 3, 5]
const day = 86_400_000

beforeAll(async () => {
  await init()
  addTexts(cardTexts)
})

const listing = (statusCode: number, more: Partial<Listing> = {}): Listing => ({
  id: '7',
  status: { code: statusCode },
  listingProduct: { code: 3 },
  requestorListingPermission: {
    canDuplicateListing: true,
    canDeleteListing: true,
    canPublishListing: true,
    canReAdvertiseListing: true,
    canUpgradeListing: true
  },
  ...more
})

test.each([
  ['a draft', listing(draft!), ['duplicate', 'delete']],
  ['an online listing', listing(online!), ['duplicate', 'readvertise', 'upgrade']],
  ['a premium listing', listing(online!, { listingProduct: { code: 1 } }), ['duplicate']],
  ['a degraded listing', listing(online!, { isDegraded: true }), ['duplicate']],
  ['an offline listing', listing(offline!), ['duplicate', 'delete', 'reactivate']],
  ['an expired listing', listing(expired!), ['duplicate', 'delete', 'reactivate']],
  ['a listing without permissions', listing(expired!, { requestorListingPermission: null }), []]
])('the card of %s has the right buttons', (_, one, actions) => expect(cardActionsOf(one)).toEqual(actions))

test('a card leaves out missing values, and shows equal areas once', () => {
  expect(getTitle(listing(draft!))).toBeNull()
  expect(getName(listing(draft!))).toBe(getKind(listing(draft!)))
  expect(getAreas(listing(draft!, { saleableArea: 0, grossArea: null }))).toBe('')
  expect(getAreas(listing(draft!, { saleableArea: 1200, grossArea: 2, grossAreaMeasurement: { code: 2 } }))).toBe(
    '1,200 sq.ft | 2 acres'
  )
  expect(getAreas(listing(draft!, { saleableArea: 900, grossArea: 900, grossAreaMeasurement: { code: 1 } }))).toBe(
    '900 sq.ft'
  )
})

test('missing and past dates are shown correctly', () => {
  const { actionDateAttribute, expiredDateFormat } = ListingAttributeHelper
  expect(actionDateAttribute(draft, new Date())).toBe('-')
  expect(actionDateAttribute(online, null)).toBe('-')
  expect(expiredDateFormat(null)).toBe('-')
  expect(expiredDateFormat(new Date(Date.now() - day))).toBe('Today')
  expect(expiredDateFormat(new Date(Date.now() + 3 * day))).toBe('3 days')
})

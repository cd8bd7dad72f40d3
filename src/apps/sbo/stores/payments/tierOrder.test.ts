import { referenceData } from '../../base/codes/referenceData'
import { quotesFormatter } from '../../base/quotes/quotesFormatter'
import type { Listing } from '../listings/Listing'
import { tierOrder } from './tierOrder'

const { online, offline, expired } = referenceData.statusCodes
const { premium, featured, standard } = referenceData.productCodes

const listing = (status: number, tier: number, more: Partial<Listing> = {}): Listing => ({
  id: '7',
  status: { code: status },
  listingProduct: { code: tier },
  channel: { code: 2 },
  ...more
})

const items = [
  { quoteId: 'top', productCode: premium, productDuration: 30, cost: 10 },
  { quoteId: 'week', productCode: featured, productDuration: 7, cost: 3 },
  { quoteId: 'own', productCode: standard, productDuration: 60, cost: 2 }
]
const expiryDate = new Date(Date.now() + 20 * 86_400_000).toISOString()

test.each<[string, Listing, number, object, object]>([
  [
    'an upgrade that ends before the listing only takes its own quote',
    listing(online, standard, { expiryDate }),
    1,
    { action: 'upgrade', productCode: featured, input: { id: '7', quoteIds: ['week'], isAutoUpgrade: true } },
    { credit_featured: 3 }
  ],
  [
    'a longer upgrade also extends the listing',
    listing(online, standard, { expiryDate }),
    0,
    { action: 'upgrade', productCode: premium, input: { id: '7', quoteIds: ['own', 'top'], isAutoUpgrade: true } },
    { credit_featured: 10, credit_listing: 2 }
  ],
  [
    'an offline listing comes back in its tier for free',
    listing(offline, premium, { expiryDate }),
    0,
    { action: 'upgrade', productCode: premium, input: { id: '7', isAutoUpgrade: true } },
    { credit_featured: 0 }
  ],
  [
    'an expired listing is published',
    listing(expired, premium),
    2,
    {
      action: 'publish',
      productCode: standard,
      input: { id: '7', quotes: { channelCode: 2, quoteIds: ['own'] }, isAutoUpgrade: true }
    },
    { credit_featured: 0, credit_listing: 2 }
  ]
])('%s', (_, each, selectedTierIndex, order, credit) =>
  expect(tierOrder(each, quotesFormatter({ items, selectedTierIndex })!, true)).toEqual({ order, credit })
)

test("a listing can't buy its current tier", () =>
  expect(
    tierOrder(listing(online, featured, { expiryDate }), quotesFormatter({ items, selectedTierIndex: 1 })!, false)
  ).toBeUndefined())

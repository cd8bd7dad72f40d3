import { referenceData } from '../../../base/codes/referenceData'
import type { Quote } from '../../../base/quotes/Quote'
import { init } from '../../../base/texts/init'
import { choiceOf } from '../tier/TierChoice'
import { enableUpgradeAction, formatUpgradeOptions } from './formatUpgradeOptions'

const { premium, featured, standard, premiumPlus } = referenceData.productCodes
const { online, offline, expired } = referenceData.statusCodes

const quote = (productCode: number, cost: number, remaining = 20): Quote => ({
  quoteId: `q${productCode}`,
  productCode,
  cost,
  remaining,
  productDuration: 7,
  disabled: remaining < cost
})
const quotes = (credits?: number, listingCredits = 5) => [
  quote(premium, 10, credits),
  quote(premiumPlus, 14, credits),
  quote(featured, 3, credits),
  quote(standard, 1, listingCredits)
]
const listing = (status: number, tier: number, extension = {}) => ({
  id: '7',
  status: { code: status },
  listingProduct: { code: tier },
  expiryDate: new Date(Date.now() + 30 * 86_400_000).toISOString(),
  images: Array(5).fill({}),
  extension
})

beforeAll(init)

test.each([
  ['online, in its current tier', listing(online, featured), 1, quotes(), false],
  ['online, in another tier', listing(online, featured), 0, quotes(), true],
  ['online, beyond the balance', listing(online, standard), 0, quotes(9), false],
  ['featured, with standard selected', listing(online, featured), 2, quotes(), false],
  ['offline, in its current tier, without credits', listing(offline, premium), 0, quotes(0), true],
  ['offline and featured, without any credits', listing(offline, featured), 1, quotes(0, 0), true],
  ['offline, in another tier, without listing credits', listing(offline, featured), 0, quotes(20, 0), true],
  ['expired, with the one listing credit needed', listing(expired, featured), 1, quotes(20, 1), true],
  ['expired and featured, with standard selected', listing(expired, featured), 2, quotes(0), true],
  ['expired, without that credit', listing(expired, featured), 1, quotes(20, 0), false],
  ['expired, in its former tier, which costs again', listing(expired, premium), 0, quotes(0), false],
  ['without photos', { ...listing(online, standard), images: [] }, 0, quotes(), false],
  ['offline, in its premium tier, without photos', { ...listing(offline, premium), images: [] }, 0, quotes(), true],
  ['missing required details', listing(online, standard, { isMigrationUpdateRequired: true }), 0, quotes(), false],
  [
    'missing required details, in the grace period',
    listing(online, standard, { isMigrationUpdateRequired: true, isWithinMigrationGracePeriod: true }),
    0,
    quotes(),
    true
  ]
])('a listing that is %s', (_, of, selectedTierIndex, items, canBeConfirmed) => {
  const options = formatUpgradeOptions({ items, listing: of, choice: { selectedTierIndex } })
  expect(enableUpgradeAction(of, options)).toBe(canBeConfirmed)
})

test('the selection stays when the prices reload', () => {
  const of = listing(online, standard)
  const first = formatUpgradeOptions({ items: quotes(), listing: of })
  expect(first.map(({ selected, active }) => [selected, active])[2]).toEqual([true, true])
  const plus = formatUpgradeOptions({
    items: first,
    listing: of,
    choice: { ...choiceOf(first), selectedTierIndex: 0, selectedPremiumPlus: true }
  })
  const [again] = formatUpgradeOptions({ items: quotes(15), listing: of, choice: choiceOf(plus) })
  expect(again).toMatchObject({ quoteId: `q${premiumPlus}`, selected: true, remaining: 15 })
})

import { referenceData } from '../../../base/codes/referenceData'
import { init } from '../../../base/texts/init'
import type { Listing } from '../../../stores/listings/Listing'
import { isCurrentTierRenewing } from '../tier/isCurrentTierRenewing'
import { ExistingUpgradeHelper } from './ExistingUpgradeHelper'

const { premium, featured, standard } = referenceData.productCodes
const { online, offline, expired } = referenceData.statusCodes
const { optionsOf, validateForm } = ExistingUpgradeHelper

const quote = (productCode: number, cost: number, productDuration: number, remaining = 20) => ({
  quoteId: `${productCode}-${productDuration}`,
  productCode,
  cost,
  productDuration,
  remaining,
  disabled: remaining < cost
})
const listing = (status: number, tier: number, more: Partial<Listing> = {}): Listing => ({
  id: '7',
  status: { code: status },
  listingProduct: { code: tier },
  expiryDate: new Date(Date.now() + 60 * 86_400_000).toISOString(),
  images: Array(5).fill({}),
  upgrade: [quote(premium, 10, 30), quote(featured, 3, 7), quote(featured, 5, 14), quote(standard, 1, 60)],
  ...more
})
const chosenOf = (of: Listing) => optionsOf(of).find(({ selected }) => selected)?.quoteId

beforeAll(init)

test.each([
  ['an expired listing starts with standard', listing(expired, premium), `${standard}-60`],
  ['a featured listing starts with its duration', listing(online, featured, { productDuration: 14 }), `${featured}-14`],
  ['so does one with the shorter duration', listing(online, featured, { productDuration: 7 }), `${featured}-7`],
  ['an offline listing starts with its tier', listing(offline, premium), `${premium}-30`]
])('%s', (_, of, quoteId) => expect(chosenOf(of)).toBe(quoteId))

test("the renewal of one tier doesn't apply to another", () => {
  const of = listing(online, featured, { isAutoUpgrade: true })
  expect([1, 0].map(selectedTierIndex => isCurrentTierRenewing(of, optionsOf(of, { selectedTierIndex })))).toEqual([
    true,
    false
  ])
})

test("the current tier of an online listing and unaffordable tiers can't be confirmed", () => {
  const can = (of: Listing, selectedTierIndex?: number) =>
    validateForm(of, optionsOf(of, selectedTierIndex === undefined ? undefined : { selectedTierIndex }))
  expect([can(listing(online, premium)), can(listing(offline, premium)), can(listing(expired, premium))]).toEqual([
    false,
    true,
    true
  ])
  expect(can(listing(online, standard), 0)).toBe(true)
  // The remaining paid days would be lost.
  expect([can(listing(online, featured), 2), can(listing(expired, featured), 2)]).toEqual([false, true])
  expect(can(listing(online, standard, { images: [] }), 0)).toBe(false)
  expect(can(listing(expired, premium, { upgrade: [quote(premium, 10, 30)] }), 0)).toBe(false)

  const poor = { upgrade: [quote(featured, 3, 7, 4), quote(featured, 5, 14, 4), quote(standard, 1, 60, 4)] }
  const [tier] = optionsOf(listing(online, standard, poor), { selectedTierIndex: 1, selectedFeatureDurationIndex: 1 })
  // The shorter duration is still affordable.
  expect(tier).toMatchObject({ disabled: false, selected: true })
  expect(validateForm(listing(online, standard, poor), [tier!])).toBe(false)
})

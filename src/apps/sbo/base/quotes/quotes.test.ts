import dayjs from 'dayjs'
import { referenceData } from '../codes/referenceData'
import { init } from '../texts/init'
import { getFeaturedQuoteId } from './bulkQuotes'
import { EarlyUpgradeHelper } from './EarlyUpgradeHelper'
import { deductionOf } from './purchaseOf'
import type { Quote } from './Quote'
import { QuotesHelper } from './QuotesHelper'
import {
  getSelectedFeaturedDuration,
  getSelectedPremiumPlus,
  getSelectedUpgradeIndex,
  markTier,
  quotesFormatter
} from './quotesFormatter'
import { selectedQuote } from './selectedQuote'

const { premium, featured, standard, premiumPlus } = referenceData.productCodes
const { draft, online, offline, expired } = referenceData.statusCodes
const { getUpgradeQuotes, getQuotesForExistingUpgrade } = QuotesHelper

const quote = (quoteId: string, productCode: number, cost: number, productDuration: number, more?: Partial<Quote>) =>
  Object.freeze({ quoteId, productCode, cost, productDuration, remaining: 20, title: quoteId, ...more })
const promotion = { isPromo: true, promoBase: { productDuration: 14 } }

/** Frozen and unordered, as responses may be. */
const quotes = Object.freeze([
  quote('listing', standard, 2, 30, { remaining: 3 }),
  quote('week', featured, 3, 7),
  quote('weeks', featured, 5, 21, promotion),
  quote('plus', premiumPlus, 14, 30),
  quote('top', premium, 10, 30)
])
const inDays = (days: number) => dayjs().add(days, 'day').toISOString()
const listing = (status: number, tier: number = standard, days = 60) => ({
  status: { code: status },
  listingProduct: { code: tier },
  expiryDate: inDays(days)
})
const chosen = (selectedTierIndex: number, more = {}) =>
  quotesFormatter({ items: quotes, selectedTierIndex, ...more })!.find(({ selected }) => selected)

beforeAll(init)

test('quotes in any order become three options with the IDs and prices of the selected ones', () => {
  const first = quotesFormatter({ items: quotes, selectedTierIndex: 1, selectedFeatureDurationIndex: 1 })!
  expect(first.map(({ quoteId, listingCost }) => [quoteId, listingCost])).toEqual([
    ['top', 2],
    ['weeks', 2],
    ['listing', 2]
  ])
  expect(first[1]).toMatchObject({ selected: true, cost: 5, isPromo: true, selectedFeatureDuration: 1 })
  expect(first[1]!.featureDuration).toMatchObject([{ productDuration: 7 }, { productPromoDuration: 14 }])

  // Earlier options can be passed in again.
  const next = quotesFormatter({ items: first, selectedTierIndex: 0, selectedPremiumPlus: true })!
  expect(next[0]).toMatchObject({ quoteId: 'plus', productCode: premiumPlus, cost: 14, title: 'top' })
  expect(next[0]).toMatchObject({ premiumPlusCost: 4, selectedPremiumPlus: true, selected: true })
  expect([getSelectedUpgradeIndex(next), getSelectedPremiumPlus(next)]).toEqual([3, true])
  expect([getSelectedUpgradeIndex(first), getSelectedFeaturedDuration(first)]).toEqual([1, 1])
  expect(getQuotesForExistingUpgrade(next)).toEqual(['plus'])
})

test("a missing tier doesn't shift the others, and tiers without a price are left out", () => {
  const items = [quote('listing', standard, 2, 30), { productCode: featured, quoteId: 'unknown' }]
  const options = quotesFormatter({ items, selectedTierIndex: 2 })!
  expect(options.map(({ quoteId, selected }) => [quoteId, selected])).toEqual([['listing', true]])
  expect(quotesFormatter({ items: null })).toBeUndefined()
})

test('a listing starts with its own tier, a draft with the last one that can be bought', () => {
  const items = markTier(quotes, premiumPlus)
  const options = quotesFormatter({ items, selectedTierIndex: getSelectedUpgradeIndex(items) })!
  expect(options[0]).toMatchObject({ quoteId: 'plus', active: true, selected: true })
  expect(quotesFormatter({ items: quotes })!.map(({ selected }) => selected)).toEqual([false, false, true])
})

test.each<[string, ReturnType<typeof listing>, number, string[], number, number]>([
  ['online until after the upgrade', listing(online), 0, ['top'], 10, 0],
  ['online, but expires before the upgrade', listing(online, standard, 29), 0, ['listing', 'top'], 10, 2],
  ['offline, and returns to its tier, even if it expires soon', listing(offline, premium, 2), 0, [], 0, 0],
  ['offline, and gets another tier', listing(offline, premium), 1, ['week'], 3, 0],
  ['expired, and returns to its previous tier', listing(expired, premium, -1), 0, ['listing', 'top'], 10, 2],
  ['a draft, and becomes a standard listing', listing(draft), 2, ['listing'], 0, 2]
])('credits for a listing that is %s', (_, of, index, quoteIds, cost, listingCost) => {
  const option = chosen(index)
  expect(deductionOf(option, of)).toMatchObject({ quoteIds, cost, listingCost, isCovered: true })
  // With credit flattening, ad credits pay for both.
  const remaining = index === 2 ? 3 : 20
  expect(deductionOf(option, of, true)).toMatchObject({ balance: remaining - cost - listingCost })
})

test('the current tier can’t be bought, nor one that costs more than the balance', () => {
  expect(deductionOf(chosen(0), listing(online, premium))).toBeUndefined()
  const short = { ...chosen(0)!, remaining: 9 }
  expect(deductionOf(short, listing(online))).toMatchObject({ balance: -1, isCovered: false })
  expect(deductionOf({ ...chosen(0)!, listingRemaining: 1 }, listing(draft))?.isCovered).toBe(false)
  expect(deductionOf({ ...chosen(0)!, listingRemaining: 1 }, listing(online))?.isCovered).toBe(true)
})

test('the quote for the listing itself is sent first', () => {
  const items = quotesFormatter({ items: quotes, selectedTierIndex: 0 })
  expect(getUpgradeQuotes({ items, isPackageMoreThanListingExpiry: true })).toEqual(['listing', 'top'])
  expect(getUpgradeQuotes({ items, isPackageMoreThanListingExpiry: false })).toEqual(['top'])
  expect(getUpgradeQuotes({ items, channelCode: 1 })).toEqual({ channelCode: 1, quoteIds: ['listing', 'top'] })
  expect(getUpgradeQuotes({ items: null, isPackageMoreThanListingExpiry: true })).toEqual([])
})

test('in bulk, each listing gets one featured quote, preferably its promotion', () => {
  const upgrade = [...quotes, quote('plain', featured, 4, 14)]
  expect(getFeaturedQuoteId({ upgrade, expiryDate: inDays(60) }, 14)).toEqual(['weeks'])
  expect(getFeaturedQuoteId({ upgrade, expiryDate: inDays(20) }, 14)).toEqual(['listing', 'weeks'])
  expect(getFeaturedQuoteId({ upgrade, expiryDate: inDays(7) }, 7)).toEqual(['week'])
})

const option = (productCode: number, disabled = false) => ({ productCode, disabled, selected: true })
test.each([
  ['the last option that can be bought', [option(premium), option(featured), option(standard)], undefined, 2],
  ['a disabled standard tier', [option(premium), option(featured, true), option(standard, true)], undefined, 2],
  ['an option after the standard one', [option(standard, true), option(premiumPlus)], undefined, 1],
  ['nothing if all are disabled', [option(premium, true)], undefined, -1],
  ['the option at the index', [option(premium, true), option(featured)], 0, 0]
])('selects %s', (_, options, index, place) => {
  expect(selectedQuote(options, index)).toBe(options)
  expect(options.findIndex(({ selected }) => selected)).toBe(place)
  expect(options.filter(({ selected }) => selected)).toHaveLength(place < 0 ? 0 : 1)
})

test('packages that expire within three weeks, or have a successor', () => {
  const { getIsPackageExpiryInThreeWeeks, getIsPackageExpiryDateEnded, getIsEarlyUpgrade } = EarlyUpgradeHelper
  expect([21, 22, -1].map(days => getIsPackageExpiryInThreeWeeks(inDays(days)))).toEqual([true, false, true])
  expect([0, -1].map(days => getIsPackageExpiryDateEnded(inDays(days)))).toEqual([false, true])
  expect([getIsPackageExpiryInThreeWeeks(''), getIsPackageExpiryDateEnded(null)]).toEqual([false, false])
  const product = (rows: number) => ({ statusBreakdown: { provisioned: Array(rows).fill({}), available: null } })
  expect([getIsEarlyUpgrade([product(1)]), getIsEarlyUpgrade([product(1), product(2)])]).toEqual([false, true])
})

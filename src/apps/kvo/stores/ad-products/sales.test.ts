import { BuildProfile } from '@platform/build/BuildProfile'
import { inMarket } from '@sandbox/testing/inMarket'
import { PaymentErrorCode } from '../credits/faults'

const load = () => ({
  ...(require('./getDiscountProducts') as typeof import('./getDiscountProducts')),
  ...(require('./getExpiryMessageId') as typeof import('./getExpiryMessageId')),
  ...(require('./getRepostErrorCodesToDescription') as typeof import('./getRepostErrorCodesToDescription')),
  ...(require('./isUserSubscripbedAfter1stNov') as typeof import('./isUserSubscripbedAfter1stNov')),
  ...(require('./listingFacts') as typeof import('./listingFacts')),
  ...(require('./outdoneTexts') as typeof import('./outdoneTexts')),
  ...(require('./performanceTexts') as typeof import('./performanceTexts')),
  ...(require('./products') as typeof import('./products')),
  ...(require('../../base/localization/messages') as typeof import('../../base/localization/messages')),
  ...(require('../../base/texts/signedIn/en') as typeof import('../../base/texts/signedIn/en'))
})

const singapore = inMarket(BuildProfile.Singapore, load)
const malaysia = inMarket(BuildProfile.Malaysia, load)
const thailand = inMarket(BuildProfile.Thailand, load)
for (const { addTexts, en } of [singapore, malaysia, thailand]) addTexts({ en })

const idOf = ({ id }: { id: string }, values: object = {}) => [id, ...Object.values(values)].join('')
const repost = { productType: 'repost', isActive: false }
const paid = { charges: { repost: 2 }, products: [repost] }
const free = { charges: { repost: 0 }, products: [repost] }

test('only products that cost less now have a discount', () => {
  const charges = {
    'boost-v2': 5,
    'boost-v2_original': 10,
    'zephra-pro': 36,
    'zephra-pro_original': 40,
    zephra: 8,
    premium: 9,
    premium_original: 10,
    repost: 4,
    repost_original: 5
  }
  const product = (productType: string, isActive = false, slotsLeft?: number) => ({ productType, isActive, slotsLeft })
  const discounted = (...products: ReturnType<typeof product>[]) =>
    singapore.getDiscountProducts(charges, products).map(each => [each.productType, each.discount, each.labelId])

  expect(discounted(product('boost-v2'), product('zephra'), product('premium', true), product('auto-repost'))).toEqual([
    ['boost-v2', 50, 'ad_product.boost']
  ])
  expect(discounted(product('zephra-pro', false, 0))).toEqual([])
  expect(discounted(product('zephra-pro', false, 1))).toHaveLength(1)
  expect(discounted(product('boost-v2'), product('zephra', true), product('repost'))).toEqual([
    ['repost', 20, 'ad_product.repost']
  ])
})

test('only Thai agents see paid reposts', () => {
  const read = ({
    getExpiryMessageId,
    getListingPerformanceCTA,
    getListingPerformanceRecomendation
  }: typeof thailand) =>
    [paid, free].map(listing => [
      getExpiryMessageId(listing, repost),
      getListingPerformanceCTA('repost', listing.charges, listing.products, idOf),
      getListingPerformanceRecomendation('repost', listing.charges, listing.products, idOf)
    ])
  const button = 'performance.recommendation.btn'
  expect(read(thailand)).toEqual([
    [
      'ad_product.last-paid-repost',
      `${button}.paid_repost · 2 listings.credits_plural`,
      'performance.recommendation.paid_repost'
    ],
    ['ad_product.last-repost', `${button}.repost · ad_product.free`, 'performance.recommendation.repost']
  ])
  expect(read(singapore)[0]![0]).toBe('ad_product.last-repost')
  expect(singapore.getExpiryMessageId(paid, { productType: 'boost-v2' })).toBe('ad_product.last-boost-v2')
  expect(singapore.getExpiryMessageId(paid, { productType: 'new' })).toBe('ad_product.last-other')
})

test('buying Zephra shows which products it replaces, and which still renew', () => {
  const products = [
    { productType: 'boost', isActive: true, isAuto: true },
    { productType: 'ranked-spotlight', isActive: true },
    { productType: 'spotlight', isActive: false, isAuto: true },
    { productType: 'repost', isActive: true }
  ]
  expect(singapore.getOutdoneText(products, idOf)).toBe(
    'ad_product.outdone.boost ad_product.still_renews.boost ad_product.outdone.spotlight'
  )
})

test('an active product isn’t suggested', () => {
  const propose = (isActive: boolean) => {
    const args = [{ 'boost-v2': 1 }, [{ productType: 'boost-v2', isActive }], idOf] as const
    return [
      singapore.getListingPerformanceCTA('boost', ...args),
      singapore.getListingPerformanceRecomendation('boost', ...args)
    ]
  }
  expect(propose(true)).toEqual(['', ''])
  expect(propose(false)).toEqual([
    'performance.recommendation.btn.boost · 1 listings.credits_singular',
    'performance.recommendation.boost'
  ])
  expect(singapore.getListingPerformanceCTA('BLANK', {}, [], idOf)).toBe('')
  expect(['near-lead', 'new'].map(code => singapore.getListingPerformanceStatus(code, idOf))).toEqual([
    'performance.status.make.lead',
    '-'
  ])
})

test.each<[string | number | undefined, string, string]>([
  [10006, 'ad_product.repost_error_reposted_recently', 'ad_product.paid_repost_error_reposted_recently'],
  [4005, 'ad_product.repost_error_credits_missmatch', 'ad_product.paid_repost_error_credits_missmatch'],
  [10002, 'ad_product.repost_error_no_credits', 'ad_product.repost_error_no_credits'],
  [10003, 'generic.error.msg', 'generic.error.msg'],
  [undefined, 'generic.error.msg', 'generic.error.msg'],
  [PaymentErrorCode.OutcomeUnknown, 'payment.outcome_unknown', 'payment.outcome_unknown']
])('code %s shows %s, and for Thai agents who pay, %s', (code, usual, ofThailand) => {
  const listing = { statusCode: 'ACT', ...paid }
  const messages = [singapore, thailand].map(each => each.getRepostErrorCodesToDescription(code, idOf, listing))
  expect(messages).toEqual([usual, ofThailand])
})

test('Thailand has its own message for a changed activation price', () => {
  const past = { statusCode: 'EXP', ...paid }
  expect(thailand.getRepostErrorCodesToDescription(4005, idOf, past)).toBe(
    'ad_product.activate_error_credits_missmatch'
  )
})

test('Thai listings have titles in two languages', () => {
  const title = (sales: typeof thailand, locale: string, titles: object) =>
    sales.getListingTitle({ localizedTitle: 'local', titles }, locale)
  expect([
    title(thailand, 'en', { en: 'House', th: 'บ้าน' }),
    title(thailand, 'th', { en: 'House', th: '' }),
    title(thailand, 'en', {}),
    title(singapore, 'en', { en: 'House' })
  ]).toEqual(['House', 'House', 'local', 'local'])
})

test('a product replaced by a better one can’t be bought, but still shows its renewal', () => {
  const boost = { productType: 'boost-v2', isActive: false, isAuto: true }
  const state = (products: (typeof boost)[], flags = {}) => [
    singapore.getIsProductDisabled(boost, { products }, flags),
    singapore.getIsProductAuto(boost)
  ]
  expect(state([boost])).toEqual([false, true])
  expect(state([boost, { productType: 'zephra', isActive: true, isAuto: false }])).toEqual([true, true])
  const spotlight = { productType: 'ranked-spotlight', isActive: false }
  expect(singapore.getIsProductDisabled(spotlight, { products: [] }, { 'sunset-spotlight': true })).toBe(true)
})

test('only packages sold in Malaysia since the changeover are new', () => {
  const flags = { 'corvadis-crosslisting': true }
  const isNew = (sales: typeof malaysia, date: string, excluded: string[] = [], on: object = flags) =>
    sales.isUserSubscripbedAfter1stNov({ date }, on as typeof flags, excluded, 'A')
  expect([
    isNew(malaysia, '2024-11-02T00:00:00Z'),
    isNew(malaysia, '2024-10-31T00:00:00Z'),
    isNew(malaysia, '2024-11-02T00:00:00Z', ['A']),
    isNew(malaysia, '2024-11-02T00:00:00Z', [], {}),
    isNew(singapore, '2024-11-02T00:00:00Z')
  ]).toEqual([true, false, false, false, false])
})

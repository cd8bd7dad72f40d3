import { referenceData } from '../../../base/codes/referenceData'
import type { Quote } from '../../../base/quotes/Quote'
import { init } from '../../../base/texts/init'
import { addTexts } from '../../../base/texts/translate'
import type { Listing } from '../../../stores/listings/Listing'
import { texts } from '../texts'
import { getExtendQuote } from './getExtendQuote'
import { promotionFor } from './getUpgrade'
import { groupedCostSummary, isCovered, upgradeSummary } from './upgradeSummary'

const { featured, standard } = referenceData.productCodes

beforeAll(async () => {
  await init()
  addTexts(texts)
})

test('each listing counts once, in the first matching group', () => {
  const items = [
    { listingId: 1, cost: 2 },
    { listingId: '2', cost: 3 },
    { listingId: 3, cost: 5 }
  ]
  expect(getExtendQuote(items, ['1'], ['1', '2'])).toEqual({
    listingsCost: 5,
    standardListingsCost: 2,
    featuredListingsCost: 3,
    premiumListingsCost: 0,
    premiumPlusListingsCost: 0
  })
})

const inDays = (days: number) => new Date(Date.now() + days * 86_400_000).toISOString()
const quotes: Quote[] = [
  { quoteId: 'f7', productCode: featured, productDuration: 7, cost: 3, remaining: 10 },
  { quoteId: 'f14', productCode: featured, productDuration: 14, cost: 5, remaining: 10 },
  {
    quoteId: 'f21',
    productCode: featured,
    productDuration: 21,
    cost: 4,
    remaining: 10,
    isPromo: true,
    promoBase: { productDuration: 14 }
  },
  { quoteId: 's', productCode: standard, productDuration: 60, cost: 2, remaining: 3 }
]
const lasting = { id: '1', expiryDate: inDays(40), upgrade: quotes.slice(0, 2).concat(quotes[3]!) } as Listing
const ending = { id: '2', expiryDate: inDays(10), upgrade: quotes } as Listing

/** The cost and the remaining balance, as text. */
const amountsOf = ({ amounts }: ReturnType<typeof upgradeSummary>) =>
  amounts.map(({ textOf, deducted, balanceAfter }) => `${textOf(deducted)}, ${balanceAfter} left`)

test.each([
  ['a listing that lasts long enough', [lasting], 14, false, ['Featured credits: 5, 5 left'], true],
  [
    'a listing whose promotion is longer than the selected duration and the listing',
    [ending],
    14,
    false,
    ['Featured credits: 4, 6 left', 'Listing credits: 2, 1 left'],
    true
  ],
  ['two listings with credit flattening', [ending, lasting], 14, true, ['Ad credits: 11, -1 left'], false],
  ['a listing without quotes', [{ id: '3' } as Listing], 14, false, ['Featured credits: 0, undefined left'], true]
])('an upgrade of %s', (_, listings, duration, isFlattened, amounts, isPossible) => {
  const summary = upgradeSummary(listings, duration, isFlattened)
  expect([amountsOf(summary), isCovered(summary)]).toEqual([amounts, isPossible])
})

test('a promotion is shown if all listings have it', () => {
  expect([promotionFor([ending], 14), promotionFor([ending, lasting], 14), promotionFor([], 14)]).toEqual([
    21,
    undefined,
    undefined
  ])
})

test.each([
  [false, false, 'Ad credits: 3, 5 left', { credit_ad: 3 }],
  [true, false, 'Listing credits: 3, -1 left', { credit_listing: 3 }],
  [true, true, 'Ad credits: 3, 5 left', { credit_listing: 3 }]
])('the cost (extension: %s, credit flattening: %s)', (isExtension, isFlattened, text, credit) => {
  const screenData = {
    listings: [lasting, ending].map((each, index) => ({ ...each, listingProduct: { code: index + 2 } })),
    quotes: [
      { listingId: '1', cost: 1 },
      { listingId: '2', cost: 2 }
    ],
    inventory: [
      {
        provisionedBy: [
          {
            provisioned: [
              { type: 'listing', statuses: { available: 2 } },
              { type: 'adcredit', statuses: { available: 8 } }
            ]
          }
        ]
      }
    ]
  }
  const summary = groupedCostSummary(screenData, isExtension, { isCreditFlattening: isFlattened })
  expect(summary.groups.map(({ label, count }) => [label, count])).toEqual([
    ['standard', 1],
    ['feature', 1]
  ])
  expect([amountsOf(summary), summary.credit]).toEqual([[text], credit])
})

test("a listing with an unknown tier costs credits, too, and universal ones aren't ad credits", () => {
  const listings = [{ ...lasting, listingProduct: null }]
  const inventory = [{ provisionedBy: [{ provisioned: [{ type: 'adcredit', statuses: { available: 0 } }] }] }]
  const screenData = { listings, quotes: [{ listingId: '1', cost: 3 }], inventory }
  const summaries = [false, true].map(isUnifiedAdProductAppEnabled =>
    groupedCostSummary(screenData, false, { isUnifiedAdProductAppEnabled })
  )
  expect(summaries.map(summary => [...amountsOf(summary), isCovered(summary)])).toEqual([
    ['Ad credits: 3, -3 left', false],
    ['Ad credits: 3, undefined left', true]
  ])
})

import type { Listing } from './Listing'
import { makeAdProducts } from './makeAdProducts'

type Sold = Parameters<typeof makeAdProducts>[0]

const condominium = { id: 7, typeGroup: 'N', typeCode: 'CONDO', typeText: '' }
const product = (productType: string, isActive = true) => ({ productType, isActive })
const flags = { 'zephra-pro-sg': true }
const plain: Sold = {
  charges: { repost: 1, zephra: 20, 'zephra-pro': 60 },
  products: [],
  isCommercial: false,
  property: condominium
}
const offered = (listing: Partial<Sold>, own = flags) => makeAdProducts({ ...plain, ...listing }, own)
const always = ['repost', 'auto-repost', 'ranked-spotlight', 'boost-v2']

test.each<[string, Partial<Sold>, object, string[]]>([
  ['all', {}, flags, [...always, 'zephra', 'zephra-pro']],
  ['no Zephra without a price', { charges: {} }, flags, always],
  ['no Zephra for commercial listings', { isCommercial: true }, {}, always],
  ['Zephra with its flag', { isCommercial: true }, { 'enable-zephra-for-commercial': true }, [...always, 'zephra']],
  ['no Zephra Pro without a project', { property: { ...condominium, id: undefined } }, flags, [...always, 'zephra']],
  [
    'Zephra Pro while it is active',
    { property: { ...condominium, id: undefined }, products: [product('zephra-pro')] },
    flags,
    [...always, 'zephra', 'zephra-pro']
  ],
  [
    'active products that are no longer sold',
    { charges: {}, isCommercial: true, products: [product('zephra'), product('zephra-pro'), product('boost')] },
    {},
    ['repost', 'auto-repost', 'ranked-spotlight', 'boost', 'zephra', 'zephra-pro']
  ],
  [
    'no spotlight once it is phased out',
    { charges: {} },
    { 'sunset-spotlight': true },
    ['repost', 'auto-repost', 'boost-v2']
  ]
])('listings are offered %s', (_, listing, own, types) =>
  expect(offered(listing, own as typeof flags).map(({ productType }) => productType)).toEqual(types)
)

test.each<[string, string[]]>([
  ['zephra-pro', ['zephra-pro']],
  ['zephra', ['zephra-pro', 'zephra']],
  ['boost-v2', ['zephra-pro', 'zephra', 'ranked-spotlight', 'boost-v2']]
])('an active %s disables smaller products', (type, enabled) => {
  const products = offered({ products: [product(type), product('ranked-spotlight')] }).slice(2)
  expect(
    products
      .filter(({ isDisabled }) => !isDisabled)
      .map(({ productType }) => productType)
      .sort()
  ).toEqual(enabled.sort())
  for (const { isActive, isDisabled } of products) expect(isActive && isDisabled).toBe(false)
})

test('an auto-repost schedule is shown as a product', () => {
  const schedule = {
    id: 5,
    creditsUsed: 4,
    startDate: 'a',
    endDate: 'b',
    schedules: [],
    pauseInfo: { text: 'No credits' }
  }
  const shown = (statusCode: string) =>
    offered({ autoRepostSchedule: { ...schedule, statusCode } as Listing['autoRepostSchedule'] })[1]
  expect([shown('ACTIVE'), shown('SCHEDULED'), shown('PAUSED')].map(each => [each!.isActive, each!.isPaused])).toEqual([
    [true, false],
    [true, false],
    [false, true]
  ])
  // The agent can create a new schedule.
  expect(shown('ENDED')).toEqual(offered({})[1])
  expect(shown('PAUSED')).toMatchObject({ autoRepostId: 5, creditsCharged: 4, pausedText: 'No credits' })
})

import { VerifiedListingApiStatus } from '@kvo/features/my-listings/verification/VerifiedListingStatus'
import type { ManagedListing } from '@service/bff/ManagedListing'
import { createSandbox } from '../createSandbox'

/** Signs in an agent, for requests about their own listings. */
function open(username: string) {
  const sandbox = createSandbox()
  const { accessToken } = sandbox.signIn(username)
  const { id } = sandbox.world.agentNamed(username)
  const send = async (path: string, method = 'GET', body?: object) => {
    const headers = { Authorization: `Bearer ${accessToken}`, 'Content-Type': 'application/json' }
    const request = new Request(`http://localhost:4010${path}`, { method, headers, body: body && JSON.stringify(body) })
    return (await sandbox.fetch(request)).json()
  }
  const list = (query = ''): Promise<{ listings: ManagedListing[]; total: number }> =>
    send(`/bff/v1/listingManagement?agent_id=${id}&limit=100&${query}`)
  return { ...sandbox, send, list }
}

test.each(['sg', 'my', 'th'])('%s has a listing in every possible state', async market => {
  const { listings } = await open(`agent.${market}@example.com`).list()
  const has = <T>(read: (listing: ManagedListing) => T) => new Set(listings.map(read))
  expect([...has(each => each.statusCode)].sort()).toEqual(['ACT', 'COMP', 'DEL', 'DRAFT', 'EXP', 'SUSP'])
  expect([...has(each => each.autoRepostSchedule?.statusCode)].sort()).toEqual([
    'ACTIVE',
    'PAUSED',
    'SCHEDULED',
    undefined
  ])
  expect(has(each => each.promptInfo?.type).size).toBe(4)
  expect(has(each => each.verificationStatus)).toEqual(new Set(Object.values(VerifiedListingApiStatus)))
  expect(has(each => each.products.some(({ isAuto }) => isAuto))).toContain(true)
  expect(has(each => each.latestProducts.some(({ isActive }) => !isActive))).toContain(true)
  if (market !== 'sg') return
  const hasPro = ({ products }: ManagedListing) => products.some(({ productType }) => productType === 'zephra-pro')
  expect(has(each => !hasPro(each) && each.productSlotCount?.['zephra-pro'])).toEqual(new Set([false, 0, 2]))
  expect(has(({ property }) => !property.id && Boolean(property.temporaryId))).toContain(true)
})

test('a single listing is found if it is active, or by its status', async () => {
  const { list, send } = open('agent.sg@example.com')
  const [draft] = (await list('status_code=DRAFT')).listings
  const read = (query: string) => send(`/bff/v1/listingManagement/${draft!.id}${query}`)
  expect(await read('?status_code=ACT,DRAFT')).toEqual(draft)
  const missing = await read('')
  expect([missing.id, await read('?status_code=EXP')]).toEqual([undefined, missing])
})

test('lists can be filtered, sorted and paged', async () => {
  const { list } = open('hundreds.my@example.com')
  const { total } = await list('status_code=ACT')
  const [sale, rent] = [
    await list('status_code=ACT&listing_type=sale'),
    await list('status_code=ACT&listing_type=rent')
  ]
  expect(sale.total + rent.total).toBe(total)
  const prices = sale.listings.map(({ price }) => price.value)
  const dearest = (await list('status_code=ACT&listing_type=sale&sort=price')).listings[0]!.price.value
  expect(dearest).toBeGreaterThanOrEqual(Math.max(...prices))
  const [first, second] = [await list('limit=20'), await list('limit=20&page=2')]
  expect(new Set([...first.listings, ...second.listings].map(({ id }) => id)).size).toBe(200)
  const { id, title } = sale.listings[3]!
  expect((await list(`listing_id[]=${id}&listing_id[]=1`)).listings.map(each => each.id)).toEqual([id])
  expect((await list(`property_name_or_title=${encodeURIComponent(title)}`)).listings).toContainEqual(
    expect.objectContaining({ id })
  )
})

test('a repost improves the rank', async () => {
  const { send, list, world } = open('hundreds.sg@example.com')
  const { listings } = await list('status_code=ACT&sort=start_date&order=asc')
  const ids = listings.slice(0, 10).map(({ id }) => id)
  const ranks = async () => (await send(`/bff/v2/listings/rank?${ids.map(id => `listingIds=${id}`).join('&')}`)).rank
  const before = await ranks()
  const id = ids.find(each => before[each].rank > 1)!
  const expectedCredit = listings.find(each => each.id === id)!.charges.repost
  world.listings.get(id)!.products = []
  expect(await send('/ads-products/api/v1/listing/repost', 'POST', { listingId: id, expectedCredit })).toEqual({
    status: 200
  })
  expect((await ranks())[id].rank).toBeLessThan(before[id].rank)
})

import { createSandbox } from '../createSandbox'
import { countryTables, World } from './World'

const now = Date.UTC(2026, 5, 15)
const world = new World(now, 'http://localhost:4010')

test('records only refer to existing records in the same country', () => {
  for (const project of world.projects) {
    const places = world.placesAbove(project.placeId)
    expect(places.at(-1)).toMatchObject({ country: project.country, parentId: undefined })
  }
  for (const listing of world.listings) {
    expect(world.projects.get(listing.projectId)).toMatchObject({ country: listing.country, placeId: listing.placeId })
    expect(world.agents.get(listing.agentId)).toMatchObject({ country: listing.country, brand: listing.brand })
  }
  for (const lead of world.leads) {
    if (lead.listingId) expect(world.listings.get(lead.listingId)?.agentId).toBe(lead.agentId)
  }
  for (const agent of world.agents) {
    expect(world.agencies.get(agent.agencyId)?.country).toBe(agent.country)
    if (agent.otherBrandId) expect(world.agents.get(agent.otherBrandId)).toMatchObject({ otherBrandId: agent.id })
  }
})

test('prices fit the place and the size', () => {
  for (const listing of world.listings) {
    const { unitPrice } = world.projects.get(listing.projectId)!
    const { rentalYield } = countryTables[listing.country]
    const salePrice = listing.type === 'SALE' ? listing.price : (listing.price * 12) / rentalYield
    expect(Math.abs(salePrice / listing.floorArea / unitPrice - 1)).toBeLessThan(0.1)
  }
})

test('leads date from when their listing was live, and can be contacted, except for callers without a number', () => {
  for (const { listingId, created, channel, phone, email, whatsappName } of world.leads) {
    const ways = { EMAIL: email, WHATSAPP: phone ?? whatsappName, CALL: phone ?? 'withheld', SMS: phone, LINE: phone }
    expect(ways[channel]).toBeTruthy()
    if (!listingId) continue
    const { firstPosted = '', expires = created } = world.listings.get(listingId)!
    expect([firstPosted, created, expires].sort()).toEqual([firstPosted, created, expires])
  }
})

test('sample data is the same at every start, with current dates', () => {
  expect([...new World(now, 'http://localhost:4010').listings]).toEqual([...world.listings])
  for (const { status, created, firstPosted = created, lastPosted = firstPosted, expires } of world.listings) {
    expect(created <= firstPosted && firstPosted <= lastPosted && Date.parse(lastPosted) < now).toBe(true)
    if (expires) expect(Date.parse(expires) < now).toBe(status === 'EXP')
  }
})

test.each([
  ['few.sg', 3],
  ['hundreds.my', 300],
  ['thousands.th', 5000]
])('%s has %i listings after signing in, in any order of agents', (name, count) => {
  const listingsOf = (...earlier: string[]) => {
    const { world, signIn } = createSandbox({ now: () => now })
    for (const each of earlier) signIn(`${each}@example.com`)
    const { id, username } = world.agentNamed(`${name}@example.com`)
    expect(world.listingsOf(id)).toEqual([])
    for (let time = 0; time < 2; time++) signIn(username)
    return world.listingsOf(id)
  }
  const listings = listingsOf()
  expect(listings).toHaveLength(count)
  expect(listingsOf('hundreds.sg', 'few.my', 'few.th')).toEqual(listings)
})

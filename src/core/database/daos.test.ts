import { createContainer } from '@core/container/container'
import { buildProfileId } from '@core/environment/EnvModule'
import { BuildProfile } from '@platform/build/BuildProfile'
import type { Container } from 'inversify'
import { AgentProfileDao } from './AgentProfileDao'
import { EntitlementDao } from './EntitlementDao'
import { FeaturesDao } from './FeaturesDao'
import { getFieldsConfig } from './getFieldsConfig'
import { ListingDao } from './ListingDao'
import { ListingRuleDao } from './ListingRuleDao'
import { NonPersistentDatabase } from './NonPersistentDatabase'
import { ReferenceDataDao } from './ReferenceDataDao'
import { UserDao } from './UserDao'

let container: Container
beforeEach(() => {
  container = createContainer()
  container.bind(NonPersistentDatabase).toConstantValue(new NonPersistentDatabase('app'))
  container.bind(buildProfileId).toConstantValue(BuildProfile.Thailand)
})

const settle = () => new Promise(resolve => setTimeout(resolve, 5))
const notFound = { name: 'RecordNotFoundError' }

describe('ListingDao', () => {
  test('drafts that are started together get the keys "1", "2" and "3"', async () => {
    const listings = container.get(ListingDao)
    const drafts = await Promise.all([listings.upsertListing(), listings.upsertListing(''), listings.upsertListing()])
    expect(drafts.map(({ id }) => id)).toEqual(['1', '2', '3'])
    const { id: _, ...fields } = drafts[0]!
    expect(new Set(Object.values(fields))).toEqual(new Set([null]))
  })

  test('a listing that is opened again has several drafts', async () => {
    const listings = container.get(ListingDao)
    const open = (listingId?: number | string) =>
      listings.upsertListing(null, draft => Object.assign(draft, { listingId }))
    // Services send IDs as numbers or strings.
    for (const listingId of [7, 8, '7', undefined]) await open(listingId)
    expect([await listings.draftsOf(7), await listings.draftsOf('8'), await listings.draftsOf(9)]).toEqual([
      ['1', '3'],
      ['2'],
      []
    ])
  })

  test('stores each value, notifies observers, and clears removed values', async () => {
    const listings = container.get(ListingDao)
    const { id } = await listings.upsertListing(null, draft => {
      draft.propertyFacilities = 'POOL,GYM'
    })
    const emitted: unknown[] = []
    listings.observe(id).subscribe(draft => emitted.push([draft.propertyFacilities, draft.attemptsMade]))
    await listings.upsertListing(id, draft => {
      draft.attemptsMade = (draft.attemptsMade ?? 0) + 1
    })
    await listings.upsertListing(id, draft => {
      draft.propertyFacilities = undefined
    })
    expect(emitted).toEqual([
      ['POOL,GYM', null],
      ['POOL,GYM', 1],
      [null, 1]
    ])
  })

  test('fails for an unknown key, and stores nothing', async () => {
    const listings = container.get(ListingDao)
    await expect(listings.upsertListing('7')).rejects.toMatchObject(notFound)
    await expect(listings.get('7')).rejects.toMatchObject(notFound)
    await expect(new Promise((_, reject) => listings.observe('7').subscribe({ error: reject }))).rejects.toMatchObject(
      notFound
    )
    expect((await listings.upsertListing()).id).toBe('1')
  })

  test("returns the fields of the build's market, or Malaysia's if there is none", async () => {
    expect(await container.get(ListingDao).getConfig()).toBe(getFieldsConfig(BuildProfile.Thailand))
    const database = container.get(NonPersistentDatabase)
    expect(await new ListingDao(database).getConfig()).toBe(getFieldsConfig(BuildProfile.Malaysia))
  })
})

test('finds reference data by type until it is cleared', async () => {
  const values = container.get(ReferenceDataDao)
  expect(await values.hasRecords()).toBe(false)
  const rows = ['bedrooms', 'bathrooms', 'tenures']
  await values.inserts(...rows.map(type => (row: object) => Object.assign(row, { type, code: '1' })))
  expect(await values.hasRecords()).toBe(true)
  expect((await values.get(['tenures', 'bedrooms'])).map(({ type }) => type).sort()).toEqual(['bedrooms', 'tenures'])
  expect(await values.get([])).toEqual([])
  await values.clear()
  expect(await values.hasRecords()).toBe(false)
})

test('each field gets the rule for its type of property and listing, or null', async () => {
  const rules = container.get(ListingRuleDao)
  const rule = (fieldName: string, listingTypeCode: string, max: number) => (row: object) =>
    Object.assign(row, { propertyTypeCode: 'N', listingTypeCode, fieldName, validation: { max } })
  await rules.inserts(rule('priceValue', 'SALE', 9), rule('priceValue', 'RENT', 5), rule('street', 'RENT', 250))

  expect(await rules.getMultipleFieldValidation(['priceValue', 'street'], 'N', 'SALE')).toEqual({
    priceValue: expect.objectContaining({ validation: { max: 9 } }),
    street: null
  })
  expect(await rules.getMultipleFieldValidation([], 'N', 'SALE')).toEqual({})

  await rules.inserts(row => Object.assign(row, { name: 'noDigits', field: 'headline', steps: [{ type: 'regex' }] }))
  expect(await rules.get(['headline'])).toEqual([expect.objectContaining({ steps: [{ type: 'regex' }] })])
})

test('stores a user once, even if calls overlap, and can remove it', async () => {
  const users = container.get(UserDao)
  const counts: number[] = []
  users.observeUserCount('42').subscribe(count => counts.push(count))
  const store = (umstid: string) => users.upsert('42', user => Object.assign(user, { id: '42', umstid }))
  await Promise.all([store('a'), store('b')])
  await settle()
  expect(counts).toEqual([0, 1])

  const emitted: string[] = []
  users.observeUser('42').subscribe(user => emitted.push(user.umstid))
  await settle()
  expect(emitted).toEqual(['b'])

  await users.delete('42')
  await settle()
  expect(counts).toEqual([0, 1, 0])
  await expect(users.delete('42')).rejects.toMatchObject(notFound)
})

test('stores entitlements and features by user, and returns undefined for a missing row', async () => {
  const entitlements = container.get(EntitlementDao)
  const features = container.get(FeaturesDao)
  expect(await entitlements.get(7)).toBeUndefined()
  expect(await features.get('7')).toBeUndefined()
  await expect(features.delete('7')).rejects.toMatchObject(notFound)

  const counts: number[] = []
  entitlements.observeCount(7).subscribe(count => counts.push(count))
  const products = { listingCreation: { features: { stateGroup: 'NKV' } } }
  await entitlements.upsert(7, row => Object.assign(row, { products: {} }))
  await entitlements.upsert(7, row => Object.assign(row, { products }))
  await settle()
  expect(await entitlements.get(7)).toEqual({ id: '7', userId: 7, products })
  expect(counts).toEqual([0, 1])

  await features.upsert('7', row => Object.assign(row, { id: '7', features: ['a'] }))
  await features.upsert('7', row => Object.assign(row, { features: ['b'] }))
  expect(await features.get('7')).toEqual({ id: '7', features: ['b'] })
})

describe('AgentProfileDao', () => {
  test('a partial profile only changes its own fields, and null differs from undefined', async () => {
    const profiles = container.get(AgentProfileDao)
    const pitch = { isSellerProfileEnabled: true, sellerProfileText: 'Sold with care' }
    await profiles.upsertAgentProfile({ agentId: 42, firstName: 'Mei', socialProfile: null, backgroundMedia: [] })
    await profiles.upsertAgentProfile({ sellerPitch: pitch })
    expect(await profiles.get('42')).toMatchObject({
      id: '42',
      firstName: 'Mei',
      lastName: '',
      socialProfile: null,
      posts: undefined,
      sellerPitch: pitch,
      shouldShowActiveListings: null
    })
  })

  test('recognizes the same ID when it is sent as a string', async () => {
    const profiles = container.get(AgentProfileDao)
    for (const firstName of ['Mei', 'May']) await profiles.upsertAgentProfile({ agentId: '42' as never, firstName })
    expect(await profiles.get('42')).toMatchObject({ agentId: 42, firstName: 'May' })
  })

  test("another agent's profile replaces the stored one", async () => {
    const profiles = container.get(AgentProfileDao)
    const ended = jest.fn()
    await profiles.upsertAgentProfile({ agentId: 42, firstName: 'Mei', aboutYou: 'Hello' })
    profiles.observeAgentProfile('42').subscribe({ complete: ended })
    await settle()
    await profiles.upsertAgentProfile({ agentId: 43, firstName: 'Arif' })
    expect(ended).toHaveBeenCalled()
    expect(await profiles.get('43')).toMatchObject({ agentId: 43, firstName: 'Arif', aboutYou: '' })
    await expect(profiles.get('42')).rejects.toMatchObject(notFound)
  })
})

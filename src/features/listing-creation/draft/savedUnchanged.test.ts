import { BuildProfile } from '@platform/BuildProfile'
import { freshSandbox } from '@sandbox/testing/freshSandbox'
import { signedInContainer } from '@sandbox/testing/signedInContainer'
import { apiModules } from '@service/apiModules'
import { ListingsApi } from '@service/wrapper-listings/ListingsApi'
import { fieldsVisibility } from './fieldsVisibility'
import { ListingRepository } from './ListingRepository'
import { squareMetres } from './thaiLand'

const sandbox = freshSandbox()

afterEach(() => jest.restoreAllMocks())

/** What a listing says, in whatever way it leaves something open, gives a code or orders its texts. */
function said(value: unknown): unknown {
  if (Array.isArray(value)) {
    const items = value.map(said) as { locale?: string }[]
    return items.length > 0 ? items.sort((a, b) => (b?.locale ?? '').localeCompare(a?.locale ?? '')) : undefined
  }
  if (typeof value === 'number') return String(value)
  if (isThaiLand(value)) return { squareMetres: value.value * squareMetres[value.unit]! }
  if (typeof value !== 'object' || value === null) return value === null || value === false ? undefined : value
  const members = Object.entries(value)
    .map(([name, each]) => [name, said(each)])
    .filter(([, each]) => each !== undefined)
  return members.length > 0 ? Object.fromEntries(members) : undefined
}

const isThaiLand = (value: unknown): value is { value: number; unit: string } =>
  typeof value === 'object' && value !== null && 'unit' in value && String(value.unit) in squareMetres

test.each(['sg', 'my', 'th', 'sembrio'] as const)('sample listings opened and saved unchanged: %s', async market => {
  jest.replaceProperty(BuildProfile, 'current', market)
  const username = `agent.${market}@example.com`
  const container = signedInContainer(sandbox(), username, ...apiModules)
  const listings = container.get(ListingRepository)
  const api = container.get(ListingsApi)
  const { world } = sandbox()
  const agent = world.agentNamed(username)
  for (const { id } of world.listingsOf(agent.id)) {
    const before = await api.getListing(id)
    const draft = await listings.prepareListing(id)
    await listings.updateListing(draft, fieldsVisibility(draft, await listings.getListingConfig()))
    const after = await api.getListing(id)
    expect(said(after)).toEqual(said(before))
  }
})

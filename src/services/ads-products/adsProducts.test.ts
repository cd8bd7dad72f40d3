import { freshSandbox } from '@sandbox/testing/freshSandbox'
import { signedInContainer } from '@sandbox/testing/signedInContainer'
import { AdsProductsApi } from './AdsProductsApi'
import { AdsProductsModule } from './AdsProductsModule'

const sandbox = freshSandbox()

test('posting costs credits, and is refused without them or at another price', async () => {
  const api = signedInContainer(sandbox(), 'agent.sg@example.com', AdsProductsModule).get(AdsProductsApi)
  const { agent } = sandbox().signIn('agent.sg@example.com')
  const listing = sandbox().world.listings.find(({ agentId, status }) => agentId === agent.id && status === 'DRAFT')!
  const action = { userId: agent.id, listingId: listing.id, expectedCredit: 6, origin: 'preview' }
  listing.type = 'SALE'

  agent.credits.adCredit = 5
  expect(await api.activateListing(action)).toEqual({ status: 10002 })
  agent.credits.adCredit = 10
  expect(await api.activateListing({ ...action, expectedCredit: 1 })).toEqual({ status: 4005 })
  expect(listing.status).toBe('DRAFT')

  expect(await api.activateListing(action)).toEqual({ status: 200 })
  expect([listing.status, agent.credits.adCredit]).toEqual(['ACT', 4])
  expect(await api.repostListing({ ...action, expectedCredit: 2 })).toEqual({ status: 10006 })
  listing.lastPosted = new Date(sandbox().clock.now() - 25 * 3600_000).toISOString()
  expect(await api.repostListing({ ...action, expectedCredit: 2 })).toEqual({ status: 200 })
  expect(agent.credits.adCredit).toBe(2)
})

import { watchlistsOf } from '../../../sandbox/insights/watchlists'
import { notifyOfUpdates, sentNotifications } from '../../../sandbox/pushNotifications'
import { expect, test } from '../../fixtures'
import { registered } from '../notifications'
import { agentOf, signIn } from '../signIn'

test('a notification opens new listings, which an agent co-brokes and shares', async ({ phone }) => {
  const texts = await signIn(phone)
  const { world } = phone.sandbox
  const agent = agentOf(phone)
  const other = agentOf(phone, 'few')
  world.prepareAgent(other)
  const [watchlist] = watchlistsOf(world, agent)
  const watched = { agentId: other.id, agentName: other.fullName }
  Object.assign(watchlist!, { districts: [], agent: watched, created: new Date().toISOString() })
  await registered(phone)
  await phone.press('test-dashboard-avatar')
  await phone.see('test-more-market-watch')

  const listings = world.listingsOf(other.id).slice(0, 2)
  for (const listing of listings) Object.assign(listing, { status: 'ACT', firstPosted: new Date().toISOString() })
  notifyOfUpdates(world, agent, watchlist!)
  const notification = sentNotifications(world).at(-1)!
  phone.notifications.receive(notification)
  await phone.see('test-more-market-watch-tag')
  phone.notifications.tap(notification)
  await phone.press('test-watchlist-notifications-select')
  for (const { id } of listings) await phone.press(`test-notification-${id}-new`)

  await phone.press({ text: texts['market.watch.cobroke.title'] })
  await phone.press('test-cobroke-send-primary-button')
  await phone.see({ text: texts['market.watch.cobroke.sent'] })
  expect(phone.otherApps.opened).toEqual([expect.stringMatching(/^whatsapp:.*phone=/)])
  await phone.until('the lead', () => world.leadsOf(other.id).some(({ email }) => email === agent.email))

  await phone.press('test-back-button')
  await phone.press({ text: texts['common.share'] })
  await phone.until('the share sheet', () => phone.otherApps.opened.length > 1)
  for (const { id } of listings) expect(phone.otherApps.opened[1]).toContain(`/${id}`)
})

/*
 * Follows a watchlist from its creation to its use. The agent watches a colleague, is notified of
 * two new listings, sends a co-broking request for them and shares them. The app does its part
 * through the screens, while the test plays the service and the phone: it makes the listings new,
 * lets the service send the notification and hands that to the phone. The steps depend on each
 * other, as the notification needs the watchlist, and the sharing needs the selection made from
 * the notification.
 */
import { watchlistsOf } from '@sandbox/insights/watchlists'
import { notifyOfUpdates, sentNotifications } from '@sandbox/pushNotifications'
import { expect, test } from '../../fixtures'
import { registered } from '../notifications'
import { agentOf, signIn } from '../signIn'

test('an agent watches another agent’s listings, and co-brokes and shares the new ones', async ({ phone }) => {
  const texts = await signIn(phone)
  const { world } = phone.sandbox
  const agent = agentOf(phone)
  const other = agentOf(phone, 'few')
  world.prepareAgent(other)
  // The service needs the phone's push token before it can notify it.
  await registered(phone)
  await phone.press('test-dashboard-avatar')
  await phone.press('test-more-market-watch')

  const next = 'test-create-watchlist-primary-button'
  await phone.press('test-market-watch-add-primary-button')
  await phone.press('watchlist-agent')
  await phone.type({ label: texts['market.watch.agents.search.agent'] }, other.fullName)
  await phone.press({ text: other.fullName })
  await phone.press(next)
  await phone.type('test-watchlist-filter-minprice', '1')
  await phone.press(next)
  await phone.type('test-watchlist-name', 'For Mr Tan')
  await phone.press(next)
  await phone.see({ text: 'For Mr Tan' })
  // The watchlist created last is at the end. The checks below confirm that it is the one from the
  // screens.
  const watchlist = [...watchlistsOf(world, agent)].at(-1)!
  expect(watchlist).toMatchObject({ name: 'For Mr Tan', agent: { agentId: other.id }, filters: { minprice: '1' } })
  await phone.press('test-back-button')
  await phone.see('test-more-market-watch')

  const listings = world.listingsOf(other.id).slice(0, 2)
  // Being active and first posted just now makes these two count as new for the watchlist.
  for (const listing of listings) Object.assign(listing, { status: 'ACT', firstPosted: new Date().toISOString() })
  notifyOfUpdates(world, agent, watchlist)
  const notification = sentNotifications(world).at(-1)!
  phone.notifications.receive(notification)
  // The tag must show up on receipt alone, before the notification is tapped.
  await phone.see('test-more-market-watch-tag')
  phone.notifications.tap(notification)
  await phone.press('test-watchlist-notifications-select')
  for (const { id } of listings) await phone.press(`test-notification-${id}-new`)

  await phone.press({ text: texts['market.watch.cobroke.title'] })
  await phone.press('test-cobroke-send-primary-button')
  await phone.see({ text: texts['market.watch.cobroke.sent'] })
  expect(phone.otherApps.opened).toEqual([expect.stringMatching(/^whatsapp:.*phone=/)])
  // The request reaches the other agent as a lead with the email address of the agent who sent it.
  await phone.until('the lead', () => world.leadsOf(other.id).some(({ email }) => email === agent.email))

  await phone.press('test-back-button')
  await phone.press({ text: texts['common.share'] })
  // The WhatsApp message is already at index 0, so the share sheet is the second entry, at index
  // 1.
  await phone.until('the share sheet', () => phone.otherApps.opened.length > 1)
  for (const { id } of listings) expect(phone.otherApps.opened[1]).toContain(`/${id}`)
})

/*
 * Checks how leads reach the list: live over a stream, through links with filters, and after a
 * change of agent. sendLead creates leads in the sandbox while the page is open, and the tests
 * compare the tab's number and the cards with the sandbox's records. Waits for the stream are set
 * up before the step that connects, and awaited after it.
 */
import type { Page } from '@playwright/test'
import { expect, test, trackRequests } from '../fixtures'
import { logIn, logOut } from './logIn'
import { storeSession } from './storeSession'

const tab = (page: Page) => page.getByRole('tab', { name: /^Leads/ })
const cards = (page: Page) => page.getByTestId(/^lead-card-/)
const newLeadsButton = (page: Page) => page.getByRole('button', { name: 'Show new leads' })
const stream = (page: Page) => page.waitForResponse(response => response.ok() && response.url().includes('/sse/'))
const quickFilter = (page: Page, name: string) => page.getByRole('switch', { name })

/**
 * Sends the request from the test process, not from the page, so leads can arrive while the
 * browser is offline. `kind` is the first part of the agent's email address.
 */
async function sendLead(sandboxUrl: () => Promise<string>, name: string, kind = 'agent') {
  const body = JSON.stringify({ agent: `${kind}.sembrio@example.com`, name })
  await fetch(`${await sandboxUrl()}/_sandbox/leads`, { method: 'POST', body })
}

test('new leads are announced, wait for the agent, and come once, whatever happens to the connection', async ({
  open,
  page,
  context,
  sandbox,
  sandboxUrl
}) => {
  test.slow()
  // Installed before the app opens, so that the app's timers run on the clock the test controls.
  await page.clock.install()
  await storeSession(page, sandbox)
  await open('sembrio')
  const connected = stream(page)
  await tab(page).click()
  await connected
  await expect(cards(page).first()).toBeVisible()
  const { id } = sandbox.world.agentNamed('agent.sembrio@example.com')
  const unread = sandbox.world.leadsOf(id).filter(({ isRead }) => !isRead).length

  await sendLead(sandboxUrl, 'Dana Newman')
  await expect(tab(page)).toContainText(String(unread + 1))
  // The lead counts on the tab at once, but stays out of the list until the agent asks for it.
  await expect(cards(page).filter({ hasText: 'Dana Newman' })).toHaveCount(0)
  await newLeadsButton(page).dblclick()
  await expect(cards(page).first()).toContainText('Dana Newman')
  await expect(newLeadsButton(page)).toBeHidden()

  // Longer than all attempts to reconnect take together. The tokens expire meanwhile.
  await context.setOffline(true)
  // Twelve steps of 10,000 ms move the page's clock by two minutes without waiting that long.
  for (let second = 0; second < 120; second += 10) await page.clock.runFor(10_000)
  await sendLead(sandboxUrl, 'Mia Meanwhile')
  // The sandbox has its own clock, moved here by 10,800 seconds, or three hours.
  sandbox.clock.forward(3 * 3600)
  const again = stream(page)
  await context.setOffline(false)
  await again
  await expect(newLeadsButton(page)).toBeVisible()
  await page.getByRole('tab', { name: 'Dashboard' }).click()
  await sendLead(sandboxUrl, 'Noah Next')
  // Three leads came and none was opened: with 7 unread at the start, the tab shows 10.
  await expect(tab(page)).toContainText(String(unread + 3))
  await tab(page).click()
  await expect(cards(page).first()).toContainText('Noah Next')
  // A lead can come both over the stream and with a reloaded list, but must have one card.
  for (const name of ['Noah Next', 'Mia Meanwhile', 'Dana Newman']) {
    await expect(cards(page).filter({ hasText: name })).toHaveCount(1)
  }
})

test('links filter the leads, and one press shows all again', async ({ open, page, sandbox }) => {
  await storeSession(page, sandbox)
  const { agent } = sandbox.signIn('agent.sembrio@example.com')
  const leads = sandbox.world.leadsOf(agent.id)
  const { listingId } = leads.find(lead => lead.listingId)!
  await open('sembrio', '/pro/v2/leads/NEW/HOT,WARM')
  await expect(quickFilter(page, 'Hot')).toBeChecked()
  await expect(quickFilter(page, 'Unread')).toBeChecked()
  // NEW in the link means unread, and the qualities are alternatives: an unread warm lead counts,
  // a read hot one doesn't.
  const wanted = leads.filter(({ isRead, quality }) => !isRead && ['HOT', 'WARM'].includes(quality))
  await expect(cards(page)).toHaveCount(wanted.length)

  await page.evaluate(to => {
    history.pushState(null, '', to)
    window.dispatchEvent(new PopStateEvent('popstate'))
  }, `/pro/v2/leads?listingId=${listingId}`)
  await expect(quickFilter(page, 'Hot')).not.toBeChecked()
  await expect(page.getByTestId('navigate-to-search-button')).toHaveText(String(listingId))
  // Includes read leads of any quality, because the new link must drop the earlier filters.
  await expect(cards(page)).toHaveCount(leads.filter(lead => lead.listingId === listingId).length)
  await page.getByRole('button', { name: 'Clear the search' }).click()
  await expect(cards(page).nth(4)).toBeVisible()
})

test('the next agent on the phone finds nothing of the one before', async ({ open, page, sandbox, sandboxUrl }) => {
  test.slow()
  await open('sembrio')
  await logIn(page)
  await tab(page).click()
  await expect(cards(page).first()).toBeVisible()
  await sendLead(sandboxUrl, 'Dana Newman')
  await expect(newLeadsButton(page)).toBeVisible()
  // Slows down a single response, the one to the filter pressed next, so that it is still pending
  // when the agent logs out.
  sandbox.faults.plan({ path: '/sembrio/pro/tollick/graphql', kind: 'slow:4000', times: 1 })
  const waitForResponses = trackRequests(page, /tollick\/graphql/)
  await quickFilter(page, 'Hot').click()
  await logOut(page)
  await logIn(page, 'few')
  await tab(page).click()
  await expect(page.getByText('No leads yet')).toBeVisible()
  await expect(quickFilter(page, 'Hot')).not.toBeChecked()
  // The checks are repeated after the slow response has arrived, since it must not bring the first
  // agent's leads back.
  await waitForResponses()
  await expect(page.getByText('No leads yet')).toBeVisible()
  await expect(newLeadsButton(page)).toBeHidden()
})

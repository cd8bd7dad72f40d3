/*
 * Checks how new leads reach an agent who has the app open, through a long network outage, a
 * change of agent and a visit to a lead's details. Leads are posted straight to the sandbox, and
 * the page learns of them over its event stream. The tests therefore wait for the stream to
 * connect before they send a lead that should arrive live.
 */
import type { Page } from '@playwright/test'
import { expect, signIn, signOut, test, trackRequests } from '../fixtures'
import { english } from '../texts'

// These journeys wait for background work, and one signs in twice.
test.slow()

const cards = (page: Page) => page.getByTestId('test-leads').getByTestId(/^test-lead-card-\d+$/)
/**
 * Has to be called before the step that connects, since a response that came earlier is missed. It
 * resolves once the response starts, so a stream that stays open doesn't block it.
 */
const stream = (page: Page) => page.waitForResponse(/\/sse\/event-bridge/)
const tab = (page: Page) => page.getByRole('tab', { name: english['leads.tab'] })

function leadSender(sandboxUrl: () => Promise<string>) {
  // The request comes from the test process and not from the page, so it also gets through while
  // the browser context is offline.
  const send = async (agent: string, name: string) => {
    const body = JSON.stringify({ agent: `${agent}@example.com`, name })
    await fetch(`${await sandboxUrl()}/_sandbox/leads`, { method: 'POST', body })
  }
  return send
}

test('after two minutes without a network the next lead arrives at once, and only once', async ({
  open,
  page,
  context,
  sandboxUrl
}) => {
  const sendLead = leadSender(sandboxUrl)
  // Installed before the app loads, so that its timers follow this clock and two minutes can be
  // run through quickly.
  await page.clock.install()
  await open('singapore')
  const connected = stream(page)
  await signIn(page, 'agent.sg')
  await connected
  // The text is read only once below, so the number has to be there first; without it, parseInt
  // would give NaN.
  await expect(tab(page)).toContainText(/\d/)
  const unread = Number.parseInt((await tab(page).textContent())!, 10)

  await context.setOffline(true)
  await expect(page.getByText(english['login.network_unavailable'])).toBeVisible()
  // Longer than all attempts to reconnect take together.
  for (let second = 0; second < 120; second += 10) await page.clock.runFor(10_000)
  await sendLead('agent.sg', 'Mia Meanwhile')
  const again = stream(page)
  await context.setOffline(false)
  await again
  // Counts the lead sent during the outage: with 12 unread before, the tab has to show 13.
  await expect(tab(page)).toContainText(String(unread + 1))

  // The offline notice is still visible.
  await sendLead('agent.sg', 'Dana Newman')
  await page.getByTestId('test-new-lead-tooltip').click()
  // Exactly one card each, so a lead that is delivered twice fails the test.
  await expect(cards(page).filter({ hasText: 'Dana Newman' })).toHaveCount(1)
  await expect(cards(page).filter({ hasText: 'Mia Meanwhile' })).toHaveCount(1)
})

test('the next agent on the phone sees nothing of the one before, whatever still arrives', async ({
  open,
  sandbox,
  sandboxUrl
}) => {
  const sendLead = leadSender(sandboxUrl)
  const namesOf = (username: string) => {
    const agent = sandbox.world.agentNamed(`${username}@example.com`)
    return new Set(sandbox.world.leadsOf(agent.id).map(({ name }) => name))
  }
  const page = await open('singapore')
  await signIn(page, 'agent.sg')
  await tab(page).click()
  await expect(cards(page).first()).toBeVisible()
  await page.getByTestId('test-lead-screen-search').click()
  await page.getByTestId('test-lead-search-input').fill('a')
  await page.getByTestId('test-search-card-0').click()
  await expect(page.getByTestId('test-lead-search-result')).toBeVisible()

  // The filter, the labels and the notifications are requested, but only arrive after the agent has left.
  for (const path of ['/lead-management', '/messaging']) sandbox.faults.plan({ path, kind: 'slow:6000' })
  // Tracking starts before the presses that cause the requests. The event stream is left out,
  // because waiting for a response that stays open would not end.
  const waitForResponses = trackRequests(page, /^(?!.*\/sse\/).*\/(lead-management|messaging)\//)
  await page.getByTestId('test-lead.filter.status.unread').click()
  await page.getByTestId('test-leads-options').click()
  await page.getByTestId('test-leads-option-labels').click()
  await page.getByTestId('test-navbar-left-icon').last().click()
  await signOut(page)
  sandbox.faults.clear()
  const connected = stream(page)
  await signIn(page, 'few.sg')
  await connected
  await tab(page).click()
  await expect(page.getByTestId('test-filter-button')).toHaveText(english['lead.quick.filter'])
  // Without this wait, the checks below could pass before the late responses had a chance to show
  // anything.
  await waitForResponses()

  const [before, mine] = [namesOf('agent.sg'), namesOf('few.sg')]
  // Names that both agents have prove nothing and are left out. Empty ones are too, because every
  // text includes an empty string.
  const strangers = [...before].filter(name => name && !mine.has(name)) as string[]
  const text = await page.getByTestId('test-leads').innerText()
  expect(strangers.filter(name => text.includes(name))).toEqual([])
  await expect(page.getByTestId('test-lead-search-result')).toBeHidden()

  // Sent first on purpose: once the second agent's lead shows, this one has had its chance to
  // appear wrongly.
  await sendLead('agent.sg', 'Of The First')
  // The very first lead appears without a press.
  await sendLead('few.sg', 'Of The Second')
  await expect(cards(page).filter({ hasText: 'Of The Second' })).toHaveCount(1)
  await expect(cards(page).filter({ hasText: 'Of The First' })).toHaveCount(0)
})

test('the list keeps its scroll position when a new lead arrives', async ({ open, sandboxUrl }) => {
  const sendLead = leadSender(sandboxUrl)
  const page = await open('singapore')
  const connected = stream(page)
  await signIn(page, 'agent.sg')
  await connected
  await tab(page).click()
  await page.getByTestId('test-lead-card-8').click()
  await expect(page.getByTestId('test-lead-details-name')).toBeVisible()
  // Arrives while the details are open, so the list has to take it in without moving the card the
  // agent returns to.
  await sendLead('agent.sg', 'Dana Newman')
  await page.getByTestId('test-lead-details-back').click()
  await expect(page.getByTestId('test-leads-show-new')).toBeVisible()
  await expect(page.getByTestId('test-lead-card-8')).toBeInViewport()
  await page.getByTestId('test-leads-show-new').click()
  await expect(cards(page).first()).toContainText('Dana Newman')
  await expect(page.getByTestId('test-leads-show-new')).toBeHidden()
})

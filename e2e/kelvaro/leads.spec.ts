/*
 * Follows leads from their arrival to the exported file. Tests put leads, faults and closed
 * streams into the sandbox, act in the page, and compare what it shows with the sandbox's own
 * data. Waits for a response, a stream or a download are set up before the step that causes them,
 * since an event that has already passed would be missed. Screenshots are saved along the way for
 * each market.
 */
import type { Page } from '@playwright/test'
import { expect, kelvaroMarkets, signIn, test, trackRequests } from '../fixtures'
import { english } from '../texts'

// These journeys are long.
test.slow()

const picture = (page: Page, name: string) => page.screenshot({ path: `test-results/screens/leads-${name}.png` })
/**
 * The pattern takes only ids that end in a bare number, so test-lead-card-3 counts as a card but
 * test-lead-card-contact-0, a button, doesn't.
 */
const cards = (page: Page) => page.getByTestId('test-leads').getByTestId(/^test-lead-card-\d+$/)

for (const [market, ending, texts] of kelvaroMarkets) {
  test(`${market}: a new lead is announced at once, and called`, async ({ open, sandboxUrl }) => {
    const username = `agent.${ending}@example.com`
    const page = await open(market)
    // Listening starts before the sign-in, which opens the event stream. The first lead is sent
    // only after the stream has responded, because the test is about an announcement over an open
    // connection.
    const connected = page.waitForResponse(/\/sse\/event-bridge/)
    await signIn(page, `agent.${ending}`, texts)
    await connected
    const sendLead = async (name: string, phone: string) => {
      const email = `${name.split(' ')[0]}@example.com`.toLowerCase()
      const body = JSON.stringify({ agent: username, name, phone, email })
      await fetch(`${await sandboxUrl()}/_sandbox/leads`, { method: 'POST', body })
    }

    await sendLead('Dana Newman', '+6590001111')
    // The tooltip disappears after five seconds.
    await page.getByTestId('test-new-lead-tooltip').click()
    await expect(cards(page).first()).toContainText('Dana Newman')

    // Nothing moves while the agent looks at the list, until they ask for the new leads.
    await sendLead('Sam Later', '+6590001234')
    await page.getByTestId('test-leads-show-new').click()
    await expect(cards(page).first()).toContainText('Sam Later')
    await picture(page, `${ending}-list`)
    await page.getByTestId('test-leads').getByTestId('test-lead-card-contact-0').click()
    await picture(page, `${ending}-contact`)
    await page.getByTestId('test-contact-action-Call').click()
    // The card in the list changes while the contact sheet is still open, so this needs no reload.
    await expect(cards(page).first()).toContainText(texts['leads.contacted'])
    await page.getByTestId('test-bottom-modal-close-icon').click()
  })

  test(`${market}: agents filter and search their leads, and download them`, async ({ open, sandbox }) => {
    const agent = sandbox.world.agentNamed(`agent.${ending}@example.com`)
    // The search below needs an address to type, so a lead without one can't serve here.
    const lead = sandbox.world.leadsOf(agent.id).find(({ email, phone }) => email && phone)!
    const page = await open(market)
    await signIn(page, `agent.${ending}`, texts)
    await page.getByRole('tab', { name: texts['leads.tab'] }).click()
    await page.getByTestId('test-filter-button').click()
    await page.getByTestId('test-lead-filter-lead-quality-WARM').click()
    await picture(page, `${ending}-filter`)
    await page.getByTestId('test-filter-apply-button').click()
    await expect(cards(page).first()).toContainText('WARM')
    await page.getByTestId('test-filter-button').click()
    await page.getByTestId('test-filter-clear-button').click()
    await page.getByTestId('test-filter-apply-button').click()
    // The whole text is compared, so the button must be back to its plain label, with nothing
    // added for a filter that is still set.
    await expect(page.getByTestId('test-filter-button')).toHaveText(texts['lead.quick.filter'])

    await page.getByTestId('test-lead-screen-search').click()
    await page.getByTestId('test-lead-search-tabs').getByText(texts['lead.search.tab.enquirer']).click()
    await page.getByTestId('test-lead-search-input').fill(lead.email!)
    await expect(page.getByTestId('test-search-card-0')).toContainText(lead.name!)
    await picture(page, `${ending}-search`)
    await page.getByTestId('test-search-card-0').click()
    await expect(page.getByTestId('test-lead-search-result')).toBeVisible()
    await expect(cards(page).first()).toContainText(lead.name!)
    // Clearing the field ends the search.
    await page.getByTestId('test-lead-screen-search').click()
    await page.getByTestId('test-lead-search-input').fill('')
    await page.getByTestId('test-back-button').last().click()
    await expect(page.getByTestId('test-lead-search-result')).toBeHidden()

    await page.getByTestId('test-leads-options').click()
    await page.getByTestId('test-leads-option-download').click()
    await picture(page, `${ending}-download`)
    await page.getByTestId('test-filter-apply-button').click()
    await expect(page.getByTestId('test-download-success-bottom-sheet')).toBeVisible()
    await picture(page, `${ending}-download-accepted`)
    // The newest message in the sandbox has to be the one with the download link, so nothing else
    // may send a message in between.
    expect(sandbox.messages.at(-1)?.text).toContain('downloadToken=')
  })
}

test('after a lost connection, the next lead still arrives once', async ({ open, sandboxUrl }) => {
  const page = await open('singapore')
  const connected = page.waitForResponse(/\/sse\/event-bridge/)
  await signIn(page, 'agent.sg')
  await connected
  // A second wait is needed because the first one is already fulfilled. It must exist before the
  // streams are closed, as the app may reconnect at once. The lead is sent only after that, so it
  // travels over the new connection.
  const again = page.waitForResponse(/\/sse\/event-bridge/)
  await fetch(`${await sandboxUrl()}/_sandbox/lead-streams`, { method: 'DELETE' })
  await again
  await fetch(`${await sandboxUrl()}/_sandbox/leads`, {
    method: 'POST',
    body: JSON.stringify({ agent: 'agent.sg@example.com', name: 'Dana Newman' })
  })
  await page.getByTestId('test-new-lead-tooltip').click()
  // Exactly one card is expected: none would mean the lead was lost, two that it was added twice.
  await expect(cards(page).filter({ hasText: 'Dana Newman' })).toHaveCount(1)
})

test('a list is loaded again after an error, and a failed search says so', async ({ open, sandbox }) => {
  const page = await open('singapore')
  await signIn(page, 'agent.sg')
  const path = '/lead-management/v2/lead-management/leads'
  // This fault has no limit on its use, so automatic retries can't hide the error. It is cleared
  // by hand before the agent tries again.
  sandbox.faults.plan({ path, kind: '503' })
  await page.getByRole('tab', { name: english['leads.tab'] }).click()
  await expect(page.getByTestId('test-try-again')).toBeVisible()
  sandbox.faults.clear()
  await page.getByTestId('test-try-again').click()
  await expect(cards(page).first()).toBeVisible()

  // This fault is used up by one request. The refresh button shows that the failure was not
  // presented as an empty result, and the text for no results then shows that the repeated search
  // got through.
  sandbox.faults.plan({ path: '/lead-management/v3/lead-management/autocomplete', kind: '503', times: 1 })
  await page.getByTestId('test-lead-screen-search').click()
  await page.getByTestId('test-lead-search-input').fill('nothing like it')
  await page.getByRole('button', { name: english['common.refresh'] }).click()
  await expect(page.getByText(english['generic.no.found.title'])).toBeVisible()
})

test('on a slow network, the list matches the chips that were pressed last', async ({ open, sandbox }) => {
  const page = await open('singapore')
  await signIn(page, 'agent.sg')
  await page.getByRole('tab', { name: english['leads.tab'] }).click()
  await expect(cards(page).first()).toBeVisible()
  // The fault is planned after the first cards are visible, so it slows only the later requests:
  // the next page and the one for each chip. They overlap, and an answer for an earlier choice can
  // arrive while a later one is already set.
  sandbox.faults.plan({ path: '/lead-management/v2/lead-management/leads', kind: 'slow:1500' })
  const waitForResponses = trackRequests(page, /lead-management\/leads/)
  // The next page is loading.
  await page.mouse.move(190, 500)
  await page.mouse.wheel(0, 10_000)
  const chip = (id: string) => page.getByTestId(`test-${id}`)
  for (const id of ['lead.filter.quality.hot', 'lead.filter.role.agent', 'lead.filter.status.unread']) {
    await chip(id).click()
  }
  await expect(cards(page).first()).toBeVisible()
  const agent = sandbox.world.agentNamed('agent.sg@example.com')
  // The expected leads are worked out from the sandbox's data with the same three conditions as
  // the chips, not from what the page received.
  const wanted = sandbox.world
    .leadsOf(agent.id)
    .filter(({ quality, isFromAgent, isRead }) => quality === 'HOT' && isFromAgent && !isRead)
  // An outdated answer can do its damage only once it has arrived, so the list is compared after
  // the tracked responses are in.
  await waitForResponses()
  await expect(cards(page)).toHaveCount(wanted.length)
  // Some leads have no name and can't be found by text, and a name may occur twice, hence the
  // check and the first match.
  for (const { name } of wanted) if (name) await expect(cards(page).filter({ hasText: name }).first()).toBeVisible()
})

test('only the visible ones of 2,000 leads are rendered', async ({ open }) => {
  const page = await open('singapore')
  await signIn(page, 'thousands.sg')
  await page.getByRole('tab', { name: english['leads.tab'] }).click()
  await expect(cards(page).first()).toBeVisible()
  await page.mouse.move(190, 500)
  // The wheel acts on what is under the pointer, so the pointer was placed over the list first.
  // The pause in each turn lets further leads load and render before the next push.
  for (let turn = 0; turn < 12; turn++) {
    await page.mouse.wheel(0, 10_000)
    await page.waitForTimeout(300)
  }
  // Reads the highest position among the rendered cards from their test ids, for example 128 from
  // test-lead-card-128. A position above 100 with fewer than 40 cards present means that the cards
  // scrolled past have been removed.
  const last = await cards(page).evaluateAll(found =>
    Math.max(...found.map(({ dataset }) => Number(dataset.testid?.match(/\d+$/)?.[0])))
  )
  expect(last).toBeGreaterThan(100)
  expect(await cards(page).count()).toBeLessThan(40)
})

test('a link to an exported file downloads it', async ({ open, sandbox }) => {
  const page = await open('singapore')
  await signIn(page, 'agent.sg')
  await page.getByRole('tab', { name: english['leads.tab'] }).click()
  await page.getByTestId('test-leads-options').click()
  await page.getByTestId('test-leads-option-download').click()
  await page.getByTestId('test-filter-apply-button').click()
  await expect(page.getByTestId('test-download-success-bottom-sheet')).toBeVisible()
  // Takes what follows the words "are ready: " in the newest message, or an empty text if they
  // aren't there.
  const link = sandbox.messages.at(-1)?.text.split('are ready: ')[1] ?? ''
  const download = page.waitForEvent('download')
  // The link is encoded so that its own question mark and ampersands stay inside the one
  // parameter.
  await open('singapore', `/?link=${encodeURIComponent(link)}`)
  expect((await download).suggestedFilename()).toBe('leads.csv')
})

/*
 * Drives the agent's listings list in a browser while reading and changing the sandbox's data
 * directly. Each market gets one journey that searches, writes a note, deactivates a listing,
 * publishes a draft and filters, comparing the page with what the sandbox has stored. Its steps
 * build on each other, because one listing ID is carried from the search to the deactivation. The
 * remaining tests run in Singapore and cover failed loads, paging during a refresh and the scroll
 * position.
 */
import type { Page } from '@playwright/test'
import { expect, kelvaroMarkets, openHome, signIn, test } from '../fixtures'
import { english } from '../texts'
import { cardOf, cards, chooseAction, idOf, openListings, showStatus } from './cards'

const list = '/bff/v1/listingManagement'

async function pressDialogButton(page: Page, button: string) {
  await page.getByTestId('alert-dialog').getByRole('button', { name: button, exact: true }).click()
}

for (const [market, country, texts] of kelvaroMarkets) {
  test(`listings in ${market}: found, noted, published and taken down`, async ({ open, sandbox }) => {
    const page = await open(market)
    const picture = (name: string) => page.screenshot({ path: `test-results/screens/listings-${market}-${name}.png` })
    const statusOf = (id: number) => sandbox.world.listings.get(id)?.status
    const { id: agentId } = sandbox.world.agentNamed(`agent.${country}@example.com`)
    // Cleared before signing in, so the page never loads the old products. A product still running
    // would make Thai agents confirm the deactivation below, a dialog this journey doesn't answer.
    for (const listing of sandbox.world.listingsOf(agentId)) {
      Object.assign(listing, { products: [], autoRepost: undefined })
    }
    await signIn(page, `agent.${country}`, texts)
    await openListings(page, texts)
    await picture('active')
    // Read once and kept, because "the first card" may be another listing after each change to the
    // list.
    const id = await idOf(cards(page).first())

    // Search for the listing ID, among all other listings.
    await page.getByTestId('test-quick-search').click()
    await page.getByLabel(texts['listings.search_placeholder']).fill(String(id))
    await expect(cards(page)).toHaveCount(1)
    // The same button ends the search. A second card proves that the list is no longer narrowed to
    // the one match.
    await page.getByTestId('test-quick-search').click()
    await expect(cards(page).nth(1)).toBeVisible()

    await chooseAction(cardOf(page, id), 'note')
    await page.getByTestId('test-text-entry-input').fill('Call the owner')
    await page.getByTestId('test-text-entry-save').click()
    await expect(page.getByTestId('test-text-entry-input')).toBeHidden()
    expect(sandbox.world.listings.get(id)?.note).toBe('Call the owner')

    await chooseAction(cardOf(page, id), 'deactivate')
    // Thai agents only have to confirm if this ends a running product.
    if (country !== 'th') await pressDialogButton(page, texts['listings.deactivate'])
    await expect(cardOf(page, id)).toBeHidden()
    // Polled, because the card may leave the page before the sandbox has stored the status.
    await expect.poll(() => statusOf(id)).toBe('EXP')

    await showStatus(page, 'draft')
    await expect(cardOf(page, id)).toBeHidden()
    await expect(cards(page).first()).toBeVisible()
    await picture('drafts')
    // Cards of the previous list may still show right after the switch. Each poll looks up the
    // first card again, so the ID read next belongs to a draft.
    await expect.poll(async () => statusOf(await idOf(cards(page).first()))).toBe('DRAFT')
    const draft = await idOf(cards(page).first())
    await chooseAction(cardOf(page, draft), 'activate')
    // Only Thai agents have to confirm that posting a draft costs credits.
    if (country === 'th') await pressDialogButton(page, texts['common.confirm'])
    await expect.poll(() => statusOf(draft)).toBe('ACT')
    await expect(cardOf(page, draft)).toBeHidden()

    await page.getByTestId('test-more-filter').click()
    await page.getByTestId('test-listing-filters-option-active').click()
    await page.getByRole('checkbox', { name: texts['listing_filters.rent'] }).click()
    await picture('filters')
    await page.getByTestId('test-listing-filters-apply').click()
    await expect(cards(page).first()).toBeVisible()
    await expect.poll(async () => sandbox.world.listings.get(await idOf(cards(page).first()))?.type).toBe('RENT')
  })
}

test('offline, the listings stay; a first load that fails can be retried', async ({ open, sandbox }) => {
  const page = await open('singapore')
  // Entry 0 has to be Singapore, the market opened above; index 2 holds its texts.
  const texts = kelvaroMarkets[0][2]
  await signIn(page, 'hundreds.sg', texts)
  // Covers twenty requests, so one repeated automatically fails as well. The fault has to be
  // cleared before the retry is pressed.
  sandbox.faults.plan({ path: '/bff/v1/listingManagement', kind: '500', times: 20 })
  await page.getByRole('tab', { name: texts['listings.tab'] }).click()
  const retry = page.getByRole('button', { name: texts['common.refresh'] })
  await expect(retry).toBeVisible()
  sandbox.faults.clear()
  await retry.click()
  await expect(cards(page).first()).toBeVisible()

  // The next page fails to load.
  sandbox.faults.plan({ path: '/bff/v1/listingManagement', kind: '500', times: 20 })
  // The wheel turns whatever is under the pointer, so the pointer has to be over the list first.
  await page.getByTestId('test-my-listings-list').hover()
  await expect(async () => {
    await page.mouse.wheel(0, 3000)
    await expect(page.getByTestId('test-listings-retry')).toBeVisible({ timeout: 1000 })
  }).toPass()
  await expect(cards(page).first()).toBeVisible()
})

test('scrolling to the end during a refresh still loads the next listings', async ({ open, sandbox }) => {
  const page = await open('singapore')
  await signIn(page, 'hundreds.sg')
  await openListings(page, english)
  const pages = () => sandbox.requests.filter(({ path }) => path === list).map(({ query }) => query.page)
  // The delay is planned while home is open, so that it hits the refresh on returning to the tab
  // and not the first load.
  await openHome(page)
  // Delay two requests, because another one on the same path counts the listings.
  sandbox.faults.plan({ path: list, kind: 'slow:5000', times: 2 })
  await page.getByRole('tab', { name: english['listings.tab'] }).click()
  await page.getByTestId('test-my-listings-list').hover()
  // Eight turns with 200 ms each take about 1.6 seconds, well inside the delay of 5 seconds.
  for (let turn = 0; turn < 8; turn++) {
    await page.mouse.wheel(0, 10_000)
    await page.waitForTimeout(200)
  }
  expect(pages()).not.toContain('2')
  // Nothing scrolls any more at this point, so page 2 is only requested if reaching the end during
  // the refresh still counts.
  await expect.poll(pages).toContain('2')
})

test('a long list keeps its scroll position, however soon the agent leaves it', async ({ open, context, sandbox }) => {
  sandbox.switchFeature('hundreds.sg@example.com', 'unifiedLPI', false)
  await context.addInitScript(() => {
    localStorage.setItem('listing_performance_tour', JSON.stringify({ isCompleted: true }))
  })
  const page = await open('singapore')
  const texts = kelvaroMarkets[0][2]
  await signIn(page, 'hundreds.sg', texts)
  await openListings(page, texts)
  const first = await idOf(cards(page).first())
  await page.getByTestId('test-my-listings-list').hover()
  // Waits until the first card is gone from the page altogether, not merely out of view. A list
  // that started again at the top would then fail the last check.
  await expect(async () => {
    await page.mouse.wheel(0, 2000)
    await expect(cardOf(page, first)).toHaveCount(0, { timeout: 500 })
  }).toPass()
  await page.waitForTimeout(500)

  const left = cards(page)
    .filter({ has: page.getByTestId('test-listing-performance-button') })
    .last()
  // The locator is evaluated anew at each use and could mean another card after scrolling, hence
  // the fixed ID.
  const id = await idOf(left)
  // Scrolls and presses inside the page, because Playwright's own click would wait until the
  // button stops moving.
  await cardOf(page, id)
    .getByTestId('test-listing-performance-button')
    .evaluate((button: HTMLElement) => {
      button.scrollIntoView({ block: 'center' })
      // Leave while the list is still moving.
      requestAnimationFrame(() => requestAnimationFrame(() => button.click()))
    })
  await expect(page.getByTestId('test-impressions-count')).toHaveText(/\d/)
  await page.goBack()
  await expect(cardOf(page, id)).toBeInViewport()
})

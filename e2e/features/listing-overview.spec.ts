/*
 * Tests the performance list of an agent's listings: filters, search, export, insights, a long
 * list, a custom period and failures. The total shown above the list serves as the yardstick, read
 * once at the start and compared after each filter is set and cleared. Failures are produced by
 * cutting the connection or by answering a single request in the test, and then undone to check
 * that a retry works.
 */
import { readFile } from 'node:fs/promises'
import type { Page } from '@playwright/test'
import type { Market } from '../fixtures'
import { expect, test } from './fixtures'

/**
 * Strips everything but digits, so a text such as "1,234 listings" gives 1234. Without digits the
 * result is NaN rather than 0, because 0 would pass the checks for a smaller number while the
 * count is still loading.
 */
const countOf = async (page: Page) =>
  Number((await page.getByTestId('performance-count').textContent())?.replace(/\D/g, '') || Number.NaN)

async function choose(page: Page, filter: string, option: string) {
  await page.getByTestId(`performance-filter-${filter}`).click()
  await page.getByTestId(`performance-filter-option-${option}`).click()
  // Waits for the options to close. They would otherwise cover what the test presses next.
  await expect(page.getByTestId(`performance-filter-option-${option}`)).toHaveCount(0)
}

/**
 * Pairs each market with a search text that matches some of its listings, but not all of them.
 */
const markets: [Market, place: string][] = [
  ['singapore', 'tampines'],
  ['malaysia', 'kuala'],
  ['thailand', 'bangkok'],
  ['sembrio', 'kuala']
]
for (const [market, place] of markets) {
  test(`${market}: from all listings to the insights of one`, async ({ openFeature }) => {
    const page = await openFeature(market, 'ListingOverview')
    const cards = page.getByTestId('performance-listing')
    await expect(cards.first()).toBeVisible()
    const all = await countOf(page)

    // Listens before the press, because a download that starts earlier would be missed.
    const download = page.waitForEvent('download')
    await page.getByTestId('performance-export-button').click()
    const file = await readFile(await (await download).path(), 'utf8')
    // The file has a header and one line for each listing, so 12 listings make 13 lines.
    expect(file.trim().split('\n')).toHaveLength(all + 1)

    // The filter has to lower the count, and removing it has to bring back the full one. Sorting
    // comes in the same go, as it must not change the count.
    await choose(page, 'listingType', 'RENT')
    await expect.poll(() => countOf(page)).toBeLessThan(all)
    await choose(page, 'listingType', 'ALL')
    await choose(page, 'sortParam', 'views')
    await expect.poll(() => countOf(page)).toBe(all)

    await page.getByTestId('performance-search-entry').click()
    await page.getByTestId('performance-search-field').fill(place)
    await page.getByTestId('performance-location').first().click()
    await expect.poll(() => countOf(page)).toBeLessThan(all)
    await page.getByTestId('performance-clear-location').click()
    await expect.poll(() => countOf(page)).toBe(all)

    await cards.first().click()
    await page.getByTestId('performance-view-insights').click()
    await expect(page.getByTestId('lpi-screen')).toBeVisible()
    await page.goBack()
    // Coming back from the insights must show the full list again.
    await expect.poll(() => countOf(page)).toBe(all)
  })
}

test.describe('with 5,000 listings', () => {
  test('only visible rows are rendered', async ({ openFeature }) => {
    const page = await openFeature('singapore', 'ListingOverview', { agent: 'thousands' })
    const cards = page.getByTestId('performance-listing')
    await expect(cards.first()).toBeVisible()
    // The wheel acts on whatever lies under the mouse, so the mouse has to be over the list first.
    await page.mouse.move(200, 500)
    // Scrolls 20 times 1,500 pixels, 30,000 in all. The pauses let rows be added and removed on
    // the way.
    for (let turn = 0; turn < 20; turn += 1) {
      await page.mouse.wheel(0, 1500)
      await page.waitForTimeout(100)
    }
    // Far fewer than the rows passed, so those scrolled out of sight must have been removed.
    expect(await cards.count()).toBeLessThan(40)
  })
})

test('a custom period, in a low window', async ({ openFeature, page: window }) => {
  // Set before the app opens, so that it starts at this size. The button that applies the dates
  // must fit in without scrolling.
  await window.setViewportSize({ width: 320, height: 568 })
  const page = await openFeature('thailand', 'ListingOverview')
  await choose(page, 'timeframe', 'CUSTOM')
  const apply = page.getByTestId('performance-apply-dates')
  await expect(apply).toBeInViewport()
  // The exact match matters: on the 5th, a loose one would also find 15 and 25.
  const today = page.getByTestId('performance-calendar').getByText(String(new Date().getDate()), { exact: true })
  // The first press sets the start and the second the end, which makes a period of a single day.
  await today.click()
  await today.click()
  await apply.click()
  await expect(page.getByTestId('performance-filter-timeframe')).toContainText('–')
  await expect(page.getByTestId('performance-listing').first()).toBeVisible()
})

test('errors are shown for the list, an export and feedback', async ({ openFeature, context }) => {
  const page = await openFeature('singapore', 'FeaturePage')
  await page.getByRole('link', { name: 'ListingOverview' }).click()
  await expect(page.getByTestId('performance-listing').first()).toBeVisible()

  // A route on the page goes before the one on the context that leads to the sandbox. Only the
  // export fails, and the list keeps working.
  await page.route('**/listings/performance/export*', route => route.fulfill({ status: 403, body: '{}' }))
  await page.getByTestId('performance-export-button').click()
  await expect(page.getByTestId('asked-of-flavour')).toContainText('ExportError')

  await context.setOffline(true)
  // Choosing another period needs new data, so the list fails while offline.
  await choose(page, 'timeframe', '7d')
  const failure = page.getByTestId('performance-report-error-state')
  await expect(failure).toBeVisible()
  await context.setOffline(false)
  await failure.getByRole('button').click()
  await expect(page.getByTestId('performance-listing').first()).toBeVisible()

  await page.mouse.move(200, 500)
  const thumb = page.getByTestId('performance-feedback-box').getByTestId('feedback-thumbs-up')
  // The box is below the list, at a distance that isn't known. Scrolling and checking are repeated
  // until it is in view, with a short timeout so that a miss leads quickly to the next scroll.
  await expect(async () => {
    await page.mouse.wheel(0, 600)
    await expect(thumb).toBeInViewport({ timeout: 500 })
  }).toPass()
  await thumb.click()
  const comment = page.getByTestId('performance-feedback-comment')
  await comment.fill('All at a glance')
  await context.setOffline(true)
  await page.getByTestId('performance-feedback-submit').click()
  await expect(page.getByTestId('performance-feedback-sheet').getByRole('alert')).toBeVisible()
  // The comment must survive the failure, as the second press sends it without typing it again.
  await expect(comment).toHaveValue('All at a glance')
  await context.setOffline(false)
  await page.getByTestId('performance-feedback-submit').click()
  await expect(page.getByTestId('asked-of-flavour')).toContainText('FeedbackThanks')
})

/*
 * Follows an agent through the insights of a listing, and checks the figures while the period, the
 * time of day or the connection changes. One journey runs in each market, with the browser in that
 * market's time zone; the other tests cover single cases in Singapore. The counts aren't known
 * beforehand, so a test remembers what the page showed and compares later figures with it. Except
 * in the test of the tour itself, skipInsightsTour comes before the page is opened.
 */
import { en } from '@feature/unified-lpi/texts/en'
import { th } from '@feature/unified-lpi/texts/th'
import type { Sandbox } from '@sandbox/createSandbox'
import { skipInsightsTour } from '../fixtures'
import { expect, test } from './fixtures'

/**
 * A market, the suffix of its agent's name and its time zone. The constant assertion keeps the
 * market names as literal types, which openFeature asks for.
 */
const markets = [
  ['singapore', 'sg', 'Asia/Singapore'],
  ['malaysia', 'my', 'Asia/Kuala_Lumpur'],
  ['thailand', 'th', 'Asia/Bangkok'],
  ['sembrio', 'sembrio', 'Asia/Kuala_Lumpur']
] as const

/**
 * The tests take the first of these without a check, so the agent needs at least one active
 * listing.
 */
const activeListings = ({ world }: Sandbox, ending: string) =>
  world.listingsOf(world.agentNamed(`agent.${ending}@example.com`).id).filter(({ status }) => status === 'ACT')

for (const [market, ending, timezoneId] of markets) {
  test.describe(market, () => {
    // Applies to the whole enclosing block, which is why each market has a block of its own.
    test.use({ timezoneId })

    test('an agent views the insights of a listing for a custom period', async ({ openFeature, sandbox, page }) => {
      const texts = market === 'thailand' ? th : en
      await skipInsightsTour(page)
      const { id } = activeListings(sandbox, ending)[0]!
      await openFeature(market, 'UnifiedLPI', { listingId: String(id) })

      const views = page.getByTestId('views-count')
      // Waits for a digit other than zero, so that the count remembered below isn't read while it
      // is still loading.
      await expect(views).toHaveText(/[1-9]/)
      const month = await views.textContent()
      await page.getByTestId('lpi-date-button').first().click()
      await page.getByTestId('lpi-date-option-7').click()
      await expect(views).not.toHaveText(month!)
      // A dash or a zero would also differ from the month's count, so the new one must have a
      // digit from 1 to 9 as well.
      await expect(views).toHaveText(/[1-9]/)

      await page.getByTestId('lpi-date-button').first().click()
      await page.getByTestId('lpi-date-option-custom').click()
      // Takes the last enabled button for today, which requires that later days are disabled.
      const today = page.getByTestId('lpi-calendar').getByRole('button', { disabled: false }).last()
      // Pressing the same day twice makes it both the start and the end of the period.
      await today.click()
      await today.click()
      await page.getByRole('button', { name: texts['datePicker.apply'] }).click()
      // Thai dates count years from the Buddhist era, so 2024 becomes 2024 + 543 = 2567. The year
      // is asked of the browser, whose time zone may differ from that of the test runner.
      const year = (await page.evaluate(() => new Date().getFullYear())) + (market === 'thailand' ? 543 : 0)
      await expect(page.getByTestId('lpi-date-button').first()).toContainText(String(year))

      await page.getByTestId('lpi-date-button').first().click()
      await page.getByTestId('lpi-date-option-30').click()
      // A closing bottom sheet returns the focus.
      await expect(page.getByTestId('lpi-date-option-30')).toHaveCount(0)
      // Back at 30 days, the count has to be the one that was shown on opening.
      await expect(views).toHaveText(month!)
      await expect(page.getByTestId('lpi-trend')).not.toHaveAttribute('aria-busy', 'true')
      // The line must be drawn before End is pressed, which moves to its last point and opens the
      // popover there.
      await page.getByTestId('lpi-plot').locator('svg').waitFor()
      await page.getByTestId('lpi-plot').press('End')
      await expect(page.getByTestId('lpi-popover')).toContainText(String(year))

      await page.getByTestId('overview-card-leads').click()
      const rows = page.getByTestId('lpi-breakdown').getByRole('progressbar')
      // Which kind of lead comes first depends on the market.
      await expect(rows.first()).toHaveAccessibleName(
        texts[
          market === 'thailand' ? 'unifiedLPI.listing_stats.leads.line' : 'unifiedLPI.listing_stats.leads.whatsapp2'
        ]
      )
      await page.getByRole('button', { name: texts['unifiedLPI.breakdown.see_leads'] }).click()
      // The page spells out what was asked of its surroundings. For listing 12 that is Leads
      // {"listingId":"12"}, with the ID as a string.
      await expect(page.getByTestId('asked-of-flavour')).toHaveText(`Leads {"listingId":"${id}"}`)
    })
  })
}

test.describe('in Singapore', () => {
  test.use({ timezoneId: 'Asia/Singapore' })

  test('early in the morning, the graph already ends with today', async ({ openFeature, sandbox, page }) => {
    await skipInsightsTour(page)
    // Seven o'clock in Singapore, when it is still yesterday in London.
    const morning = new Date(Date.now() + 24 * 3600 * 1000)
    // Starting on 10 May, this gives 11 May at 23:00 UTC, which is 07:00 on 12 May in Singapore.
    // The day added above keeps the time ahead of now, so the clock moves forward only.
    morning.setUTCHours(23, 0, 0, 0)
    // The sandbox takes a distance in seconds and the browser a point in time; both have to arrive
    // at the same morning.
    sandbox.clock.forward((morning.getTime() - Date.now()) / 1000)
    await page.clock.install({ time: morning })
    await openFeature('singapore', 'UnifiedLPI', { listingId: String(activeListings(sandbox, 'sg')[0]!.id) })
    await page.getByTestId('lpi-plot').locator('svg').waitFor()
    await page.getByTestId('lpi-plot').press('End')
    // Adding eight hours and reading the UTC date gives the day in Singapore, whatever the time
    // zone of the test runner.
    const day = new Date(morning.getTime() + 8 * 3600 * 1000).getUTCDate()
    // The space after the day keeps a 1 from matching 11 or 12.
    await expect(page.getByTestId('lpi-popover')).toContainText(new RegExp(`^${day} `))
    await expect(page.getByTestId('lpi-popover-count')).not.toHaveText('0')
  })

  test('a period that hasn’t loaded never shows the figures of another one', async ({ openFeature, sandbox, page }) => {
    await skipInsightsTour(page)
    await openFeature('singapore', 'UnifiedLPI', { listingId: String(activeListings(sandbox, 'sg')[0]!.id) })
    await expect(page.getByTestId('views-count')).toHaveText(/[1-9]/)
    const overviews = '**/v3/listing-performance/overview*'
    let release = () => {}
    // The promise runs its function at once, so release already holds the real resolver when it is
    // called below.
    const released = new Promise<void>(resolve => {
      release = resolve
    })
    // Holds back the overviews until release is called, so that the loading state lasts as long as
    // the checks need.
    await page.route(overviews, async route => {
      await released
      await route.fulfill({ status: 500, body: '{}' })
    })
    await page.getByTestId('lpi-date-button').first().click()
    await page.getByTestId('lpi-date-option-7').click()
    // Until the seven days have loaded, a dash has to replace the month's count.
    await expect(page.getByTestId('views-count')).toHaveText('–')
    await expect(page.getByTestId('lpi-trend')).toHaveAttribute('aria-busy', 'true')
    await expect(page.getByTestId('lpi-breakdown').locator('[aria-busy=true]')).toContainText(
      en['unifiedLPI.breakdown.views_total']
    )
    // The previous line still shows views.
    await page.getByTestId('overview-card-impressions').click()
    await page.getByTestId('lpi-plot').press('End')
    // The popover must name what the line shows, not the impressions that were just chosen.
    await expect(page.getByTestId('lpi-popover')).toContainText(en['unifiedLPI.graph.views'])
    release()
    await expect(page.getByTestId('lpi-error-generic')).toBeVisible()
    // The route has to go before the retry. Its promise is resolved by now, so it would answer
    // with another 500 immediately.
    await page.unroute(overviews)
    await page.getByRole('button', { name: en['unifiedLPI.error.retry'] }).click()
    await expect(page.getByTestId('views-count')).toHaveText(/[1-9]/)
  })

  test('the tour fits on a small phone, and doesn’t return once it was closed', async ({
    openFeature,
    sandbox,
    page
  }) => {
    await page.setViewportSize({ width: 320, height: 568 })
    const open = () =>
      openFeature('singapore', 'UnifiedLPI', { listingId: String(activeListings(sandbox, 'sg')[0]!.id) })
    await open()
    await page.getByRole('button', { name: en['unifiedLPI.onboarding.start'] }).click()
    const bubble = page.getByTestId('lpi-coachmark')
    // Three steps are left by pressing next. The fourth stays open, so that going back has
    // something to close.
    for (const step of ['1', '2', '3']) {
      await expect(bubble).toContainText(`${step} of 4`)
      // The ratio of 1 demands that the whole bubble lies within the small screen.
      await expect(bubble).toBeInViewport({ ratio: 1 })
      await bubble.getByRole('button', { name: en['unifiedLPI.coachmark.next'] }).click()
    }
    await expect(bubble).toContainText('4 of 4')
    await page.goBack()
    await expect(bubble).toBeHidden()
    await expect(page.getByTestId('lpi-screen')).toBeVisible()
    await open()
    await expect(page.getByTestId('views-count')).not.toHaveText('0')
    // A hidden bubble passes the check at once, so the tour first gets half a second in which it
    // could appear.
    await page.waitForTimeout(500)
    await expect(bubble).toBeHidden()
  })
})

test('without a connection, the agent can retry, and feedback keeps its text', async ({
  openFeature,
  context,
  page
}) => {
  await skipInsightsTour(page)
  await openFeature('singapore', 'ListingOverview')
  const openInsights = async (row: number) => {
    await page.getByTestId('performance-listing').nth(row).click()
    await page.getByTestId('performance-view-insights').click()
  }
  await openInsights(0)
  await expect(page.getByTestId('views-count')).toBeVisible()
  await page.getByTestId('lpi-back').click()
  await context.setOffline(true)

  // Opens the second listing, because the figures of the first one have already been loaded.
  await openInsights(1)
  await expect(page.getByTestId('lpi-error-offline')).toBeVisible()
  const retry = page.getByRole('button', { name: en['unifiedLPI.error.retry'] })
  await retry.click()
  // This retry fails too, and the button has to be usable again for the one that follows.
  await expect(retry).toBeEnabled()
  await context.setOffline(false)
  await retry.click()
  await expect(page.getByTestId('views-count')).toBeVisible()

  await context.setOffline(true)
  await page.getByTestId('lpi-feedback-positive').click()
  const comment = page.getByTestId('lpi-feedback-comment')
  await comment.fill('Very clear')
  await page.getByTestId('lpi-feedback-submit').click()
  await expect(page.getByText(en['unifiedLPI.feedback_modal.failed'])).toBeVisible()
  await expect(comment).toHaveValue('Very clear')
  await context.setOffline(false)
  // The text isn't entered again: the second attempt sends what the failed one left in the field.
  await page.getByTestId('lpi-feedback-submit').click()
  await expect(page.getByText(en['unifiedLPI.feedback_modal.thanks'])).toBeVisible()
})

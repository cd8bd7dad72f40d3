/*
 * Takes one listing in each market through the life of an auto-repost schedule: it is set up,
 * given new dates, extended by a second weekday and stopped. After each confirmed change the test
 * compares the listing in the sandbox with what was chosen. The stages build on each other, so
 * their order matters. The market with the ending "th" chooses its dates at another point, which
 * is why several steps depend on the country.
 */
import { expect, kelvaroMarkets, signIn, test } from '../fixtures'
import { findCard } from './cards'
import { addTime, chooseDays, inDays } from './schedule'

/**
 * The order follows getDay, where Sunday is 0, so weekday 1 leads to the text
 * auto_repost.schedule_every_monday_title.
 */
const titles = ['sunday', 'monday', 'tuesday', 'wednesday', 'thursday', 'friday', 'saturday'] as const

for (const [market, country, texts] of kelvaroMarkets) {
  test(`auto-repost in ${market}: scheduled, changed and stopped`, async ({ open, sandbox }) => {
    const { world } = sandbox
    const agent = world.agentNamed(`agent.${country}@example.com`)
    const listing = world.listingsOf(agent.id).find(({ status, autoRepost }) => status === 'ACT' && !autoRepost)!
    // Today's times may have passed.
    const [tomorrow, dayAfter] = [1, 2].map(days => inDays(days).getDay()) as [number, number]
    const everyDay = (weekday: number) => texts[`auto_repost.schedule_every_${titles[weekday]!}_title`]
    const page = await open(market)
    const picture = (name: string) =>
      page.screenshot({ path: `test-results/screens/auto-repost-${market}-${name}.png` })
    const pressDialogButton = (text: string) =>
      page.getByTestId('alert-dialog').getByRole('button', { name: text, exact: true }).click()
    await signIn(page, `agent.${country}`, texts)
    await page.getByRole('tab', { name: texts['listings.tab'] }).click()
    const card = await findCard(page, listing, texts)
    const openTile = async () => {
      const tile = card.getByTestId('test-listing-card-ad-product-auto-repost')
      // The card is expanded only if the tile is hidden, so this works both at the start and on
      // returning to the card.
      if (!(await tile.isVisible())) await card.getByTestId('test-listing-card-expand').click()
      await tile.click()
    }

    await openTile()
    await expect(page.getByTestId('test-auto-repost-next')).toBeDisabled()
    await addTime(page, everyDay(tomorrow), '18:00')
    await addTime(page, everyDay(tomorrow), '09:30')
    // The same time is added twice on purpose; the stored schedule must hold 09:30 once.
    await addTime(page, everyDay(tomorrow), '09:30')
    await picture('times')
    const next = page.getByTestId('test-auto-repost-next')
    const schedule = page.getByTestId('test-auto-repost-schedule')
    await next.click()
    if (country !== 'th') {
      // A period without any repost can be changed.
      await picture('dates')
      // A period of today alone doesn't contain tomorrow's weekday, so there is nothing to
      // schedule and the button stays disabled. The seven days chosen afterwards do contain it.
      await chooseDays(page, inDays(0), inDays(0))
      await expect(schedule).toBeDisabled()
      await page.goBack()
      await next.click()
      await chooseDays(page, inDays(0), inDays(7))
    }
    await picture('confirm')
    await expect(schedule).toBeEnabled()

    // Only the dates are changed.
    await page.getByTestId('test-auto-repost-time-schedules-accessory-cta').click()
    if (country === 'th') {
      await page
        .getByTestId(/^test-add-dates-cta-/)
        .last()
        .click()
      await chooseDays(page, inDays(0), inDays(14), 'auto-repost-dates')
    }
    await next.last().click()
    if (country !== 'th') await chooseDays(page, inDays(0), inDays(14))
    await picture('new-dates')
    await schedule.click()
    await picture('question')
    await pressDialogButton(texts['common.confirm'])
    await expect(page.getByText(texts['auto_repost.auto_repost_successful'])).toBeVisible()
    // The times are stored in the order in which they were added, not sorted, so 18:00 comes
    // first.
    expect(listing.autoRepost?.schedules).toEqual([{ days: [tomorrow], times: ['18:00', '09:30'] }])
    // The en-CA format gives year, month and day, as in 2030-01-15, and uses the local date, where
    // toISOString could give the neighbouring day.
    expect(listing.autoRepost?.endDate).toContain(inDays(14).toLocaleDateString('en-CA'))
    if (country !== 'th') {
      await picture('summary')
      await page.getByTestId('test-auto-repost-done').click()
    }

    await openTile()
    await page.getByTestId('test-auto-repost-time-schedules-accessory-cta').click()
    await addTime(page, everyDay(dayAfter), '10:00')
    await page.getByTestId('test-auto-repost-next').click()
    await pressDialogButton(texts['common.confirm'])
    await expect(page.getByText(texts['auto_repost.edited_successfully'])).toBeVisible()
    await expect(page.getByTestId('test-auto-repost-time-schedules-container').getByText('10:00')).toBeVisible()
    // The other weekday has its own time, so it becomes a second schedule beside the first.
    expect(listing.autoRepost?.schedules).toHaveLength(2)
    await picture('changed')

    await page.getByTestId('test-auto-repost-stop').click()
    await picture('stop')
    await pressDialogButton(texts['auto_repost.auto_repost.confirm_stop_yes_button'])
    await expect(card).toBeVisible()
    expect(listing.autoRepost).toBeUndefined()
  })
}

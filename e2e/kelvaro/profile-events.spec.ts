/*
 * Publishes an open house from an agent's profile in each market and deletes it again. The form is
 * filled from top to bottom, because later fields depend on earlier ones: the end times follow
 * from the start time, and the listing is chosen before the event's own picture replaces the
 * thumbnail. The event is then found by its title.
 */
import { expect, kelvaroMarkets, signIn, test } from '../fixtures'

/**
 * Kept in memory and given to the file chooser as it is, so the test needs no picture on disk.
 */
const picture = {
  name: 'garden.png',
  mimeType: 'image/png',
  buffer: Buffer.from(
    'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==',
    'base64'
  )
}

for (const [market, country, texts] of kelvaroMarkets) {
  test(`an open house in ${market} is published with its home, and deleted`, async ({ open }) => {
    const page = await open(market)
    const shot = (name: string) =>
      page.screenshot({ path: `test-results/screens/events-${market}-${name}.png`, animations: 'disabled' })
    await signIn(page, `agent.${country}`, texts)
    await page.getByTestId('test-dashboard-avatar').click()
    await page.getByTestId('test-account-edit-profile').click()
    await page.getByTestId('event-add-button').click()

    await page.getByTestId('event-format-field').click()
    await page.getByTestId('event-format-open_house').click()
    await page.getByTestId('event-name-input').fill('Sunday 10:00')
    await page.getByTestId('event-location-input').fill('12 River Road')
    await page.getByTestId('event-listing-field').click()
    await page.getByTestId('listings-to-choose').getByRole('radio').first().click()
    await page.getByTestId('event-start-date').click()
    await page.getByTestId('event-start-calendar').getByRole('button').nth(1).click()
    // An exact match keeps out longer texts that merely contain 15.
    await page.getByTestId('event-start-calendar').getByText('15', { exact: true }).click()
    await page.getByTestId('event-start-time').click()
    await page.getByTestId('event-start-slot-10:00:00').click()
    await page.getByTestId('event-end-time').click()
    // With a start at 10:00, the same time isn't offered as an end, so an event can't have zero
    // length.
    await expect(page.getByTestId('event-end-slot-10:00:00')).toHaveCount(0)
    await page.getByTestId('event-end-slot-12:00:00').click()
    await page.getByTestId('event-thumbnail').scrollIntoViewIfNeeded()
    await shot('listing-picture')
    // Listening starts before the click, or the chooser could be missed.
    const chooser = page.waitForEvent('filechooser')
    await page.getByTestId('event-thumbnail').click()
    await (await chooser).setFiles(picture)
    await page.getByTestId('crop-confirm-button').click()
    await expect(page.getByTestId('event-thumbnail').getByRole('img').first()).toBeInViewport()
    await shot('own-picture')
    await page.getByTestId('publish-event-button').click()

    const event = page.getByTestId('event-title').filter({ hasText: 'Sunday 10:00' })
    // A click needs exactly one match, so this also fails if the event was published twice.
    await event.click()
    await shot('delete')
    await page.getByTestId('confirmation-modal-confirm-button').click()
    await expect(event).toHaveCount(0)
    await shot('deleted')
  })
}

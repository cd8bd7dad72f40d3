/*
 * Closes each message once by a tap and once by Enter.
 */
import { expect, test } from './fixtures'

test('an alert and a banner are closed by touch and by keyboard', async ({ openPage }) => {
  const page = await openPage('Alert')
  const alert = page.getByText('We could not load your credits')
  const close = page.getByTestId('example-With a close button').getByRole('button', { name: 'Close' })
  await close.tap()
  await expect(alert).toHaveCount(0)
  // Loading the page again brings the message back for the second way.
  await page.reload()
  await close.press('Enter')
  await expect(alert).toHaveCount(0)

  // The earlier page object is used again below, so this has to navigate that same page.
  await openPage('Banner')
  const banner = page.getByText('Answer copied')
  await page.getByRole('button', { name: 'OK' }).tap()
  await expect(banner).toHaveCount(0)
  await page.reload()
  await page.getByRole('button', { name: 'OK' }).press('Enter')
  await expect(banner).toHaveCount(0)
})

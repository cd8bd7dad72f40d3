/*
 * Interferes with the scripts that the app loads on demand for a screen, by answering one with 404
 * and by holding another back. The routes are set before the screen is opened, so that its first
 * request already meets them. The app should offer a way out in both cases: a retry after the
 * failure, a title and a Back button during the wait.
 */
import { expect, signIn, test } from './fixtures'
import { english } from './texts'

test('a screen with a missing script, as after a new release, says so and reloads the app', async ({
  open,
  context
}) => {
  await context.route(/MainModals[-.]/, route => route.fulfill({ status: 404 }))
  const page = await open('singapore')
  await page.getByLabel(english['login.username'], { exact: true }).fill('agent.sg@example.com')
  await page.getByLabel(english['login.password'], { exact: true }).fill('Dorvelle1')
  await page.keyboard.press('Enter')
  await expect(page.getByText('Oops, something went wrong!')).toBeVisible()
  await page.screenshot({ path: 'test-results/screens/missing-script.png' })

  // Removed before pressing Retry, because the reloaded app would otherwise get the 404 again.
  await context.unroute(/MainModals[-.]/)
  await page.getByText('Retry').click()
  await expect(page.getByTestId('test-home')).toBeVisible()
})

test('a screen with a slow script shows its title, and can be left', async ({ open, context }) => {
  const page = await open('singapore')
  await signIn(page, 'agent.sg')
  let release = () => {}
  // Requests for the script wait on this promise until the test calls `release`. Once resolved it
  // stays so, and later requests pass at once.
  const released = new Promise<void>(resolve => {
    release = resolve
  })
  await context.route(/ListingCreationNavigator[-.]/, async route => {
    await released
    await route.continue()
  })
  const create = page.getByTestId('test-home-create-listing')
  const title = page.getByRole('heading', { name: english['edit_listings.create_header'] })
  await create.click()
  await expect(title).toBeFocused()
  await page.screenshot({ path: 'test-results/screens/late-script.png' })
  // Leaves while the script is still held back; the screen must not need it in order to close.
  await page.getByTestId('test-back-button').click()
  await expect(title).toHaveCount(0)

  await create.click()
  await expect(title).toBeVisible()
  // How long the app looks for the heading of a new screen to focus.
  await page.waitForTimeout(3500)
  // Released only after the wait, so the real heading turns up late and must still receive the
  // focus.
  release()
  await expect(page.getByRole('heading', { name: 'New listing' })).toBeFocused()
})

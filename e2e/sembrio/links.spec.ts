/*
 * Checks that links open the right screen, whether the app starts with them or already runs. While
 * it runs, a link is imitated by changing the history and sending popstate, which pushState alone
 * doesn't fire. The tests also check what has to go away: open pages, a dialog, and a link that
 * was already used or belonged to the agent before.
 */
import { expect, test } from '../fixtures'
import { storeSession } from './storeSession'

test('a link opens its screen, and the back button leads to the tabs', async ({ open, page, sandbox }) => {
  await storeSession(page, sandbox)
  await open('sembrio', '/pro/market-watch?area=KLCC')
  const heading = page.getByRole('heading', { name: 'Market watch', exact: true })
  await expect(heading).toBeVisible()
  // The frame must receive the link's own query, followed by a time made of digits.
  await expect(page.locator('iframe')).toHaveAttribute('src', /market-watch\?area=KLCC&time=\d+$/)
  await page.goBack()
  await expect(heading).toHaveCount(0)
  const dashboard = page.getByRole('tab', { name: 'Dashboard' })
  await expect(dashboard).toBeVisible()
  // Reloading the page doesn't open the link again.
  await page.reload()
  await expect(dashboard).toBeVisible()
  await expect(heading).toHaveCount(0)
})

test('a link closes what is open in front of the screens', async ({ open, page, sandbox }) => {
  await storeSession(page, sandbox)
  await open('sembrio')
  await page.getByRole('tab', { name: 'Listings' }).click()
  // Takes whichever of the two buttons comes first, as either one opens a question.
  await page
    .getByRole('button', { name: 'Delete' })
    .or(page.getByRole('button', { name: 'Copy' }))
    .first()
    .click()
  const question = page.getByTestId('alert-dialog')
  await expect(question).toBeVisible()
  await page.evaluate(() => {
    history.pushState(null, '', '/profile')
    window.dispatchEvent(new PopStateEvent('popstate'))
  })
  await expect(page.getByRole('heading', { name: 'Profile', exact: true }).first()).toBeVisible()
  // Checked after the new heading shows, so the question must be gone once the link's screen is
  // there.
  await expect(question).toHaveCount(0)
})

test('links that arrive while the app runs open their screens, and close the page that is open', async ({
  open,
  page,
  sandbox
}) => {
  await storeSession(page, sandbox)
  await open('sembrio', '/pro/market-watch')
  // Level 1 leaves out headings of sections that have the same words as a screen's title.
  const heading = (name: string) => page.getByRole('heading', { name, exact: true, level: 1 }).first()
  await expect(heading('Market watch')).toBeVisible()
  const follow = (path: string) =>
    page.evaluate(to => {
      history.pushState(null, '', to)
      window.dispatchEvent(new PopStateEvent('popstate'))
    }, path)
  // The links follow one another without going back, so each arrives while the screen of the one
  // before is open. The first page must not reappear behind any of them.
  for (const [path, name] of [
    ['/profile', 'Profile'],
    ['/creditConsumptionReport', 'Credit usage'],
    ['/notifications', 'Notifications'],
    ['/subscription', 'Subscription'],
    ['/dashboard', 'Dashboard']
  ] as const) {
    await follow(path)
    await expect(heading(name)).toBeVisible()
    await expect(heading('Market watch')).toHaveCount(0)
  }
  // The header of this screen is a search field.
  await follow('/listings')
  // Recognised by a tab instead, because there is no title to look for.
  await expect(page.getByRole('tab', { name: /^Online/ })).toBeVisible()
})

test('the next agent isn’t taken to the link of the one before', async ({ open, page, sandbox }) => {
  await storeSession(page, sandbox)
  await open('sembrio', '/profile')
  await page.getByRole('button', { name: 'Log out' }).click()
  await page.getByRole('button', { name: 'YES', exact: true }).click()
  // Waits until logging out is over before the stored entry is removed and the page reloaded.
  await expect(page.getByRole('button', { name: 'Log out' })).toHaveCount(0)
  await page.evaluate(() => sessionStorage.removeItem('signed-in'))
  // Reloading the page doesn't open the link either.
  for (const _ of [1, 2]) {
    // Waiting for a quiet network gives a wrongly opened screen time to appear; otherwise the
    // absence of its heading could be confirmed too early.
    await page.reload({ waitUntil: 'networkidle' })
    await expect(page.getByRole('tab', { name: 'Dashboard' })).toBeVisible()
    await expect(page.getByRole('heading', { name: 'Profile', exact: true })).toHaveCount(0)
  }
})

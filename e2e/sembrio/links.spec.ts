import { expect, test } from '../fixtures'
import { signInBefore } from './signInBefore'

test('a link opens its screen, and the back button leads to the tabs', async ({ open, page, sandbox }) => {
  await signInBefore(page, sandbox)
  await open('sembrio', '/pro/market-watch?area=KLCC')
  const heading = page.getByRole('heading', { name: 'Market watch', exact: true })
  await expect(heading).toBeVisible()
  await expect(page.locator('iframe')).toHaveAttribute('src', /market-watch\?area=KLCC&time=\d+$/)
  await page.goBack()
  await expect(heading).toHaveCount(0)
  await expect(page.getByRole('tab', { name: 'Dashboard' })).toBeVisible()
})

test('a link that arrives while a page is open closes it first', async ({ open, page, sandbox }) => {
  await signInBefore(page, sandbox)
  await open('sembrio', '/pro/market-watch')
  await expect(page.getByRole('heading', { name: 'Market watch', exact: true })).toBeVisible()
  await page.evaluate(() => {
    history.pushState(null, '', '/profile')
    window.dispatchEvent(new PopStateEvent('popstate'))
  })
  await expect(page.getByRole('heading', { name: 'Profile', exact: true })).toBeVisible()
  await expect(page.getByRole('heading', { name: 'Market watch', exact: true })).toHaveCount(0)
})

test('the next agent does not follow the link of the one before', async ({ open, page, sandbox }) => {
  await signInBefore(page, sandbox)
  await open('sembrio', '/profile')
  await page.getByRole('button', { name: 'Log out' }).click()
  await page.getByRole('button', { name: 'YES', exact: true }).click()
  await expect(page.getByRole('button', { name: 'Log out' })).toHaveCount(0)
  await page.evaluate(() => sessionStorage.removeItem('signed-in'))
  // Nor do they when they load the page again.
  for (const _ of [1, 2]) {
    await page.reload({ waitUntil: 'networkidle' })
    await expect(page.getByRole('tab', { name: 'Dashboard' })).toBeVisible()
    await expect(page.getByRole('heading', { name: 'Profile', exact: true })).toHaveCount(0)
  }
})

import { expect, test } from './fixtures'
import { english } from './texts'

test('a screen whose script is gone, as after a new release, says so and loads the app anew', async ({
  open,
  context
}) => {
  await context.route(/MainModals-/, route => route.fulfill({ status: 404 }))
  const page = await open('singapore')
  await page.getByLabel(english['login.username'], { exact: true }).fill('agent.sg@example.com')
  await page.getByLabel(english['login.password'], { exact: true }).fill('Dorvelle1')
  await page.keyboard.press('Enter')
  await expect(page.getByText('Oops, something went wrong!')).toBeVisible()
  await page.screenshot({ path: 'test-results/screens/missing-script.png' })

  await context.unroute(/MainModals-/)
  await page.getByText('Retry').click()
  await expect(page.getByTestId('test-home')).toBeVisible()
})

import { expect, type Market, signIn, test } from './fixtures'
import { english, thai } from './texts'

const welcome = english['login.welcome']
const firstWords: Record<Market, string> = {
  singapore: welcome,
  malaysia: welcome,
  thailand: thai['login.welcome'],
  sembrio: 'Log in'
}

for (const [market, words] of Object.entries(firstWords) as [Market, string][]) {
  test(`the ${market} build starts`, async ({ open }) => {
    const page = await open(market)
    await expect(page.getByText(words, { exact: true })).toBeVisible()
    await expect(page.locator('html')).toHaveAttribute('lang', market === 'thailand' ? 'th' : 'en')
    await expect(page.locator('#launch-screen')).toHaveCount(0)
    await page.screenshot({ path: `test-results/screens/start-${market}.png` })
  })
}

test('a failed start shows an error, and a retry continues from there', async ({ open, context, sandbox }) => {
  await context.route(/KelvaroApp/, route => route.abort())
  const page = await open('singapore')
  await expect(page.getByText('Oops, something went wrong!')).toBeVisible()
  await expect(page.locator('#launch-screen')).toHaveCount(0)
  await page.screenshot({ path: 'test-results/screens/start-failure.png' })

  await context.unroute(/KelvaroApp/)
  await page.getByText('Retry').click()
  await expect(page.getByText(welcome)).toBeVisible()
  expect(sandbox.requests.filter(({ path }) => path === '/feature-flags/v1/initialize')).toHaveLength(1)
})

test('the app starts on a page without encryption, as phones on the same network see it', async ({ open }) => {
  const page = await open('singapore')
  await page.goto(page.url().replace('localhost', 'dorvelle.test'))
  expect(await page.evaluate(() => isSecureContext)).toBe(false)
  await expect(page.getByText(welcome)).toBeVisible()
})

test('the app starts without a response from the feature flags', async ({ open, sandbox }) => {
  sandbox.faults.plan({ path: '/feature-flags', kind: 'slow:20000' })
  const page = await open('singapore')
  await expect(page.getByText(welcome)).toBeVisible({ timeout: 10_000 })
})

test('an agent stays signed in, in every tab, and no token can be read in the browser', async ({ open, context }) => {
  const page = await open('singapore')
  await signIn(page, 'agent.sg')
  await page.reload()
  await expect(page.getByTestId('test-home')).toBeVisible()

  const records: Record<string, string> = await page.evaluate(() => ({ ...localStorage }))
  // Every token starts with this. A shorter text could appear in encrypted data by chance.
  expect(JSON.stringify(records)).not.toContain('eyJhbGciOi')

  const other = await context.newPage()
  await other.goto(page.url())
  await expect(other.getByTestId('test-home')).toBeVisible()
})

import { expect, type Market, test } from './fixtures'

const titles: Record<Market, string> = {
  singapore: 'Singapore',
  malaysia: 'Malaysia',
  thailand: 'Thailand',
  sembrio: 'Sembrio'
}

for (const [market, title] of Object.entries(titles) as [Market, string][]) {
  test(`the ${market} build starts`, async ({ open }) => {
    const page = await open(market)
    await expect(page.getByText(title, { exact: true })).toBeVisible()
    await expect(page.locator('#launch-screen')).toHaveCount(0)
    await page.screenshot({ path: `test-results/screens/start-${market}.png` })
  })
}

test('a start that fails says so and can be tried again', async ({ open, context }) => {
  await context.route(/KelvaroApp/, route => route.abort())
  const page = await open('singapore')
  await expect(page.getByText('Oops, something went wrong!')).toBeVisible()
  await expect(page.locator('#launch-screen')).toHaveCount(0)
  await page.screenshot({ path: 'test-results/screens/start-failure.png' })

  await context.unroute(/KelvaroApp/)
  await page.getByText('Retry').click()
  await expect(page.getByText('Singapore', { exact: true })).toBeVisible()
})

test('silent feature flags do not stop the start', async ({ open, sandbox }) => {
  sandbox.faults.plan({ path: '/feature-flags', kind: 'offline', times: 100 })
  const page = await open('singapore')
  await expect(page.getByText('Singapore', { exact: true })).toBeVisible()
})

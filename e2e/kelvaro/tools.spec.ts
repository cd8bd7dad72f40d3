/*
 * Opens the performance of all listings from the tools in two markets and returns with the
 * browser's back button, which must show the tools again; the loop defines one test per market,
 * whose country code selects the agent.
 */
import { expect, signIn, test } from '../fixtures'
import { english } from '../texts'

for (const [market, country] of [
  ['singapore', 'sg'],
  ['malaysia', 'my']
] as const) {
  test(`the tools in ${market}: the performance of all listings opens and closes`, async ({ open }) => {
    const page = await open(market)
    await signIn(page, `agent.${country}`)
    await page.getByRole('tab', { name: english['tools.title'] }).click()
    const performance = page.getByTestId('test-tools-listing_performance')
    await expect(performance).toBeVisible()
    await page.screenshot({ path: `test-results/screens/tools-${market}.png` })
    await performance.getByRole('button').click()
    await expect(page.getByTestId('performance-search-entry')).toBeVisible()
    await page.goBack()
    await expect(performance).toBeVisible()
  })
}

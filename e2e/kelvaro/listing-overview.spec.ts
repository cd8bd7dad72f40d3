/*
 * Walks an agent of each Kelvaro market from the home screen through the listing overview to a
 * single listing and its leads. The insights tour is skipped before the app opens.
 */
import { expect, kelvaroMarkets, signIn, skipInsightsTour, test } from '../fixtures'

for (const [market, ending, texts] of kelvaroMarkets) {
  test(`${market}: from the home screen to all listings, one of them, and its leads`, async ({ open, page }) => {
    await skipInsightsTour(page)
    await open(market)
    await signIn(page, `agent.${ending}`, texts)
    await page.getByTestId('test-listing-performance').click()
    const listing = page.getByTestId('performance-listing').first()
    await expect(listing).toBeVisible()

    await listing.click()
    await page.getByTestId('performance-view-insights').click()
    await page.getByTestId('lpi-breakdown').getByRole('button').last().click()
    await expect(page.getByRole('tab', { name: texts['leads.tab'] })).toHaveAttribute('aria-selected', 'true')
    // A single step back must reach home, not one of the screens passed on the way.
    await page.goBack()
    await expect(page.getByTestId('test-home')).toBeVisible()
  })
}

/*
 * Runs one browser test for each of the first two Kelvaro markets and compares what the app shows
 * with the sandbox's own data. The test opens the boosted listings, uses the filters, deactivates
 * the first card and returns home, where the active count must have dropped by one.
 */
import { expect, kelvaroMarkets, openHome, signIn, test } from '../fixtures'
import { chooseAction } from './cards'

for (const [market, ending, texts] of kelvaroMarkets.slice(0, 2)) {
  test(`${market}: home counts what the lists show, also after a listing was taken down`, async ({ open, sandbox }) => {
    const page = await open(market)
    await signIn(page, `agent.${ending}`, texts)
    const { world } = sandbox
    // A function, so that each call reads the sandbox again. `active` below is a plain number,
    // taken before anything is deactivated.
    const listings = () => world.listingsOf(world.agentNamed(`agent.${ending}@example.com`).id)
    const active = listings().filter(({ status }) => status === 'ACT').length
    const home = page.getByTestId('test-home')
    const list = page.getByTestId('test-my-listings')
    const cards = list.getByTestId(/^test-listing-card-\d+$/)
    const boosted = home.getByText(/^Boosted/).first()
    await expect(home.getByText(String(active), { exact: true }).first()).toBeVisible()

    // The list has as many listings as the count that leads to it.
    await boosted.click()
    await expect(cards.first()).toBeVisible()
    // An active listing whose boost has already ended isn't expected in the list.
    const running = listings().filter(
      ({ status, products }) =>
        status === 'ACT' && products.some(({ code, ends }) => code === 'boost-v2' && Date.parse(ends) > Date.now())
    )
    await expect(cards).toHaveCount(running.length)

    // Two quick presses apply the filters, and the second one hits nothing below.
    await page.getByTestId('test-more-filter').click()
    await page.getByTestId('test-listing-filters-reset').click()
    await page.getByTestId('test-listing-filters-apply').dblclick({ delay: 30 })
    await expect(page.getByTestId('test-listing-filters')).toBeHidden()
    await expect(list).toBeVisible()

    await chooseAction(cards.first(), 'deactivate')
    await page.getByTestId('alert-dialog').getByRole('button', { name: texts['listings.deactivate'] }).click()
    // The press can return before the sandbox has handled the request, so this asks repeatedly:
    // with 12 active listings it waits for 11.
    await expect.poll(() => listings().filter(({ status }) => status === 'ACT').length).toBe(active - 1)
    await openHome(page, texts)
    await expect(home.getByText(String(active - 1), { exact: true }).first()).toBeVisible()
  })
}

/*
 * Covers actions that the sandbox carries out although the page never gets a proper answer, and
 * one boost that it refuses. The listing and agent objects come from the sandbox's world, so after
 * each action they show what really happened, next to what the page claims. Faults and changed
 * credits are set up only after the card is open, which keeps the loading before it undisturbed.
 */
import type { Page } from '@playwright/test'
import { expect, signIn, test } from '../fixtures'
import { english } from '../texts'
import { chooseAction, openCard } from './cards'

const picture = (page: Page, name: string) => page.screenshot({ path: `test-results/screens/lost-${name}.png` })
/**
 * Looks only inside the dialog, so a button with the same text elsewhere on the page isn't
 * pressed.
 */
const press = (page: Page, text: string) =>
  page.getByTestId('alert-dialog').getByRole('button', { name: text, exact: true }).click()

for (const kind of ['lost', 'lost:500']) {
  test(`a listing taken down with a "${kind}" response leaves the list`, async ({ open, sandbox }) => {
    const agent = sandbox.world.agentNamed('agent.sg@example.com')
    const listing = sandbox.world.listingsOf(agent.id).filter(({ status }) => status === 'ACT')[8]!
    const page = await open('singapore')
    await signIn(page, 'agent.sg')
    const card = await openCard(page, listing)
    sandbox.faults.plan({ path: '/bff/v1/listingManagement/delist', kind })
    await chooseAction(card, 'deactivate')
    await press(page, english['listings.deactivate'])
    await expect(page.getByTestId('test-global-snackbar')).toContainText('has been deactivated')
    await expect(card).toBeHidden()
    await picture(page, 'delisted')
    expect(listing.status).toBe('EXP')
  })

  test(`a boost and its renewal are shown correctly after "${kind}" responses`, async ({ open, sandbox }) => {
    const agent = sandbox.world.agentNamed('agent.sg@example.com')
    const own = sandbox.world.listingsOf(agent.id)
    // Starting without products makes products[0] below the boost that was just booked.
    const listing = own.find(({ status, products }) => status === 'ACT' && products.length === 0)!
    // Copied as a number now, because the agent object changes with the booking.
    const before = agent.credits.adCredit
    const page = await open('singapore')
    await signIn(page, 'agent.sg')
    const card = await openCard(page, listing)
    await card.getByTestId('test-listing-card-ad-product-boost-v2').click()
    sandbox.faults.plan({ path: '/ads-products/api/v1/listing/product/', kind })
    // The second press must not book again. If a boost costs 10 credits, the difference checked
    // below has to be 10 and not 20.
    await page.getByTestId('test-ad-product-book').dblclick()
    await expect(page.getByText(english['ad_product.confirmed_once'])).toBeVisible()
    await expect(page.getByTestId('test-ad-product-book')).toBeHidden()
    await picture(page, 'boost')
    expect(before - agent.credits.adCredit).toBe(listing.products[0]!.credits)

    const renewal = page.getByTestId('test-ad-product-auto-renewal')
    await renewal.click()
    // Cut off before confirming, so the request can't reach the sandbox and the renewal has to
    // stay off there.
    await page.context().setOffline(true)
    await press(page, english['common.confirm'])
    await expect(page.getByText(english['ad_product.renewal_offline'])).toBeVisible()
    await picture(page, 'renewal-offline')
    await press(page, english['common.ok'])
    await page.context().setOffline(false)
    // Matching against an array also compares its length, so this proves that there is still just
    // one product.
    expect(listing.products).toMatchObject([{ isAuto: false }])
    await renewal.click()
    await press(page, english['common.confirm'])
    await expect(renewal).toBeChecked()
    expect(listing.products).toMatchObject([{ isAuto: true }])
  })
}

test('the agent sees why a boost was rejected', async ({ open, sandbox }) => {
  const agent = sandbox.world.agentNamed('agent.sg@example.com')
  const own = sandbox.world.listingsOf(agent.id)
  const listing = own.find(({ status, products }) => status === 'ACT' && products.length === 0)!
  const page = await open('singapore')
  await signIn(page, 'agent.sg')
  const card = await openCard(page, listing)
  await card.getByTestId('test-listing-card-ad-product-boost-v2').click()
  // Once the button is enabled, the page has accepted the old credits. Emptying them earlier could
  // stop the agent from pressing it, and the refusal would never come.
  await expect(page.getByTestId('test-ad-product-book')).toBeEnabled()
  // The credits were spent on something else meanwhile.
  agent.credits.adCredit = 0
  await page.getByTestId('test-ad-product-book').click()
  await expect(page.getByTestId('alert-dialog')).toContainText(english['ad_product.repost_error_no_credits'])
  await picture(page, 'refused')
})

/*
 * Books products for listings and checks that the page, the agent's credits and the listing in the
 * sandbox agree afterwards. The tests start from an active listing without products, so whatever
 * it holds later was booked by the test. They cover a double press, running out of credits, a
 * booking from the performance tab and a lost connection. The last test only follows the account's
 * way to the pack of credits and back, without buying anything.
 */
import type { Page } from '@playwright/test'
import { expect, kelvaroMarkets, openAccount, signIn, test } from '../fixtures'
import { english } from '../texts'
import { openCard } from './cards'

const picture = (page: Page, name: string) => page.screenshot({ path: `test-results/screens/product-${name}.png` })
const dialog = (page: Page) => page.getByTestId('alert-dialog')
/**
 * The name must match exactly, so that a button whose longer text contains the same words isn't
 * pressed instead.
 */
const press = (page: Page, text: string) => dialog(page).getByRole('button', { name: text, exact: true }).click()

for (const [market, ending, texts] of kelvaroMarkets) {
  test(`in ${market} a boost is paid once and renewed, and can be stopped without credits`, async ({
    open,
    sandbox
  }) => {
    const agent = sandbox.world.agentNamed(`agent.${ending}@example.com`)
    const own = sandbox.world.listingsOf(agent.id)
    const listing = own.find(({ status, products }) => status === 'ACT' && products.length === 0)!
    // The credits are copied as a number now, because the agent object itself changes when the
    // boost is paid.
    const before = agent.credits.adCredit
    const page = await open(market)
    await signIn(page, `agent.${ending}`, texts)
    const card = await openCard(page, listing, texts)
    await card.getByTestId('test-listing-card-ad-product-boost-v2').click()

    const renewal = page.getByTestId('test-ad-product-auto-renewal')
    const book = page.getByTestId('test-ad-product-book')
    await renewal.click()
    await expect(renewal).toBeChecked()
    await picture(page, `${market}-boost`)
    // The agent presses twice, and goes back at once.
    sandbox.faults.plan({ path: '/ads-products/api/v1/listing/product/activate', kind: 'slow:600', times: 1 })
    // The slowed activation is still pending during the second press and the step back. The
    // confirmation must appear all the same, and the booking must not be made twice.
    await book.dblclick()
    await page.goBack()
    await expect(page.getByText(texts['ad_product.confirmed_auto'])).toBeVisible()
    expect(listing.products).toMatchObject([{ code: 'boost-v2', isAuto: true }])
    // A second payment would show here: at a price of 10, credits of 100 must fall to 90, not 80.
    const paid = before - agent.credits.adCredit
    expect(paid).toBe(listing.products[0]!.credits)
    await picture(page, `${market}-booked`)

    // The credits are emptied in the world itself. Stopping the renewal must still work, while
    // turning it on again at the end must be refused for want of credits.
    agent.credits.adCredit = 0
    await page.goBack()
    await expect(card.getByTestId('test-listing-card-ad-product-boost-v2')).toContainText(texts['ad_product.active'])
    await card.getByTestId('test-listing-card-ad-product-boost-v2').click()
    await renewal.click()
    await picture(page, `${market}-stop`)
    await press(page, texts['common.yes.cancel.it'])
    await expect(renewal).not.toBeChecked()
    expect(listing.products).toMatchObject([{ isAuto: false }])
    await renewal.click()
    await expect(page.getByTestId('test-global-snackbar')).toContainText(texts['ad_product_.get.unavailable.credit'])
  })
}

test('the performance tab of a card suggests what helps, and Back leads to the card again', async ({
  open,
  sandbox
}) => {
  const agent = sandbox.world.agentNamed('agent.sg@example.com')
  // The feature is switched off before the page opens, so the app never starts with it on for this
  // agent.
  sandbox.switchFeature('agent.sg@example.com', 'performanceListingInsights', false)
  const own = sandbox.world.listingsOf(agent.id)
  const listing = own.find(({ status, products }) => status === 'ACT' && products.length === 0)!
  listing.qualityScore = 90
  const page = await open('singapore')
  await signIn(page, 'agent.sg')
  const card = await openCard(page, listing)
  await card.getByTestId('test-listing-card-tab-Performance').click()
  const suggestion = card.getByTestId('test-listing-card-suggestion-cta')
  await suggestion.scrollIntoViewIfNeeded()
  await picture(page, 'suggestion')
  await suggestion.click()
  await page.getByTestId('test-ad-product-book').click()
  await expect(page.getByText(english['ad_product.confirmed_once'])).toBeVisible()
  // The confirmation doesn't tell where a booking came from, so the recorded request is searched
  // for the origin that stands for the performance tab.
  const booking = sandbox.requests.find(({ path }) => path.endsWith('/listing/product/activate'))
  expect(booking?.body).toMatchObject({ origin: 'listing-management-performance-mobile-web-single' })
  await page.goBack()
  // Going back must lead to the card with its suggestion gone, now that the product has been
  // booked.
  await expect(suggestion).toBeHidden()
})

test('nothing can be booked offline, and the same button works once online', async ({ open, sandbox }) => {
  const agent = sandbox.world.agentNamed('agent.sg@example.com')
  const own = sandbox.world.listingsOf(agent.id)
  const listing = own.find(({ status, products }) => status === 'ACT' && products.length === 0)!
  const page = await open('singapore')
  await signIn(page, 'agent.sg')
  const card = await openCard(page, listing)
  const tile = card.getByTestId('test-listing-card-ad-product-zephra')
  await tile.click()
  const book = page.getByTestId('test-ad-product-book')
  // The button must be ready before the connection is cut, because nothing it still waits for
  // could be loaded afterwards.
  await expect(book).toBeEnabled()
  await page.context().setOffline(true)
  await book.click()
  await press(page, english['common.confirm'])
  await expect(page.getByText(english['payment.offline'])).toBeVisible()
  // The world's listing shows that the attempt booked nothing, which the message in the page
  // couldn't prove.
  expect(listing.products).toEqual([])
  await page.context().setOffline(false)
  // Presses in quick succession count as one.
  await expect(async () => {
    // A press that comes too soon after the last one is ignored, so pressing is repeated until the
    // dialog opens. The short limit lets a round without a dialog end quickly and the next one
    // begin.
    await book.click()
    await expect(dialog(page)).toBeVisible({ timeout: 500 })
  }).toPass()
  await press(page, english['common.confirm'])
  await expect(page.getByText(english['ad_product.confirmed_once'])).toBeVisible()
  // The message about the first attempt has gone, although it would normally stay longer.
  expect(await page.getByText(english['payment.offline']).isVisible()).toBe(false)
  // Exactly one product proves that the offline attempt wasn't sent later in addition to the
  // second one.
  expect(listing.products).toHaveLength(1)
})

test('the account leads to the pack of credits, which a browser shows but does not sell', async ({ open }) => {
  const page = await open('singapore')
  await signIn(page, 'agent.sg')
  await openAccount(page)
  await page.getByTestId('test-more-buy-ad-credits').click()
  await expect(page.getByTestId('test-ad-credit-checkout')).toContainText('S$ 106.82')
  await expect(page.getByTestId('test-ad-credit-phone-only')).toBeVisible()
  await picture(page, 'credits')
  // External links open in a new tab.
  const beside = page.context().waitForEvent('page')
  // The wait for the new tab is already running when the link is pressed, so the tab can't be
  // missed. It is closed again, and the app's own page goes on from where it was.
  await page.getByText(english['purchase-limit-contact']).click()
  await (await beside).close()
  await page.goBack()
  await expect(page.getByTestId('test-more-buy-ad-credits')).toBeVisible()
})

/*
 * Tests the active listings on an agent's profile: a small map and a row of cards, and a large map
 * with pins, listing cards and a district filter. Zooming the large map must leave the profile as
 * it was, while a chosen district changes the cards and counts there too. Other tests cover late
 * answers, failed loading, thousands of listings and scrolling by touch. Both maps use the same
 * test ids for pins, so pins are looked up through largeMap or smallMap.
 */
import { en } from '@feature/agents/texts/en'
import type { Page } from '@playwright/test'
import { groupOfDistrict } from '@sandbox/profiles/catalogue'
import { expect, kelvaroMarkets, signIn, test, trackRequests } from '../fixtures'

/**
 * Matches the requests for the section's listings, both to make them fail and to notice new ones.
 */
const listingRequests = /agent-profile\/active-listing/

async function openProfile(page: Page) {
  await page.getByTestId('test-dashboard-avatar').click()
  await page.getByTestId('test-account-edit-profile').click()
  // Scrolling there also waits until the section exists.
  await page.getByTestId('active-listings-details').scrollIntoViewIfNeeded()
}

const largeMap = (page: Page) => page.getByTestId('active-listings-map')
const smallMap = (page: Page) => page.getByTestId('active-listings-details').getByRole('region')

/** Zooms in until a listing has its own pin, and presses it. */
async function pressListing(page: Page) {
  const listing = largeMap(page).getByTestId('map-pin-listing')
  const group = largeMap(page).getByTestId('map-pin-group')
  // Counting doesn't wait, so the map must first show a pin of either kind.
  await expect(listing.or(group).first()).toBeVisible()
  // Each press on a group zooms in, and the pause gives the map time to split it into new pins.
  // After 14 steps the loop gives up, and the click below fails if there's still no single
  // listing.
  for (let steps = 0; (await listing.count()) === 0 && steps < 14; steps += 1) {
    await group.first().click()
    await page.waitForTimeout(600)
  }
  await listing.first().click()
}

for (const [market, country, texts] of kelvaroMarkets) {
  test(`an agent in ${market} finds a listing on the map and opens its page`, async ({ open, context, sandbox }) => {
    const { world } = sandbox
    // Listings in the same building would always share a pin.
    for (const [index, listing] of world.listingsOf(world.agentNamed(`agent.${country}@example.com`).id).entries()) {
      // Moves each listing a little further north, about 330 metres per step: the first stays
      // where it is, the fifth moves by 0.012 degrees. This has to happen before the page loads
      // them.
      listing.latitude += index * 0.003
    }
    const page = await open(market)
    const picture = (name: string) => page.screenshot({ path: `test-results/screens/map-${market}-${name}.png` })
    await signIn(page, `agent.${country}`, texts)
    await openProfile(page)
    await page.getByTestId('active-listings-expand').scrollIntoViewIfNeeded()
    await expect(
      smallMap(page)
        .getByTestId(/map-pin/)
        .first()
    ).toBeVisible()
    await picture('section')
    await page.getByTestId('active-listings-expand').click()
    await pressListing(page)
    const card = page.getByTestId('map-listing-card')
    const title = await card.getByTestId('listing-title').innerText()
    await picture('card')
    // The listing opens in a new tab. Waiting and clicking start together, so the tab can't open
    // unnoticed.
    const [listingPage] = await Promise.all([context.waitForEvent('page'), card.click()])
    await listingPage.waitForLoadState()
    const address = listingPage.url()
    // The last part of the address is the listing's id. An unknown id gives undefined, which fails
    // the comparison of titles.
    const shown = world.listings.get(address.split('/').at(-1)!)
    expect(shown?.title.en).toBe(title)
    expect((await sandbox.fetch(new Request(address))).status).toBe(200)
  })
}

test('a district can be found from anywhere, and a closed card stays closed', async ({ open, context, sandbox }) => {
  const { world } = sandbox
  const own = world.listingsOf(world.agentNamed('agent.sg@example.com').id)
  const page = await open('singapore')
  await signIn(page, 'agent.sg')
  await openProfile(page)
  const sale = page.getByTestId('active-listings-details').getByTestId('listing-type-sale')
  // The tab's text is kept for comparison: it must be the same after zooming and different after a
  // district is chosen.
  const all = await sale.innerText()
  const pins = smallMap(page).getByTestId(/map-pin/)
  await expect(pins.first()).toBeVisible()
  // Counted after the first pin is visible, because count doesn't wait.
  const pinCount = await pins.count()

  await page.getByTestId('active-listings-expand').click()
  await pressListing(page)
  await page.getByTestId('map-listing-close').click()
  await expect(page.getByTestId('map-listing-card')).toHaveCount(0)
  for (let steps = 0; steps < 4; steps += 1) {
    await page.getByTestId('map-zoom-in').click()
    await page.waitForTimeout(400)
  }
  await page.getByTestId('map-minimize').click()
  // The small map still shows the whole market.
  await expect(pins).toHaveCount(pinCount)
  await expect(sale).toHaveText(all)

  // The response arrives after the map was closed.
  let release = () => {}
  const released = new Promise<void>(resolve => {
    release = resolve
  })
  // Holds the details of the pressed listing until the map has been closed.
  await context.route(/bff\/listings\//, async route => {
    await released
    await route.fallback()
  })
  // Set up before the pin is pressed, so that the held request is included.
  const waitForResponses = trackRequests(page, /bff\/listings\//)
  await page.getByTestId('active-listings-expand').click()
  await pressListing(page)
  await page.getByTestId('map-back').click()
  release()
  await page.getByTestId('active-listings-expand').click()
  // Without this wait the check below could pass simply because the late answer hadn't arrived
  // yet.
  await waitForResponses()
  await expect(page.getByTestId('map-listing-card')).toHaveCount(0)

  // Zoomed in, the map may no longer show the wanted district, so the filter has to lead there by
  // itself.
  for (let steps = 0; steps < 4; steps += 1) await page.getByTestId('map-zoom-in').click()
  // Starts from one of the agent's own active listings for sale, so the chosen district is sure to
  // contain something.
  const listing = own.find(({ status, type }) => status === 'ACT' && type === 'SALE')!
  const code = groupOfDistrict(world.placeOfLevel(listing.placeId, 'district')!.id)!
  await largeMap(page).getByTestId('region-filter').click()
  await page.getByTestId(`region-${code}`).click()
  await expect(
    largeMap(page)
      .getByTestId(/map-pin/)
      .first()
  ).toBeVisible()
  await page.screenshot({ path: 'test-results/screens/map-district.png' })
  await page.getByTestId('map-back').click()
  await expect(sale).not.toHaveText(all)
  await expect(pins.first()).toBeVisible()
  // The filter stays in force after the large map is closed, so the cards now include the listing
  // it was derived from.
  await expect(page.getByTestId('listing-card-list').last()).toContainText(listing.title.en)
})

test('listings that fail to load aren’t called missing, and appear after a retry', async ({ open, context }) => {
  const page = await open('singapore')
  await signIn(page, 'agent.sg')
  await context.route(listingRequests, route => route.abort('connectionfailed'))
  await openProfile(page)
  const section = page.getByTestId('active-listings-details')
  // The retry button shows that the failure has arrived. Checked any earlier, the two missing
  // texts below would prove nothing.
  await page.getByTestId('map-pins-retry').scrollIntoViewIfNeeded()
  await expect(section).not.toContainText('(0)')
  await expect(section).not.toContainText(en.no_listings)
  await page.screenshot({ path: 'test-results/screens/map-failure.png' })
  await context.unroute(listingRequests)
  await section.getByRole('button', { name: 'Retry' }).click()
  await expect(section.getByTestId('listing-title').first()).toBeVisible()
  await expect(section.getByTestId('map-pin-listing').first()).toBeVisible()
  await section.getByRole('tab', { name: en.commercial }).click()
  await expect(section.getByTestId('listing-type-rent')).toBeEnabled()
  await page.screenshot({ path: 'test-results/screens/map-commercial.png' })
})

test('only the visible cards of thousands of listings are rendered', async ({ open, sandbox }) => {
  sandbox.world.agentNamed('thousands.sg@example.com').package.code = 'PREMIUM'
  const page = await open('singapore')
  await page.setViewportSize({ width: 320, height: 640 })
  await signIn(page, 'thousands.sg')
  await openProfile(page)
  const cards = page.getByTestId('listing-card-list').last().getByTestId('listing-title')
  await cards.first().scrollIntoViewIfNeeded()
  await expect(cards.first()).toBeVisible()
  await page.screenshot({ path: 'test-results/screens/map-thousands.png' })
  // The row keeps fewer than 12 cards in the document, however many listings there are.
  expect(await cards.count()).toBeLessThan(12)
  const first = await cards.first().innerText()
  await page
    .getByTestId('listing-card-list')
    .last()
    .evaluate(list => list.scrollBy({ left: 20_000 }))
  // After the jump, the first rendered card is a different one: cards that were scrolled away are
  // replaced, not kept.
  await expect(cards.first()).not.toHaveText(first)
  expect(await cards.count()).toBeLessThan(12)
  await page.getByTestId('active-listings-expand').click()
  await expect(largeMap(page).getByTestId('map-pin-group').first()).toBeVisible()
  await page.screenshot({ path: 'test-results/screens/map-thousands-large.png' })
})

test.describe('on a touch screen', () => {
  test.use({ hasTouch: true, isMobile: true })

  test('the page scrolls past the small map, which doesn’t move', async ({ open, context }) => {
    const page = await open('singapore')
    await signIn(page, 'agent.sg')
    await openProfile(page)
    await page.getByTestId('active-listings-expand').scrollIntoViewIfNeeded()
    await expect(
      smallMap(page)
        .getByTestId(/map-pin/)
        .first()
    ).toBeVisible()
    // The position is relative to the visible part of the page, so it changes when the page
    // scrolls.
    const place = async () => (await smallMap(page).boundingBox())!
    const before = await place()
    const requestedUrls: string[] = []
    page.on('request', request => listingRequests.test(request.url()) && requestedUrls.push(request.url()))
    // Playwright's touchscreen can tap but not drag, so the touches are sent through Chromium's
    // own protocol.
    const finger = await context.newCDPSession(page)
    const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...touchPoints: { x: number; y: number }[]) =>
      finger.send('Input.dispatchTouchEvent', { type, touchPoints })
    const [x, y] = [before.x + 60, before.y + 40]
    await touch('touchStart', { x, y })
    // Twelve moves of 10 pixels: the finger starts inside the map and goes down by 120 in all.
    for (let way = 10; way <= 120; way += 10) await touch('touchMove', { x, y: y + way })
    await touch('touchEnd')
    // The page follows the finger, so the map ends up lower on the screen. Asking for 80 of the
    // 120 pixels leaves room for what the browser uses up before it starts scrolling.
    await expect.poll(async () => (await place()).y).toBeGreaterThan(before.y + 80)
    // No listings were requested during the drag, which is how the test tells that the map's own
    // view stayed put.
    expect(requestedUrls).toEqual([])
  })
})

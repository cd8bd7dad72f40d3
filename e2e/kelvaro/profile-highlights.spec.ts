/*
 * Chooses the review and the listings that an agent puts forward on the profile. The first test
 * goes through both pickers in the markets where it runs, with a search that finds nothing and a
 * save that fails once. The second uses an agent with thousands of entries, where reviews load in
 * portions and the search has to keep up with typing. Expected listings come from the sandbox's
 * world, so the tests don't depend on fixed titles.
 */
import type { Page } from '@playwright/test'
import { expect, kelvaroMarkets, signIn, test } from '../fixtures'

async function openProfile(page: Page) {
  await page.getByTestId('test-dashboard-avatar').click()
  await page.getByTestId('test-account-edit-profile').click()
  await expect(page.getByTestId('about-attributes')).toBeVisible()
}

for (const [market, country, texts] of kelvaroMarkets.filter(([name]) => name !== 'malaysia')) {
  test(`an agent in ${market} chooses the review and the listings that buyers see first`, async ({
    open,
    context,
    sandbox: { world }
  }) => {
    const page = await open(market)
    const picture = (name: string) => page.screenshot({ path: `test-results/screens/highlights-${market}-${name}.png` })
    if (market === 'thailand') await page.setViewportSize({ width: 320, height: 640 })
    await signIn(page, `agent.${country}`, texts)
    await openProfile(page)

    const review = page.getByTestId('featured-review-section')
    await review.getByTestId('edit-button').click()
    const reviews = page.getByTestId('reviews-to-choose').getByRole('radio')
    await expect(reviews.and(page.getByRole('radio', { checked: true }))).toHaveCount(1)
    await picture('reviews')
    const other = reviews.and(page.getByRole('radio', { checked: false })).first()
    // The text is read before the click: the locator means the first unticked review, so
    // afterwards it would point to another card.
    const cardText = await other.innerText()
    await other.click()
    await page.getByTestId('save-featured-review-button').click()
    // Waits until the picker has closed, because the section's text is then read once, without
    // retrying.
    await expect(page.getByTestId('reviews-to-choose')).toHaveCount(0)
    // The first twelve characters after the opening quotation mark are enough to recognise the
    // review. Without a quotation there is no match, and the check below fails.
    const shown = (await review.innerText()).match(/“(.{12})/)?.[1]
    expect(cardText).toContain(shown)
    await picture('review')

    const highlighted = page.getByTestId('highlighted-listings-details')
    await highlighted.getByTestId('highlighted-listings-edit-button').click()
    const listings = page.getByTestId('listings-to-choose').getByRole('checkbox')
    await expect(listings.first()).toBeVisible()
    await picture('listings')
    const active = world
      .listingsOf(world.agentNamed(`agent.${country}@example.com`).id)
      .filter(({ status }) => status === 'ACT')
    const wanted = active.at(-1)!
    // Buyers in Thailand see the Thai title if there is one, and the English title otherwise.
    const name = (market === 'thailand' && wanted.title.th) || wanted.title.en
    const search = page.getByTestId('listing-search-input')
    await search.fill('zzz')
    await expect(page.getByTestId('listings-to-choose')).toContainText('“zzz”')
    await picture('no-listing')
    await search.fill(name.toUpperCase())
    const box = page.getByTestId(`checkbox-${wanted.id}`)
    await box.setChecked(true)
    // Clearing the search brings the other rows back. The tick set under the filter must survive
    // this, as the save relies on it.
    await search.fill('')
    await context.route(/highlighted-listings\/update/, route => route.abort('connectionfailed'), { times: 1 })
    const save = page.getByTestId('save-highlighted-listings-button')
    await save.click()
    await expect(page.getByTestId('toast')).toBeVisible()
    await save.click()
    await expect(page.getByTestId('listings-to-choose')).toHaveCount(0)
    await expect(highlighted).toContainText(name)
    await picture('highlighted')
  })
}

test('among thousands the agent finds a listing while typing, and reviews stay when the next ones fail', async ({
  open,
  context,
  sandbox: { world }
}) => {
  const agent = world.agentNamed('thousands.sg@example.com')
  // Has to happen before the page opens, so the app loads the agent with this package.
  agent.package = { ...agent.package, code: 'PREMIUM' }
  const page = await open('singapore')
  const picture = (name: string) => page.screenshot({ path: `test-results/screens/highlights-many-${name}.png` })
  await signIn(page, 'thousands.sg')
  await openProfile(page)

  await page.getByTestId('featured-review-section').getByTestId('edit-button').click()
  const list = page.getByTestId('reviews-to-choose')
  const reviews = list.getByRole('radio')
  await expect(reviews.first()).toBeVisible()
  // The first reviews load normally. Those from offset 20 on are made to fail.
  const next = /agent-feedback\/reviews\?.*offset=20/
  await context.route(next, route => route.abort('connectionfailed'))
  // The wheel scrolls whatever is under the mouse, so the mouse has to be over the list.
  await reviews.first().hover()
  const retry = list.getByRole('button', { name: 'Retry' })
  // One turn of the wheel may not reach the end of the list, so it's repeated. The short timeout
  // keeps each attempt from waiting too long before scrolling on.
  await expect(async () => {
    await page.mouse.wheel(0, 3000)
    await expect(retry).toBeInViewport({ timeout: 500 })
  }).toPass()
  await expect(reviews.last()).toBeVisible()
  await picture('next-reviews-failed')
  await context.unroute(next)
  await retry.click()
  await expect(retry).toHaveCount(0)
  await page.mouse.wheel(0, 800)
  await reviews.last().click()
  await expect(list.getByRole('radio', { checked: true })).toHaveCount(1)
  await picture('more-reviews')
  await page.getByTestId('save-featured-review-button').click()
  await expect(list).toHaveCount(0)

  await page.getByTestId('highlighted-listings-edit-button').click()
  const rows = page.getByTestId('listings-to-choose').getByRole('checkbox')
  await expect(rows.first()).toBeVisible({ timeout: 20_000 })
  // Though there are thousands of listings, few rows may be in the document at once.
  expect(await rows.count()).toBeLessThan(40)
  // The 3001st active listing is far beyond the rows rendered at first, so it has to be found by
  // searching.
  const wanted = world.listingsOf(agent.id).filter(({ status }) => status === 'ACT')[3000]!
  const started = Date.now()
  await page.getByTestId('listing-search-input').pressSequentially(wanted.title.en)
  await expect(rows.first()).toContainText(wanted.title.en)
  // Allows 100 ms for each character and one second on top: a title of 20 characters has 3
  // seconds. Typing key by key makes the list filter along the way.
  expect(Date.now() - started).toBeLessThan(wanted.title.en.length * 100 + 1000)
  await picture('found')
})

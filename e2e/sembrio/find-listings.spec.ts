/*
 * Drives the listings tab in a browser to check searching, filtering, the rendering of long lists
 * and the return to an earlier scroll position. The tests store a session first, then call
 * openListings, which returns once a card shows. Cards are found by their group role, so the same
 * locator serves for counting, reading labels and checking filters.
 */
import { isDeepStrictEqual } from 'node:util'
import type { Page } from '@playwright/test'
import { expect, test } from '../fixtures'
import { storeSession } from './storeSession'

const cards = (page: Page) => page.getByRole('group')

async function openListings(page: Page, open: (market: 'sembrio') => Promise<Page>) {
  await open('sembrio')
  await page.getByRole('tab', { name: 'Listings' }).click()
  await expect(cards(page).first()).toBeVisible()
}

test('an agent finds a listing by its building, and narrows the list', async ({ open, page, sandbox }) => {
  await storeSession(page, sandbox, 'hundreds')
  await openListings(page, open)
  const search = page.getByRole('button', { name: 'Search your listings' })
  await search.click()
  const box = page.getByRole('textbox', { name: 'Search your listings' })
  await expect(box).toBeFocused()
  // The search text comes from the first card, so the test depends on no fixed building. The same
  // label is later expected on the cards found.
  const building = (await cards(page).first().getAttribute('aria-label'))!
  await box.pressSequentially(building)
  await page.getByRole('button', { name: `${building} - ` }).click()
  await expect(page.getByRole('button', { name: `Searched for ${building}` })).toBeVisible()
  await expect(cards(page).first()).toBeVisible()
  // all() doesn't wait: it takes the cards present at that moment. The visible first card and the
  // finished search above have to come before it.
  for (const card of await cards(page).all()) await expect(card).toHaveAttribute('aria-label', building)

  await page.getByRole('button', { name: 'Filters' }).click()
  await page.getByRole('button', { name: 'Sale or rent All' }).click()
  await page.getByRole('radio', { name: 'Rent', exact: true }).click()
  // The second press of the double click must change nothing: exactly one filter is on afterwards.
  await page.getByRole('button', { name: 'Show listings' }).dblclick()
  await expect(page.getByRole('button', { name: 'Filters, 1 on' })).toBeVisible()
  await expect(cards(page).filter({ hasText: 'Sale |' })).toHaveCount(0)
  await page.getByRole('button', { name: 'Filters, 1 on' }).click()
  await page.getByRole('button', { name: 'Sale or rent Rent' }).click()
  await page.getByRole('radio', { name: 'All', exact: true }).click()
  await page.getByRole('button', { name: 'Show listings' }).click()
  await page.getByRole('button', { name: 'Clear the search' }).click()
  await expect(search).toBeVisible()
})

test('only the visible ones of 5,000 listings are rendered', async ({ open, page, sandbox }) => {
  await storeSession(page, sandbox, 'thousands')
  await openListings(page, open)
  await page.mouse.move(200, 500)
  for (let count = 0; count < 8; count++) {
    await page.mouse.wheel(0, 20_000)
    await expect(cards(page).first()).toBeVisible()
    // count() reads once without retrying, so the limit of 24 cards has to hold right after a turn
    // of the wheel.
    expect(await cards(page).count()).toBeLessThan(25)
  }
})

test('the list keeps its position after a listing was opened and closed', async ({ open, page, sandbox }) => {
  await storeSession(page, sandbox, 'hundreds')
  await openListings(page, open)
  // Reads the text and top edge of the card at the point 200, 400, or nothing if no card is there.
  // Rounding keeps fractions of a pixel from making two readings differ.
  const inView = () =>
    page.evaluate(() => {
      const card = document.elementFromPoint(200, 400)?.closest('[role=group]')
      return card && [card.textContent, Math.round(card.getBoundingClientRect().top)]
    })
  await page.mouse.move(200, 500)
  for (let count = 0; count < 8; count++) {
    await page.mouse.wheel(0, 300)
    await page.waitForTimeout(100)
  }
  let before = await inView()
  // Scrolling has ended when two readings in a row are equal. Two empty readings would be equal
  // too, so an empty one is refused. Afterwards `before` holds the resting position that the end
  // of the test compares with.
  await expect
    .poll(async () => {
      const last = before
      before = await inView()
      return Boolean(before) && isDeepStrictEqual(before, last)
    })
    .toBe(true)
  // Press the photo.
  await page.mouse.click(60, Number(before![1]) + 60)
  await page.getByRole('button', { name: 'Back' }).click()
  await expect.poll(inView).toEqual(before)
})

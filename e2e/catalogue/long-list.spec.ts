/*
 * Scrolls through a list of 5,000 rows of which fewer than 40 may exist at a time, and checks that
 * order, focus and selection survive while rows come and go. Row locators by index refer to the
 * rows rendered at that moment, so the same index means another listing after scrolling.
 */
import { expect, test } from './fixtures'

test('a long list renders only visible rows, and the keyboard follows their order', async ({ openPage }) => {
  const page = await openPage('Long list')
  const list = page.getByTestId('listings')
  const rows = list.getByRole('checkbox')
  // Reads the listing numbers in document order. Parsing stops at the first character after the
  // digits.
  const numbers = async () =>
    (await rows.allTextContents()).map(text => Number.parseInt(text.replace('Listing ', ''), 10))
  await expect(rows.first()).toBeVisible()
  expect(await rows.count()).toBeLessThan(40)

  await rows.nth(1).tap()
  const scroll = (top: number) =>
    list.evaluate((element, top) => {
      element.scrollTop = top
    }, top)
  await scroll(30_000)
  await expect.poll(async () => (await numbers()).at(-1)).toBeGreaterThan(400)
  // Tab follows document order, so the numbers have to rise from each row to the next.
  await expect.poll(async () => (await numbers()).every((each, at, all) => at === 0 || all[at - 1]! < each)).toBe(true)
  expect(await rows.count()).toBeLessThan(40)

  // Go further than the rows that are rendered now.
  const start = (await numbers())[10]!
  await rows.nth(10).focus()
  for (let times = 0; times < 25; times += 1) {
    await page.keyboard.press('Tab')
    // Gives the list time to render the rows ahead of the focus.
    await page.waitForTimeout(50)
  }
  const focused = page.locator(':focus')
  // One row for each Tab: from listing 410, 25 presses lead to 435.
  await expect(focused).toContainText(`Listing ${start + 25}`)
  await page.keyboard.press('Space')
  await expect(focused).toBeChecked()
  // There is nothing below the last row.
  await scroll(10_000_000)
  await expect(list.getByText('Listing 5000', { exact: true })).toBeInViewport()
  await scroll(0)
  // The tapped row and the one chosen by Space still count, though they were scrolled out of
  // sight.
  await expect(list).toContainText('2 chosen')
  await expect(rows.nth(1)).toBeChecked()
  await expect(rows.nth(2)).not.toBeChecked()

  // Hidden screens have no size.
  const frame = page.getByTestId('examples')
  for (const display of ['none', 'flex']) {
    await frame.evaluate((element, display) => {
      element.style.display = display
    }, display)
    // Lets the list react to each change of size before the next.
    await page.waitForTimeout(300)
  }
  await expect(rows.first()).toBeVisible()
  expect(await rows.count()).toBeLessThan(40)
})

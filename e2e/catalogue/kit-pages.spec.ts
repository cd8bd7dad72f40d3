/*
 * Checks tab strips with their swipeable pages, and the highlighting in place suggestions. The
 * example page holds several strips, so most locators take the first match. A page counts as open
 * when its text is entirely in the window.
 */
import { expect, test } from './fixtures'

test('arrows and keys reach tabs that are out of sight, but only the open page', async ({ openPage }) => {
  const page = await openPage('Kit: pages')
  const tab = (name: string) => page.getByRole('tab', { name, exact: true })
  const content = (name: string) => page.getByText(`Page: ${name}`)

  const next = page.getByTestId('test-scrollable-tabs-next').first()
  await expect(page.getByTestId('test-scrollable-tabs-previous')).toHaveCount(0)
  await next.tap()
  await expect(page.getByTestId('test-scrollable-tabs-previous')).toHaveCount(1)

  await tab('All').first().focus()
  // The arrow only moves the focus. Space then opens the focused tab.
  await page.keyboard.press('ArrowRight')
  await page.keyboard.press('Space')
  await expect(content('Active listings').first()).toBeInViewport({ ratio: 1 })
  await expect(tab('Active listings').first()).toHaveAttribute('aria-selected', 'true')
  // Pages beside the open one can't be reached.
  await expect(page.locator('[inert]').filter({ hasText: 'Page: All' })).not.toHaveCount(0)

  await tab('Suspended').click()
  await expect(content('Suspended')).toBeInViewport({ ratio: 1 })
  await expect(next).toHaveCount(1)
})

test('a page follows the finger to the next one', async ({ openPage }) => {
  const page = await openPage('Kit: pages')
  const box = (await page.getByText('Page: All').first().boundingBox())!
  // Starts 20 px below the text, on the page's empty part.
  const y = box.y + box.height + 20
  await page.mouse.move(330, y)
  await page.mouse.down()
  // Moves 270 px to the left in eight events, so the page can follow the drag before the release.
  await page.mouse.move(60, y, { steps: 8 })
  await page.mouse.up()
  await expect(page.getByText('Page: Active listings').first()).toBeInViewport({ ratio: 1 })
})

test('suggestions highlight the typed text, whatever it contains', async ({ openPage }) => {
  const page = await openPage('Kit: pages')
  const place = page.getByRole('button', { name: /Marina One/ })
  const field = page.getByLabel('Place')
  // The first text has characters with a meaning in regular expressions, and an unescaped "("
  // would make one invalid. The second differs from the name in case.
  for (const typed of ['(+65', 'MARINA']) {
    await field.fill(typed)
    const passage = place.getByText(typed, { exact: false }).last()
    // Compares the colour of the matched text with that of another text in the same suggestion, so
    // no particular colour is required.
    const [own, around] = await Promise.all(
      [passage, place.getByText('Condominium')].map(text => text.evaluate(node => getComputedStyle(node).color))
    )
    expect(own).not.toBe(around)
  }
})

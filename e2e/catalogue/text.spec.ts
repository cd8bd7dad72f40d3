/*
 * Checks how the catalogue lays out single-line text, once by comparing screenshots and once by
 * measuring a width.
 */
import { expect, test } from './fixtures'

test('a single-line text doesn’t clip the marks above Thai letters', async ({ openPage }) => {
  const page = await openPage('Text')
  const picture = () => page.getByTestId('example-Type styles').screenshot()

  const shown = await picture()
  await page.getByText('title/s 2 ห้องน้ำ').evaluate(line => {
    line.style.overflow = 'visible'
  })
  // The two pictures are compared byte for byte, so even one pixel that the clipping had hidden
  // makes them differ.
  expect(shown.equals(await picture())).toBe(true)
})

test('a single-line text makes room for its neighbours in a row', async ({ openPage }) => {
  const page = await openPage('Text')
  const width = await page.getByText('title/s 2 ห้องน้ำ').evaluate(line => {
    // A line that refuses to shrink below its content would measure more than the 60 pixels of its
    // row.
    line.parentElement!.style.cssText = 'display: flex; flex-direction: row; width: 60px'
    line.style.cssText = 'flex-shrink: 1; max-width: none'
    return line.getBoundingClientRect().width
  })
  expect(width).toBeLessThanOrEqual(60)
})

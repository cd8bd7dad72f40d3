/*
 * Tests a carousel that plays by itself, one with buttons and one with dots. The touch test first
 * waits for the page to change without help, and then swipes back beyond the first page. The
 * keyboard test checks that the chosen page stays in view when the window gets wider, and that a
 * pressed dot keeps the focus.
 */
import type { Page } from '@playwright/test'
import { expect, test } from './fixtures'

/** Swipes with a finger. */
async function swipe(page: Page, y: number, from: number, to: number) {
  const touch = await page.context().newCDPSession(page)
  const at = (x: number) => [{ x, y }]
  await touch.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: at(from) })
  // Six equal moves, which for a swipe from 120 to 300 are 30 points each.
  for (let part = 1; part <= 6; part += 1) {
    await touch.send('Input.dispatchTouchEvent', {
      type: 'touchMove',
      touchPoints: at(from + ((to - from) * part) / 6)
    })
  }
  await touch.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] })
}

test('a carousel by itself and by touch', async ({ openPage }) => {
  const page = await openPage('Carousel')
  const example = page.getByTestId('example-Plays by itself')
  // The whole page has to be in view, so one that is still sliding in doesn't count yet.
  const shown = (name: string) =>
    expect(example.getByRole('button', { name, exact: true })).toBeInViewport({ ratio: 1 })

  await shown('Page 1')
  await shown('Page 2')
  const { y } = (await example.boundingBox())!
  await swipe(page, y + 60, 120, 300)
  await shown('Page 1')
  // A swipe to the right goes back one page, and from page 1 it wraps round to page 4.
  await swipe(page, y + 60, 120, 300)
  await shown('Page 4')
  await page.touchscreen.tap(200, y + 60)
  await expect(example).toContainText('Opened Page 4')
  // No swipe follows the tap, so the carousel itself has to go on from page 4 to page 1.
  await shown('Page 1')
})

test('a carousel by keyboard, in a window that changes', async ({ openPage }) => {
  const page = await openPage('Carousel')
  const example = page.getByTestId('example-With buttons')
  const third = example.getByText('Page 3')

  const next = example.getByRole('button', { name: 'Next' }).last()
  // Enter and Space move on by one page each, so the two presses end on page 3.
  await next.press('Enter')
  await next.press('Space')
  await expect(example).toContainText('3 of 4')
  await expect(third).toBeInViewport({ ratio: 1 })
  await page.setViewportSize({ width: 700, height: 844 })
  await expect(third).toBeInViewport({ ratio: 1 })

  const dots = page.getByTestId('example-Many pages, from the fifth')
  await dots.getByRole('button', { name: '7 / 10' }).press('Enter')
  await expect(dots.getByText('Page 7')).toBeInViewport({ ratio: 1 })
  await expect(dots.getByRole('button', { name: '7 / 10' })).toBeFocused()
})

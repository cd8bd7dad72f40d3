/*
 * Opens bottom sheets and closes them by dragging, by tapping above them, by choosing an option
 * and with Escape. The touch test reads the example's running count of dismissals, so its steps
 * depend on their order. The keyboard test follows the focus, and the sheet's position while the
 * window turns.
 */
import type { Page } from '@playwright/test'
import { expect, test } from './fixtures'

/** Drags with a finger. */
async function drag(page: Page, from: { x: number; y: number }, distance: number) {
  // Playwright's touchscreen can only tap, so the drag goes through the DevTools protocol, which
  // needs Chromium.
  const touch = await page.context().newCDPSession(page)
  const at = (y: number) => [{ x: from.x, y }]
  await touch.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: at(from.y) })
  // Four equal moves: a drag of 20 from 440 passes 445, 450 and 455 before it reaches 460.
  for (let part = 1; part <= 4; part += 1) {
    await touch.send('Input.dispatchTouchEvent', { type: 'touchMove', touchPoints: at(from.y + (distance * part) / 4) })
  }
  // The protocol wants no touch points in a touchEnd.
  await touch.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] })
}

test('a bottom sheet by touch', async ({ openPage }) => {
  const page = await openPage('Bottom sheet', { package: 'listingCreation' })
  const example = page.getByTestId('example-With a footer, half of the window')
  const sheet = page.getByRole('dialog', { name: 'State' })
  const title = page.getByTestId('header-title-id')
  const open = async () => {
    await example.getByRole('button').tap()
    // Waits until the title rests at 438, because the drags start at fixed points and would miss a
    // sheet that is still moving.
    await expect.poll(async () => Math.round((await title.boundingBox())!.y)).toBe(438)
  }

  await open()
  // A drag of 20 by the title is too short to dismiss the sheet, and one of 100 that starts lower
  // down, at 600, doesn't dismiss it either. A drag of 40 by the title does.
  await drag(page, { x: 200, y: 440 }, 20)
  await drag(page, { x: 200, y: 600 }, 100)
  await expect(example).toContainText('Dismissed 0 times')
  await drag(page, { x: 200, y: 440 }, 40)
  await expect(sheet).toHaveCount(0)
  await expect(example).toContainText('Dismissed 1 times')

  await open()
  await page.touchscreen.tap(200, 100)
  await expect(sheet).toHaveCount(0)
  await expect(example).toContainText('Dismissed 2 times')

  // A list longer than the bottom sheet scrolls, while the footer stays visible.
  await open()
  await expect(page.getByText('The foot of the sheet')).toBeInViewport({ ratio: 1 })
  await page.getByRole('button', { name: 'Selangor' }).tap()
  await expect(sheet).toHaveCount(0)
  await expect(example).toContainText('Selangor')
  // Choosing an option closes the sheet without counting as a dismissal, so the count stays at 2.
  await expect(example).toContainText('Dismissed 2 times')
})

test('a bottom sheet by keyboard, in a window that changes', async ({ openPage }) => {
  const page = await openPage('Bottom sheet', { package: 'listingCreation' })
  const button = page.getByTestId('example-A choice').getByRole('button')
  const sheet = page.getByRole('dialog', { name: 'State' })

  await button.press('Enter')
  const close = page.getByRole('button', { name: 'Close' })
  await page.keyboard.press('Tab')
  await expect(close).toBeFocused()

  await page.setViewportSize({ width: 844, height: 390 })
  // The open sheet follows the window: its close button is at 64 when the window is 390 high, and
  // at 460 when it is 844 high.
  await expect.poll(async () => Math.round((await close.boundingBox())!.y)).toBe(64)
  await page.setViewportSize({ width: 390, height: 844 })
  await expect.poll(async () => Math.round((await close.boundingBox())!.y)).toBe(460)

  await page.keyboard.press('Escape')
  await expect(sheet).toHaveCount(0)
  await expect(button).toBeFocused()
})

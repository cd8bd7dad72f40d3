/*
 * Opens popovers from their anchor buttons and checks closing, focus and position. The first test
 * runs once for each of two packages. The second changes the window while one popover stays open,
 * and measures it against its anchor.
 */
import { expect, test } from './fixtures'

for (const name of ['listingCreation', 'insights']) {
  test(`a popover by touch and by keyboard: ${name}`, async ({ openPage }) => {
    const page = await openPage('Popover', { package: name })
    const popover = page.getByRole('dialog')
    const anchor = (label: string) => page.getByRole('button', { name: `About ${label}` })

    await anchor('Verified agent').tap()
    await expect(popover).toContainText('We have checked your licence')
    await page.touchscreen.tap(200, 800)
    await expect(popover).toHaveCount(0)

    await anchor('Co-broke').press('Enter')
    await expect(popover).toBeVisible()
    await page.touchscreen.tap(200, 800)
    await page.keyboard.press('Tab')
    await expect(popover.getByRole('button', { name: 'Got it' })).toBeFocused()
    await page.keyboard.press('Escape')
    await expect(popover).toHaveCount(0)
    // After Escape, the focus is back on the anchor, so a keyboard user can go on from there.
    await expect(anchor('Co-broke')).toBeFocused()
  })
}

test('a popover stays beside its anchor when the window changes', async ({ openPage }) => {
  const page = await openPage('Popover')
  const anchor = page.getByRole('button', { name: 'About Reference number' })
  await anchor.tap()
  const text = page.getByRole('dialog').getByText('You share the commission')

  for (const width of [390, 700, 340]) {
    await page.setViewportSize({ width, height: 800 })
    // The position may settle some time after the resize, so all the measurements are repeated
    // together until they agree, for at most three seconds.
    await expect(async () => {
      const icon = (await anchor.boundingBox())!
      const box = (await text.boundingBox())!
      // The anchor stays near the right edge: at a width of 390, it has to start beyond 330.
      expect(icon.x).toBeGreaterThan(width - 60)
      expect(icon.x - box.x).toBeGreaterThan(200)
      // The text therefore starts 200 to 288 px to the left of the anchor, and less than 30 px
      // below it.
      expect(icon.x - box.x).toBeLessThan(288)
      expect(box.y - icon.y - icon.height).toBeLessThan(30)
    }).toPass({ timeout: 3000 })
  }

  // A text longer than the window scrolls.
  await page.setViewportSize({ width: 568, height: 160 })
  const action = page.getByRole('button', { name: 'Got it' })
  await action.scrollIntoViewIfNeeded()
  // In a window only 160 px high, the button can be reached only by scrolling.
  await expect(action).toBeInViewport({ ratio: 0.9 })
})

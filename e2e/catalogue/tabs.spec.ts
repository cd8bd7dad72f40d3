/*
 * Checks a strip of tabs that is wider than its space, and scrolls to bring the open tab to the
 * middle.
 */
import { expect, test } from './fixtures'

test('tabs by touch and by keyboard', async ({ openPage }) => {
  const page = await openPage('Tabs')
  const strip = page.getByTestId('example-More than fit')
  const tab = (name: string) => strip.getByRole('tab', { name })
  const middle = async (name: string) => {
    const { x, width } = (await tab(name).boundingBox())!
    return Math.round(x + width / 2)
  }

  // A precision of -1 accepts less than 5 px of difference, so 191 to 199 pass. Polling waits for
  // the scrolling to end.
  await expect.poll(() => middle('Novena')).toBeCloseTo(195, -1)
  await tab('Tampines').tap()
  await expect(tab('Tampines')).toHaveAttribute('aria-selected', 'true')
  await expect(tab('Novena')).toHaveAttribute('aria-selected', 'false')
  await expect.poll(() => middle('Tampines')).toBeCloseTo(195, -1)

  // Tap the button at the end of the strip.
  const { y, height } = (await tab('Tampines').boundingBox())!
  await page.touchscreen.tap(350, y + height / 2)
  await expect(tab('Woodlands')).toBeInViewport({ ratio: 1 })

  await tab('Tampines').focus()
  await page.keyboard.press('ArrowRight')
  await page.keyboard.press('ArrowRight')
  await page.keyboard.press('Enter')
  // Two arrow presses lead from Tampines to Bedok, and Enter opens it.
  await expect(tab('Bedok')).toHaveAttribute('aria-selected', 'true')
  await expect.poll(() => middle('Bedok')).toBeGreaterThan(64)
  await expect(tab('Clementi')).toBeDisabled()
})

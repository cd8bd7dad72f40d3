/*
 * Opens tooltips in a window of 320 by 640, where there is little room beside an anchor, and walks
 * through a tour made of the same tips. A tip is found by its dialog role, so it has to be gone
 * before the next one is opened.
 */
import { expect, test } from './fixtures'

test.use({ viewport: { width: 320, height: 640 } })

test('a tip stays inside the window at each edge, and can be closed in every way', async ({ openPage }) => {
  const page = await openPage('Kit: tooltip')
  const address = page.url()
  const tip = page.getByRole('dialog')
  const dismissals = [
    () => page.goBack(),
    () => page.keyboard.press('Escape'),
    () => page.getByRole('button', { name: 'Close' }).press('Enter')
  ]
  for (const [index, name] of ['Top left', 'Top right', 'Left', 'Right', 'Bottom left', 'Bottom right'].entries()) {
    await page.getByRole('button', { name, exact: true }).tap()
    await expect(tip.getByText(/^See how/)).toBeInViewport({ ratio: 1 })
    await expect(tip.getByRole('button', { name: 'Close' })).toBeInViewport({ ratio: 1 })
    // The three ways take turns: "Top left" (0) goes back, "Top right" (1) uses Escape, "Left" (2)
    // uses the button, and "Right" (3) goes back again.
    await dismissals[index % dismissals.length]?.()
    await expect(tip).toHaveCount(0)
  }
  expect(page.url()).toBe(address)
})

test('a tour goes from one element to the next by keyboard', async ({ openPage }) => {
  const page = await openPage('Kit: tooltip')
  const tip = page.getByRole('dialog')
  await page.getByRole('button', { name: 'Start the tour' }).press('Enter')
  for (const step of ['1 จาก 3', '2 จาก 3', '3 จาก 3']) {
    // Waiting for the step's text makes sure that the key press goes to this step, not to the one
    // before.
    await expect(tip.getByText(step)).toBeInViewport()
    await tip.getByTestId('test-tooltip-action').press('Enter')
  }
  await expect(tip).toHaveCount(0)
})

/*
 * Closes a modal card that is part of the page, then one that opens in a window.
 */
import { expect, test } from './fixtures'

test('a modal card by touch and by keyboard', async ({ openPage }) => {
  const page = await openPage('Modal', { package: 'kelvaro' })
  const card = page.getByTestId('example-In its place')
  const close = card.getByRole('button', { name: 'Close' })

  // A tap beside the small cross hits the button, too.
  const { x, y } = (await close.boundingBox())!
  // The point lies 20 px to the left of the button's own box.
  await page.touchscreen.tap(x - 20, y + 12)
  await expect(card).toContainText('Closed')

  const open = page.getByRole('button', { name: 'Open' })
  await open.press('Enter')
  const inWindow = page.getByRole('dialog').getByRole('button', { name: 'Close' })
  await inWindow.press('Enter')
  await expect(inWindow).toHaveCount(0)
  // Closing gives the focus back to the button that opened the window.
  await expect(open).toBeFocused()
})

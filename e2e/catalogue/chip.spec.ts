/*
 * Selects and clears chips by touch and by keyboard, and reads their state from aria-pressed.
 */
import { expect, test } from './fixtures'

test('a chip by touch and by keyboard', async ({ openPage }) => {
  const page = await openPage('Chip')
  const chip = (name: string) => page.getByTestId('example-One of many').getByRole('button', { name, exact: true })

  await chip('Freehold').tap()
  await expect(chip('Freehold')).toHaveAttribute('aria-pressed', 'true')
  // Tab goes on from the tapped chip to the next one, 99 years. Space selects it, which also
  // clears Freehold, and Enter on the same chip clears it again.
  await page.keyboard.press('Tab')
  await page.keyboard.press('Space')
  await expect(chip('99 years')).toHaveAttribute('aria-pressed', 'true')
  await expect(chip('Freehold')).toHaveAttribute('aria-pressed', 'false')
  await page.keyboard.press('Enter')
  await expect(chip('99 years')).toHaveAttribute('aria-pressed', 'false')

  // Chips that are only labels aren't controls.
  await expect(page.getByTestId('example-Names alone').getByRole('button')).toHaveCount(0)
})

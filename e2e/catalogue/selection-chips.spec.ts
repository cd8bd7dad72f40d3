/*
 * Checks three kinds of chips, told apart by their roles: radios allow one choice, checkboxes are
 * independent, and removable chips are groups with a button of their own. Each test opens the page
 * afresh.
 */
import { expect, test } from './fixtures'

test('single-choice chips by touch and by keyboard', async ({ openPage }) => {
  const page = await openPage('Selection chips')
  const chip = (name: string) => page.getByRole('radio', { name })

  await chip('Newly fitted').tap()
  await expect(chip('Newly fitted')).toBeChecked()
  // Skip the disabled chip.
  await page.keyboard.press('ArrowRight')
  await page.keyboard.press('Space')
  await expect(chip('Needs a complete')).toBeChecked()
  // Choosing one radio chip clears the other.
  await expect(chip('Newly fitted')).not.toBeChecked()

  // A long label fits on the smallest screens.
  await page.setViewportSize({ width: 320, height: 844 })
  await expect(chip('Needs a complete')).toBeInViewport({ ratio: 1 })
})

test('multiple-choice chips by touch and by keyboard', async ({ openPage }) => {
  const page = await openPage('Selection chips')
  const chip = (name: string) => page.getByRole('checkbox', { name })

  await chip('Bomb shelter').tap()
  await expect(chip('Bomb shelter')).toBeChecked()
  await chip('Balcony').press('Space')
  // Balcony is chosen from the start, so Space clears it, and Bomb shelter keeps its state.
  await expect(chip('Balcony')).not.toBeChecked()
  await expect(chip('Bomb shelter')).toBeChecked()
})

test('removable chips by touch and by keyboard', async ({ openPage }) => {
  const page = await openPage('Selection chips')
  const chips = page.getByTestId('example-To remove').getByRole('group')
  const remove = chips.getByRole('button', { name: 'Remove' })

  await remove.nth(1).tap()
  // A list of texts also checks the number of chips and their order.
  await expect(chips).toHaveText(['Bishan', 'Toa Payoh'])
  await remove.first().focus()
  await page.keyboard.press('Tab')
  // The next Remove button is one Tab away, with no other stop between.
  await expect(remove.nth(1)).toBeFocused()
  await page.keyboard.press('Enter')
  await expect(chips).toHaveText(['Bishan'])
})

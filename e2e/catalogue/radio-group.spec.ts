/*
 * Checks that taps select at once, while arrow keys only move the focus until Space or Enter
 * selects.
 */
import { expect, test } from './fixtures'

test('a radio group by touch and by keyboard', async ({ openPage }) => {
  const page = await openPage('Radio group')
  const column = page.getByTestId('example-A column')
  const grid = page.getByTestId('example-Two columns, with long texts')
  const radio = (name: string) => page.getByRole('radio', { name })

  await column.getByText('None').tap()
  await expect(column.getByRole('radio', { name: 'None' })).toBeChecked()
  await expect(column.getByRole('radio', { name: 'Ducted' })).not.toBeChecked()

  // The arrow keys stay in the group, skip disabled options, and don't select anything.
  await radio('Malay').focus()
  await page.keyboard.press('ArrowRight')
  await expect(radio('Indian')).toBeFocused()
  await page.keyboard.press('Space')
  await expect(radio('Indian')).toBeChecked()
  await page.keyboard.press('ArrowDown')
  await page.keyboard.press('ArrowDown')
  // ArrowRight led from Malay to Indian, and two more steps forward lead back to Malay, so the
  // focus wraps at the end.
  await expect(radio('Malay')).toBeFocused()
  // Malay has the focus, but Indian is still the selected one.
  await expect(grid.getByRole('radio', { checked: true })).toHaveText(/Indian/)
  await page.keyboard.press('Enter')
  await expect(radio('Malay')).toBeChecked()
})

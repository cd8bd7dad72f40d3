/*
 * Selects segments by tap and by arrow key, and reads the choice from the example's text.
 */
import { expect, test } from './fixtures'

test('a segment control by touch and by keyboard', async ({ openPage }) => {
  const page = await openPage('Segment')
  const example = page.getByTestId('example-With a label')
  const option = (name: string) => example.getByRole('radio', { name })

  await option('Desktop').tap()
  await expect(option('Desktop')).toBeChecked()
  await expect(option('Phone')).not.toBeChecked()
  await expect(example).toContainText('Chosen: desktop')
  // The tap left the focus on Desktop, so the arrow moves to Phone, which Space then selects.
  await page.keyboard.press('ArrowLeft')
  await page.keyboard.press('Space')
  await expect(example).toContainText('Chosen: phone')
  await expect(option('Print')).toBeDisabled()
})

/*
 * Toggles two switches, one by its description and one by both keys.
 */
import { expect, test } from './fixtures'

test('a switch by touch and by keyboard', async ({ openPage }) => {
  const page = await openPage('Switch')
  const location = page.getByRole('switch', { name: 'Show an approximate location' })
  const alerts = page.getByRole('switch', { name: 'Price alerts' })

  // The whole row can be tapped.
  await location.getByText('Buyers see the neighbourhood').tap()
  await expect(location).toBeChecked()
  // Price alerts starts switched on, so Enter turns it off and Space turns it on again.
  await alerts.press('Enter')
  await expect(alerts).not.toBeChecked()
  await alerts.press('Space')
  await expect(alerts).toBeChecked()
})

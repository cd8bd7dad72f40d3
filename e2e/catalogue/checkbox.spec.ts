import { expect, test } from './fixtures'

test('a checkbox by touch and by keyboard', async ({ openPage }) => {
  const page = await openPage('Checkbox')
  const box = (name: string) => page.getByTestId('example-A list that opens').getByRole('checkbox', { name })
  const region = box('Central region')
  const opener = region.getByRole('button')

  // The whole row can be tapped.
  await box('Ang Mo Kio').getByText('Ang Mo Kio').tap()
  await expect(box('Ang Mo Kio')).toBeChecked()
  await expect(region).toBeChecked({ indeterminate: true })
  // A tap leaves no focus style behind.
  await expect(box('Ang Mo Kio')).toHaveCSS('background-color', 'rgba(0, 0, 0, 0)')
  await box('Toa Payoh').press('Space')
  await expect(region).toBeChecked()
  await region.press('Enter')
  await expect(box('Bishan')).not.toBeChecked()

  // The chevron opens the list, and selects nothing. Press Space first: Chromium loses it at the end of a tap.
  await opener.press('Space')
  await expect(box('Bishan')).toHaveCount(0)
  await opener.tap()
  await expect(box('Bishan')).toBeVisible()
  await expect(region).not.toBeChecked()
})

/*
 * Walks one signed-in agent through a Scoutvale search and checks how long the input lives. Going
 * back from the results keeps the chosen place, while leaving the tool and opening it again clears
 * it. The steps build on each other within a single page.
 */
import { expect, signIn, test } from '../fixtures'
import { english } from '../texts'

test('an agent gets to know Scoutvale, searches for owners, and starts afresh next time', async ({ open }) => {
  const page = await open('singapore')
  await signIn(page, 'agent.sg')
  const openScoutvale = async () => {
    await page.getByRole('tab', { name: english['tools.title'] }).click()
    await page.getByRole('button', { name: english['tools.scoutvale.title'] }).click()
  }
  await openScoutvale()
  await page.getByTestId('test-scoutvale-get-started').click()
  await page.getByRole('button', { name: 'HDB', exact: true }).click()
  await page.getByRole('button', { name: 'No MOP', exact: true }).click()

  // The keyboard opens the search like a press does.
  await page.getByTestId('test-location-input').focus()
  await page.keyboard.press('Enter')
  await page.getByTestId('test-scoutvale-search-input').fill('tampines')
  await page.getByRole('button', { name: 'Tampines GreenTerrace' }).click()
  await expect(page.getByTestId('test-location-input')).toHaveValue('Tampines GreenTerrace')
  await page.getByTestId('test-scoutvale-show').click()
  await expect(page.getByTestId('test-scoutvale-results').getByText('MOP Completed').first()).toBeVisible()

  await page.goBack()
  await expect(page.getByTestId('test-location-input')).toHaveValue('Tampines GreenTerrace')
  await page.goBack()
  await page.goBack()
  // The start button is not pressed this time: a second opening leads straight to the search form.
  await openScoutvale()
  await expect(page.getByTestId('test-location-input')).toHaveValue('')
  // A disabled reset button shows that the form is back in its initial state, beyond the empty
  // place field.
  await expect(page.getByTestId('test-scoutvale-reset')).toBeDisabled()
})

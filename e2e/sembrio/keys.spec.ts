/*
 * Checks where the focus goes when the app is used from the keyboard: between tabs, pages, a
 * dialog and a group of radios. Both tests sign in through logIn and wait for expectSignedIn
 * before they press anything.
 */
import { expect, test } from '../fixtures'
import { expectSignedIn, logIn } from './logIn'

test('pages have titles, new ones focus their heading, and Escape closes a dialog', async ({ open }) => {
  const page = await open('sembrio')
  await logIn(page)
  await expectSignedIn(page)
  await expect(page).toHaveTitle(/^Dashboard/)
  await page.getByRole('tab', { name: 'Listings' }).press('Enter')
  await expect(page).toHaveTitle(/^Listings/)
  await expect(page.getByRole('tab', { name: 'Listings' })).toBeFocused()

  const menu = page.getByRole('button', { name: /^Menu/ })
  await menu.press('Enter')
  await page.getByRole('button', { name: 'My profile' }).press('Enter')
  const heading = page.getByRole('heading').first()
  await expect(heading).toBeFocused()
  // The expected title is built from the heading on screen, which the focus check above has
  // already waited for.
  await expect(page).toHaveTitle(new RegExp(`^${await heading.textContent()}`))

  const logOutButton = page.getByRole('button', { name: 'Log out' })
  await logOutButton.press('Enter')
  const question = page.getByTestId('alert-dialog')
  await expect(question).toBeVisible()
  await page.keyboard.press('Escape')
  await expect(question).toBeHidden()
  // After the dialog closes, the focus must return to the button that opened it.
  await expect(logOutButton).toBeFocused()
})

test('the Tab key stops once in a group of radios, and the arrows move in it', async ({ open }) => {
  const page = await open('sembrio')
  await logIn(page)
  await expectSignedIn(page)
  await page.getByRole('tab', { name: 'Listings' }).click()
  await page.getByText('Newest first').click()
  const radios = page.getByRole('radio')
  // Matches a radio only while it has the focus, so a count of zero means that the focus has left
  // the group.
  const focused = radios.and(page.locator(':focus'))
  await expect(radios.first()).toBeVisible()
  await page.keyboard.press('Tab')
  await expect(focused).toBeChecked()
  await page.keyboard.press('ArrowDown')
  // The arrow moves the focus without choosing: the radio reached is still unchecked.
  await expect(focused).not.toBeChecked()
  await page.keyboard.press('Tab')
  await expect(focused).toHaveCount(0)
})

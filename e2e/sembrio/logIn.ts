import type { Page } from '@playwright/test'
import { expect } from '../fixtures'

/** Signs an agent in on the sign-in screens. */
export async function logIn(page: Page, kind = 'agent') {
  await page.getByTestId('login-button').click()
  await page.getByLabel('Email address').fill(`${kind}.sembrio@example.com`)
  await page.getByLabel('Password').fill('Dorvelle1')
  await page.keyboard.press('Enter')
}

export const expectSignedIn = (page: Page) => expect(page.getByRole('tab', { name: 'Dashboard' })).toBeVisible()
export const expectSignedOut = (page: Page) => expect(page.getByTestId('login-button')).toBeVisible()

export async function logOut(page: Page) {
  await page.getByRole('button', { name: /^Menu/ }).click()
  await page.getByRole('button', { name: 'My profile' }).click()
  await page.getByRole('button', { name: 'Log out' }).click()
  // A double press must still count as one confirmation.
  await page.getByRole('button', { name: 'YES', exact: true }).dblclick()
}

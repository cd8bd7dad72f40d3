/*
 * Walks through the side menu and the pages it opens, each time from a stored session. The helpers
 * open the menu and look up rows inside it, and the tests then check both the page reached and the
 * way back to the tabs. One test first changes the sandbox's record of market watch, and the last
 * one ends the session and watches the network.
 */
import type { Page } from '@playwright/test'
import { unreadMarketWatch } from '@sandbox/sembrio/marketWatch'
import { expect, test } from '../fixtures'
import { storeSession } from './storeSession'

/**
 * Rows are looked up inside this element, so a button of the same name on the screen below doesn't
 * match.
 */
const menu = (page: Page) => page.getByRole('navigation', { name: 'Menu' })
const openMenu = async (page: Page) => {
  await page.getByTestId('navigation-menu-button').click()
  // Waiting for the agent's name makes sure that the menu is open and filled before a row is
  // pressed.
  await expect(menu(page).getByText('Aisyah Karim')).toBeVisible()
}

test('the side menu leads to every page, and the back button to the tabs', async ({ open, page, sandbox }) => {
  await storeSession(page, sandbox)
  await open('sembrio')
  // A row with a group shows only after the group is opened; undefined means that the row is
  // pressed directly. The title is separate because "My profile" leads to a page headed "Profile".
  for (const [group, row, title] of [
    [undefined, 'My profile', 'Profile'],
    ['Insights', 'Market analytics', 'Market analytics'],
    [undefined, 'Market watch', 'Market watch']
  ] as const) {
    await openMenu(page)
    if (group) await menu(page).getByRole('button', { name: group }).click()
    await menu(page).getByRole('button', { name: row }).click()
    await expect(page.getByRole('heading', { name: title, exact: true })).toBeVisible()
    // The heading above belongs to the app; this one shows that the embedded page itself has
    // loaded.
    await expect(page.frameLocator('iframe').locator('h1')).toBeVisible()
    await page.goBack()
    // The tabs alone would not prove that the page has closed, so its heading must be gone too.
    await expect(page.getByRole('heading', { name: title, exact: true })).toHaveCount(0)
    await expect(page.getByRole('tab', { name: 'Dashboard' })).toBeVisible()
  }
  await openMenu(page)
  await menu(page).getByRole('button', { name: 'Terms and policies' }).click()
  // The wait starts together with the click, because a popup that opens before anyone listens
  // would be missed.
  const [terms] = await Promise.all([
    page.waitForEvent('popup'),
    menu(page).getByRole('button', { name: 'Terms and conditions' }).click()
  ])
  expect(terms.url()).toContain('/terms-and-conditions')
})

test('Quarlo opens from the insights, and leads back', async ({ open, page, sandbox }) => {
  await storeSession(page, sandbox)
  await open('sembrio')
  await openMenu(page)
  await menu(page).getByRole('button', { name: 'Insights' }).click()
  await menu(page).getByRole('button', { name: 'Quarlo' }).click()
  await expect(page.getByTestId('quarlo-share').first()).toBeVisible()
  await page.getByTestId('quarlo-open-projects').click()
  await page.getByTestId('quarlo-project').first().click()
  // The project opens as a further home screen, so the last one is the project's.
  const project = page.getByTestId('quarlo-home').last()
  await expect(project.getByTestId('quarlo-clear')).toBeVisible()
  await page.screenshot({ path: 'test-results/screens/quarlo-sembrio.png' })
  // The way back has three levels: the project, the list of projects, then the first home screen.
  await project.getByTestId('quarlo-back').click()
  await page.getByTestId('quarlo-projects').getByTestId('quarlo-back').click()
  // The second press must not open the menu below.
  await page.getByTestId('quarlo-home').getByTestId('quarlo-back').dblclick()
  await expect(page.getByRole('tab', { name: 'Dashboard' })).toBeVisible()
})

test('market watch is introduced until the agent has been there', async ({ open, page, sandbox }) => {
  const { agent } = sandbox.signIn('agent.sembrio@example.com')
  // The entry has to be set before the app opens, so that the menu button starts with its mark.
  unreadMarketWatch(sandbox.world).set(agent.id, 0)
  await storeSession(page, sandbox)
  await open('sembrio')
  await expect(page.getByRole('button', { name: 'Menu, with something new' })).toBeVisible()
  await openMenu(page)
  await menu(page).getByRole('button', { name: 'Market watch' }).click()
  await page.getByTestId('market-watch-close-button').click()
  // The name must match exactly, as "Menu" is also part of "Menu, with something new".
  await expect(page.getByRole('button', { name: 'Menu', exact: true })).toBeVisible()
  // After a reload the mark must stay away, so it can't depend on the memory of the page alone.
  await page.reload()
  await expect(page.getByRole('button', { name: 'Menu', exact: true })).toBeVisible()
})

test('an agent logs out after a confirmation', async ({ open, page, sandbox }) => {
  await storeSession(page, sandbox)
  await open('sembrio')
  await openMenu(page)
  await menu(page).getByRole('button', { name: 'My profile' }).click()
  const logOut = page.getByRole('button', { name: 'Log out' })
  await logOut.click()
  // Refusing first shows that the question closes and leaves the agent signed in, since the button
  // is then pressed again.
  await page.getByRole('button', { name: 'NO', exact: true }).click()
  await expect(page.getByText('Do you want to log out?')).toHaveCount(0)
  await logOut.click()
  await page.getByRole('button', { name: 'YES', exact: true }).dblclick()
  await expect(logOut).toHaveCount(0)
  // Without a signed-in agent, the app sends no such requests.
  const requests: string[] = []
  page.on('request', request => request.url().includes('/graphql') && requests.push(request.url()))
  // The list below means something only once the page has gone quiet; checked earlier, it could be
  // empty merely because nothing had been sent yet.
  await page.reload({ waitUntil: 'networkidle' })
  expect(requests).toEqual([])
})

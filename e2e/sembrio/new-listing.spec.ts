/*
 * Posts a listing from the "+" of the list and follows it back into the list. Feature switches are
 * set in the sandbox first, then the shared steps fill in the editor. The sandbox's record of
 * requests shows afterwards how often the list was really read, which the page alone can't tell.
 */
import * as steps from '../features/createListing'
import { expect, test } from '../fixtures'
import { storeSession } from './storeSession'

test('a listing posted from the list appears in it; returning again loads nothing', async ({ open, page, sandbox }) => {
  test.setTimeout(240_000)
  for (const name of ['isListingCreationV3App', 'isUnifiedAdProductAppEnabled', 'listingCreationV3']) {
    // The names that start with "is" are switched on for this agent. For the other one, agent is
    // undefined and JSON.stringify leaves the field out.
    const agent = name.startsWith('is') ? 'agent.sembrio@example.com' : undefined
    const body = JSON.stringify({ agent, name, isOn: true })
    await sandbox.fetch(new Request('http://localhost:4010/_sandbox/features', { method: 'POST', body }))
  }
  // Ignore the check of the subscription, which requests one listing. Dates, marks and totals are separate requests.
  const listReads = () =>
    sandbox.requests.filter(({ body }) => {
      const text = JSON.stringify(body ?? '')
      // The word boundary makes "limit":1 match but not "limit":10, so only requests for a single
      // listing are left out.
      return text.includes('isRequiredLocationUpdate') && !/"limit":1\b/.test(text)
    }).length
  const cards = page.getByRole('group')
  const add = page.getByRole('button', { name: 'Add a listing' })
  await storeSession(page, sandbox)
  await open('sembrio')
  await page.getByRole('tab', { name: 'Listings' }).click()
  await expect(cards.first()).toBeVisible()
  const { project } = steps.markets.sembrio
  // If the project were first already, finding it there after publishing would prove nothing.
  await expect(cards.first()).not.toContainText(project)
  // Keeps only the digits of the label, so "Online (12)" would give 12 and 13 is expected after
  // publishing.
  const online = Number((await page.getByRole('tab', { name: 'Online' }).innerText()).replace(/\D/g, ''))

  // Dismiss an introduction that would cover what is pressed.
  await page.addLocatorHandler(page.getByTestId('test-auto-tagging-footer-primary-button'), button => button.click())
  await add.click()
  await steps.chooseSale(page, 'sembrio')
  await steps.pickProject(page, project)
  await steps.pressNext(page)
  await steps.fillInUnitToGallery(page, 'sembrio')
  await steps.addPhotos(page)
  await steps.publish(page, 'sembrio')
  await expect(cards.first()).toContainText(project)
  await expect(page.getByRole('tab', { name: 'Online' })).toContainText(String(online + 1))
  await expect(page.getByText('Your listing is live')).toBeVisible()
  // The message covers no part of the button.
  await add.click({ trial: true, position: { x: 28, y: 3 } })

  const before = listReads()
  await page.getByRole('tab', { name: 'Dashboard' }).click()
  await expect(page.getByRole('heading', { name: 'Subscription' })).toBeVisible()
  await page.getByRole('tab', { name: 'Listings' }).click()
  await expect(cards.first()).toContainText(project)
  await page.getByRole('tab', { name: 'Offline' }).click()
  await expect(cards.first()).toContainText('Offline since')
  // The one read is for the Offline tab, opened here for the first time; returning to the Listings
  // tab adds none.
  expect(listReads()).toBe(before + 1)
})

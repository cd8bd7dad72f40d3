/*
 * Covers the last step of posting, from the Preview screen through the confirmation to the live
 * listing, when something goes wrong on the way. A listing in the sandbox is turned back into a
 * draft, the page posts it, and the tests check both the message and the status of that same
 * object. Faults and clock changes are placed between the presses, so their position in a test
 * decides which request they affect.
 */
import type { Page } from '@playwright/test'
import type { Sandbox } from '@sandbox/createSandbox'
import { expect, test } from '../fixtures'

/** Returns a listing with enough photos, as if it had never been posted. */
function unpostedListing({ world }: Sandbox) {
  const { id } = world.agents.find(({ username }) => username === 'agent.sg@example.com')!
  // Asks for at least five active photos and a version above 1. The find() must succeed, as
  // nothing handles a missing listing.
  const listing = world
    .listingsOf(id)
    .find(
      ({ version, media }) =>
        version > 1 && media.filter(({ kind, status }) => kind === 'photo' && status === 'ACT').length >= 5
    )!
  // Changes the sandbox's listing in place and returns that object, so the status checks at the
  // end see what publishing did to it.
  return Object.assign(listing, { status: 'DRAFT' })
}

const post = (page: Page) => page.getByTestId('test-footer-primary-button').last()
const confirm = (page: Page) => page.getByRole('dialog').getByRole('button', { name: 'Post' })

test('two presses and a lost response cost one post, and the agent gives feedback', async ({
  openFeature,
  sandbox
}) => {
  const listing = unpostedListing(sandbox)
  const page = await openFeature('singapore', 'ListingCreation', { id: String(listing.id), screen: 'Preview' })
  // Planned before the first press, and used up by one publish request.
  sandbox.faults.plan({ path: '*/publish', kind: 'lost', times: 1 })
  await post(page).click()
  await confirm(page).dblclick()
  await expect(page.getByText('Your listing is live')).toBeVisible()
  expect(listing.status).toBe('ACT')
  // The double click and the lost response must not lead to a second request, which could charge
  // the agent twice.
  expect(sandbox.requests.filter(({ path }) => path.endsWith('/publish'))).toHaveLength(1)

  await expect(page.getByTestId('feature-page')).toBeVisible()
  await page.getByRole('button', { name: 'Not good' }).click()
  await expect(page.getByRole('button', { name: 'Submit' })).toBeDisabled()
  await page.getByRole('textbox').fill('Too many steps')
  await page.getByRole('button', { name: 'Submit' }).click()
  await expect(page.getByText('Thanks for your feedback')).toBeVisible()
})

test('an expired price is rejected, and loaded again', async ({ openFeature, sandbox }) => {
  const listing = unpostedListing(sandbox)
  const page = await openFeature('singapore', 'ListingCreation', { id: String(listing.id), screen: 'Preview' })
  await post(page).click()
  await expect(confirm(page)).toBeVisible()
  // Moves the clock while the confirmation is open. Done earlier, the page would have loaded a
  // fresh price and nothing would be rejected.
  sandbox.clock.forward(2 * 3600)
  await confirm(page).click()
  await expect(page.getByText('Something went wrong')).toBeVisible()
  expect(listing.status).toBe('DRAFT')
  // Opening the confirmation again loads a new price, so the same two presses now succeed.
  await post(page).click()
  await confirm(page).click()
  await expect(page.getByText('Your listing is live')).toBeVisible()
  expect(listing.status).toBe('ACT')
})

/*
 * Checks what may and may not outlive a change of agent, a restart or a lost connection. The
 * sandbox's listings serve as the reference for whose cards are shown and what was saved, and
 * planned faults keep requests slow or failing for as long as a test needs.
 */
import { expect, signIn, signOut, test, trackRequests } from '../fixtures'
import { english } from '../texts'
import { cardOf, chooseAction, idsOf, openListings } from './cards'

test('the next agent on the phone sees nothing of the first, whose batch still runs', async ({ open, sandbox }) => {
  const { world } = sandbox
  const page = await open('singapore')
  await signIn(page, 'agent.sg')
  await openListings(page)
  const [first, second] = (await idsOf(page)) as [number, number]
  for (const id of [first, second]) world.listings.get(id)!.lastPosted = new Date(0).toISOString()
  await cardOf(page, first).getByTestId('test-listing-card-expand').click()
  await chooseAction(cardOf(page, second), 'select-multiple')
  await cardOf(page, first).getByTestId('test-listing-card-select').click()
  await page.getByTestId(`test-my-listings-floating-footer-${english['ad_product.repost']}-cta`).click()
  const repost = page.getByTestId('test-bulk-repost-cta')
  await expect(repost).toBeEnabled()
  // The delay has to be in place before the press, so that the batch is still running when the
  // second agent signs in.
  sandbox.faults.plan({ path: '/ads-products/api/v1/listing/bulkRepost/', kind: 'slow:6000', times: 5 })
  const waitForResponses = trackRequests(page, /bulkRepost/)
  await repost.click()
  // Leaving the screen earlier could mean that the batch was never sent, and the test would pass
  // without testing anything.
  await expect.poll(() => sandbox.requests.some(({ path }) => path.endsWith('/bulkRepost'))).toBe(true)
  await page.goBack()
  await signOut(page)
  await signIn(page, 'few.sg')
  await openListings(page)
  const own = world.listingsOf(world.agentNamed('few.sg@example.com').id).map(({ id }) => id)
  for (const id of await idsOf(page)) expect(own).toContain(id)

  // The service responds about the batch.
  await waitForResponses()
  // The same check runs again because the late answer to the first agent's batch could bring that
  // agent's cards or messages back.
  for (const id of await idsOf(page)) expect(own).toContain(id)
  await expect(page.getByTestId('test-multiselect-header-title')).toBeHidden()
  await expect(page.getByTestId('test-global-snackbar')).toHaveAttribute('aria-hidden', 'true')
})

test('after a restart nothing is selected or filtered; the text of a note is not lost without a connection', async ({
  open,
  sandbox,
  context
}) => {
  const page = await open('singapore')
  await signIn(page, 'agent.sg')
  await openListings(page)
  const [id] = (await idsOf(page)) as [number]
  await chooseAction(cardOf(page, id), 'note')
  const note = page.getByTestId('test-text-entry-input')
  await note.fill('Keys are with the guard')
  await context.setOffline(true)
  sandbox.faults.plan({ path: '/bff/v1/listingManagement', kind: 'offline' })
  await page.getByTestId('test-text-entry-save').click()
  await page.getByTestId('alert-dialog').getByRole('button').first().click()
  await expect(note).toHaveValue('Keys are with the guard')
  sandbox.faults.clear()
  await context.setOffline(false)
  // Saving is tried again until the note closes. Each round presses only while the note is open,
  // with short limits, so a press that comes too late fails that round and not the test.
  await expect(async () => {
    // An earlier press with a slow response may have closed the note by now.
    if (await note.isVisible()) await page.getByTestId('test-text-entry-save').click({ timeout: 1000 })
    await expect(note).toBeHidden({ timeout: 2000 })
  }).toPass()
  expect(sandbox.world.listings.get(id)?.note).toBe('Keys are with the guard')

  await page.getByTestId('test-listing-type-filter').click()
  await page.getByRole('radio', { name: english['listing_filters.rent'], exact: true }).click()
  // The old list can stay for a moment after the choice, so the first card is read again until it
  // is a rental. Only then is its id used.
  await expect.poll(async () => sandbox.world.listings.get((await idsOf(page))[0]!)?.type).toBe('RENT')
  const [rented] = (await idsOf(page)) as [number]
  await chooseAction(cardOf(page, rented), 'select-multiple')
  await page.reload()
  await openListings(page)
  await expect(page.getByTestId('test-multiselect-header-title')).toBeHidden()
  await expect(page.getByTestId('test-listing-type-filter')).toContainText(english['listings.sale_and_rent'])
})

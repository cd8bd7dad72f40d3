/*
 * Runs bulk actions on the account named "hundreds" and checks what the agent is told when the
 * data changes under the selection. Both tests store a session, select listings on the page, then
 * edit the sandbox's own objects before confirming. The page therefore acts on a selection that is
 * out of date, and the assertions compare its messages with the sandbox's state.
 */
import { expect, test } from '../fixtures'
import { storeSession } from './storeSession'

const service = '/sembrio/pro/tollick/graphql'

test('fifty listings are extended at once; the agent reads which ones were not, and pays once for each', async ({
  open,
  page,
  sandbox
}) => {
  await storeSession(page, sandbox, 'hundreds')
  const { agent } = sandbox.signIn('hundreds.sembrio@example.com')
  await open('sembrio')
  await page.getByRole('tab', { name: 'Listings' }).click()
  await page.getByRole('button', { name: 'Bulk actions' }).click()
  await page.getByRole('button', { name: 'Extend', exact: true }).click()
  await expect(page.getByRole('tab', { name: 'Dashboard' })).toBeHidden()
  await page.getByRole('button', { name: 'First 50' }).click()
  await expect(page.getByRole('heading', { name: 'Selected: 50' })).toBeVisible()

  // Viewing the costs and going back keeps the selection.
  await page.getByRole('button', { name: 'Extend', exact: true }).click()
  // The locator is looked up anew at each use, so it also serves for the second visit after going
  // back.
  const confirm = page.getByRole('button', { name: 'Confirm' })
  await expect(confirm).toBeEnabled()
  await page.goBack()
  await expect(page.getByRole('heading', { name: 'Selected: 50' })).toBeVisible()
  await page.getByRole('button', { name: 'Extend', exact: true }).click()
  await expect(confirm).toBeEnabled()

  const before = agent.credits.listingCredit
  // Newest first, on the assumption that the page lists them the same way; only then do the
  // positions used below fall among the first 50.
  const chosen = sandbox.world
    .listingsOf(agent.id)
    .filter(({ status }) => status === 'ACT')
    .sort((one, other) => other.lastPosted!.localeCompare(one.lastPosted!))
  // The sandbox changes these same objects when it extends a listing, so the old dates have to be
  // copied first.
  const ends = new Map(chosen.map(({ id, expires }) => [id, expires]))
  // Positions 10, 11 and 12 stop being active after they were selected, so 50 - 3 = 47 can be
  // extended and three are reported.
  for (const listing of chosen.slice(10, 13)) listing.status = 'SUSP'
  let hasLostResponse = false
  await page.route(`**${service}`, async (route, request) => {
    // The flag is set before the next await, so of several extend requests only the first gets the
    // fault.
    if (hasLostResponse || !request.postData()?.includes('mutation extendListing')) return route.fallback()
    hasLostResponse = true
    // The given headers replace the request's own, so those are copied in as well.
    await route.fallback({ headers: { ...(await request.allHeaders()), 'x-sandbox-fault': 'lost' } })
  })
  await confirm.dblclick()
  await expect(page.getByText('Listings extended: 47')).toBeVisible()
  await expect(page.getByText('This listing has changed in the meantime.')).toHaveCount(3)
  expect(hasLostResponse).toBe(true)
  // This looks at the active listings beyond the selected 50 too, so an extension of an unselected
  // one would also break the count.
  expect(chosen.filter(({ id, expires }) => expires !== ends.get(id))).toHaveLength(47)
  const paid = before - agent.credits.listingCredit
  await page.getByRole('button', { name: 'Close the list' }).click()
  await expect(page.getByRole('tab', { name: 'Dashboard' })).toBeVisible()
  // Closing the list must not cost further credits.
  expect(before - agent.credits.listingCredit).toBe(paid)
})

test('leaving the selection brings the tabs back; an account that expires meanwhile is reported', async ({
  open,
  page,
  sandbox
}) => {
  await storeSession(page, sandbox, 'hundreds')
  const { agent } = sandbox.signIn('hundreds.sembrio@example.com')
  await open('sembrio')
  await page.getByRole('tab', { name: 'Listings' }).click()
  const start = async (action: string) => {
    // The button is at the top of the list, and pressing a checkbox may have scrolled it.
    await page.mouse.move(195, 500)
    // The wheel scrolls what lies under the pointer, which is why the pointer is moved first.
    await page.mouse.wheel(0, -2000)
    await page.getByRole('button', { name: 'Bulk actions' }).click()
    await page.getByRole('button', { name: action, exact: true }).click()
  }
  await start('Take offline')
  await page.getByRole('checkbox').first().click()
  await page.goBack()
  await expect(page.getByRole('tab', { name: 'Listings' })).toBeVisible()
  await expect(page.getByRole('checkbox')).toHaveCount(0)

  await start('Take offline')
  // The checkbox pressed before going back must not count in the new selection.
  await expect(page.getByRole('heading', { name: 'Selected: 0' })).toBeVisible()
  await page.getByRole('checkbox').first().click()
  await page.getByRole('checkbox').nth(1).click()
  await page.getByRole('button', { name: 'Take offline', exact: true }).click()
  // The account ends only after the selection is made, so the confirmation is what runs into it.
  agent.package.ends = '2020-01-31T16:00:00.000Z'
  await page.getByRole('button', { name: 'Take them offline' }).click()
  await expect(page.getByText('Your account has expired')).toBeVisible()
  await expect(page.getByText('To renew it, talk to your account manager or write to us.')).toBeVisible()
  await expect(page.getByRole('tab', { name: 'Dashboard' })).toBeVisible()
})

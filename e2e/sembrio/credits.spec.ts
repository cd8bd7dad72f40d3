/*
 * Checks that the dashboard and the subscription screen follow the service when its data changes
 * behind the app's back. The tests alter the sandbox directly, by spending credits, failing one
 * query or moving the clock, and then navigate so that the app asks again. The state from before
 * `open` is what the app sees first; later changes must reach it through its own requests.
 */
import type { Page } from '@playwright/test'
import { deductCredits } from '@sandbox/listings/credits'
import { fileFlags } from '@sandbox/sembrio/switches'
import { expect, test } from '../fixtures'
import { storeSession } from './storeSession'

const graphql = '/sembrio/pro/tollick/graphql'
const closeTip = (page: Page) => page.getByRole('button', { name: 'OK', exact: true }).click()

test('dashboard and subscription show what is left, also after a payment', async ({ open, page, sandbox }) => {
  const { agent } = sandbox.signIn('agent.sembrio@example.com')
  fileFlags(sandbox.world).specialistPackage = true
  // Set before the app opens, so that 81 is the first balance it shows.
  agent.credits.featuredCredit = 81
  await storeSession(page, sandbox)
  await open('sembrio')
  await closeTip(page)
  await expect(page.getByText('81', { exact: true })).toBeVisible()

  const use = { at: Date.now(), listingId: sandbox.world.listingsOf(agent.id)[0]!.id, activity: 'upgrade' } as const
  // Spends 70 in the service without the app taking part. 81 − 70 leaves 11, which can appear only
  // if the subscription screen reads the balance again.
  deductCredits(sandbox.world, agent, { ...use, credit: 'featuredCredit', amount: 70 })
  await page.getByRole('button', { name: 'View subscription' }).click()
  await expect(page.getByRole('heading', { name: 'Your specialist package' })).toBeVisible()
  await expect(page.getByText('11', { exact: true })).toBeVisible()
  await page.getByRole('button', { name: 'Open Remaining' }).click()
  await expect(page.getByText(/^Until /).filter({ visible: true })).toHaveCount(2)

  await page.getByTestId('subscription-close-button').click()
  await expect(page.getByText('Your listings’ performance')).toBeVisible()
  await expect(page.getByText('11', { exact: true }).first()).toBeVisible()
  // The dashboard was loaded with the old balance, so the absence of 81 proves that it was
  // refreshed too.
  await expect(page.getByText('81', { exact: true })).toHaveCount(0)
  // The tip only appears the first time.
  await expect(page.getByRole('button', { name: 'OK', exact: true })).toHaveCount(0)
})

test('a dashboard can be loaded again, and then survives errors; all announcements have a page', async ({
  open,
  page,
  sandbox
}) => {
  await storeSession(page, sandbox, 'new')
  // Read at each request, so the test can switch the fault on and off without replacing the route.
  let isBroken = true
  await page.route(`**${graphql}`, async (route, request) => {
    // All GraphQL queries share one address; the body tells which one this is. The others pass
    // unchanged, so just one part of the dashboard fails.
    if (!isBroken || !request.postData()?.includes('announcementList')) return route.fallback()
    // The given headers replace the whole set, so the original ones, such as those for the
    // session, have to be copied along.
    await route.fallback({ headers: { ...(await request.allHeaders()), 'x-sandbox-fault': '503' } })
  })
  await open('sembrio')
  await expect(page.getByText('Sembrio isn’t available right now')).toBeVisible()
  isBroken = false
  await page.getByRole('button', { name: 'Try again' }).click()
  await expect(page.getByText('you have no subscription')).toBeVisible()

  isBroken = true
  await page.getByRole('tab', { name: /^Notifications/ }).click()
  // Waiting starts before the tab is pressed, as the response might otherwise be missed.
  const rejection = page.waitForResponse(response => response.status() === 503)
  await page.getByRole('tab', { name: 'Dashboard' }).click()
  // Makes sure that the refresh has really failed. Without it, the next line could pass simply
  // because nothing had been requested yet.
  await rejection
  await expect(page.getByText('you have no subscription')).toBeVisible()
  isBroken = false
  await page.getByRole('button', { name: 'View all' }).click()
  await expect(page.getByRole('heading', { name: 'Announcements' })).toBeVisible()
  await page.getByRole('button', { name: 'Learn to take better photos' }).first().click()
  await expect(page.frameLocator('iframe').getByRole('heading', { name: 'Announcement' })).toBeVisible()
})

test('when the package ends, every screen says so', async ({ open, page, sandbox }) => {
  await storeSession(page, sandbox, 'few')
  await open('sembrio')
  await closeTip(page)
  // Eight days in seconds, 691,200. The clock moves after the dashboard has loaded with a valid
  // package, so the screens have to discover the end later.
  sandbox.clock.forward(8 * 24 * 3600)
  // The filter leaves out copies of the message on screens that are mounted but hidden, which
  // would make the match ambiguous.
  const expectExpired = () => expect(page.getByText('Your account has expired').filter({ visible: true })).toBeVisible()
  await page.getByRole('button', { name: 'View all' }).click()
  await expectExpired()
  await page.goBack()
  await expectExpired()
  await page.getByRole('button', { name: /^Menu/ }).click()
  await page.getByRole('button', { name: 'Subscription' }).click()
  await expectExpired()
  await page.getByTestId('subscription-close-button').click()
  await expect(page.getByText('Your account has expired')).toBeVisible()
  await expect(page.getByText('Remaining credits')).toHaveCount(0)
})

/*
 * Follows the agent between listings, leads and reports, and checks that each screen shows the
 * right listing and that going back finds the earlier one unchanged. The expected names and ids
 * come from the sandbox's world, while the page is driven by its buttons. The order of visits
 * matters, as screens stay open below others and are met again on the way back.
 */
import type { Page } from '@playwright/test'
import type { Sandbox } from '@sandbox/createSandbox'
import { expect, skipInsightsTour, test } from '../fixtures'
import { storeSession } from './storeSession'

const username = 'agent.sembrio@example.com'
/**
 * Switches a feature on for the one agent used here; call it before the app opens.
 */
const enableFlag = (sandbox: Sandbox, name: string) => {
  const body = JSON.stringify({ agent: username, name, isOn: true })
  return sandbox.fetch(new Request('http://localhost:4010/_sandbox/features', { method: 'POST', body }))
}
const heading = (page: Page, name: string) => page.getByRole('heading', { name, exact: true })

test('a lead opens its listing while another one is open, and every screen there shows the right one', async ({
  open,
  page,
  sandbox
}) => {
  test.slow()
  await storeSession(page, sandbox)
  const { agent } = sandbox.signIn(username)
  const { world } = sandbox
  // Accepts a missing id, because a lead may have no listing; it then finds nothing.
  const listingOf = (id?: number | null) => world.listingsOf(agent.id).find(each => each.id === id)
  // The lead's listing has to be active, because the test expects it online and then takes it
  // offline.
  const lead = world.leadsOf(agent.id).find(({ listingId }) => listingOf(listingId)?.status === 'ACT')!
  const wanted = listingOf(lead.listingId)!
  const nameOf = ({ projectId }: typeof wanted) => world.projects.get(projectId)!.name.en
  await open('sembrio')
  await page.getByRole('tab', { name: 'Listings' }).click()
  // Leaves out cards of the same project, not just the same listing. The headings show project
  // names, so two listings of one project couldn't be told apart below.
  const cards = page.getByRole('group').filter({ hasNotText: nameOf(wanted) })
  const name = await cards.first().getByRole('heading').innerText()
  await cards.first().getByRole('link').click()
  await expect(heading(page, name)).toBeVisible()

  await page.getByRole('tab', { name: /^Leads/ }).click()
  await page.getByTestId(`lead-card-${lead.id}`).click()
  await page.getByRole('link', { name: 'View listing' }).click()
  await expect(heading(page, nameOf(wanted))).toBeVisible()
  // The first listing is hidden, not closed: it is still open on the Listings tab and shows again
  // at the end.
  await expect(heading(page, name)).toBeHidden()
  await expect(heading(page, 'Online')).toBeVisible()

  await page.getByRole('button', { name: 'More actions' }).click()
  await page.getByRole('button', { name: 'Take offline' }).click()
  await page.getByRole('button', { name: 'Take it offline' }).click()
  await expect(heading(page, 'Offline')).toBeVisible()
  // The page could show "Offline" by itself, so the sandbox is asked as well.
  expect(listingOf(wanted.id)?.status).toBe('SUSP')

  // Wait for the message to go before going back.
  await expect(page.getByText('Your listing is offline.')).toBeHidden()
  await page.goBack()
  // The listing was opened on top of the lead, so the first step back shows the lead and the
  // second leaves it.
  await expect(page.getByTestId('lead-details-close-button')).toBeVisible()
  await page.goBack()
  await page.getByRole('tab', { name: 'Listings' }).click()
  await expect(heading(page, name)).toBeVisible()
  // Taking the other listing offline must not change the status shown for this one.
  await expect(heading(page, 'Online')).toBeVisible()
})

test('the page of listings opens the screens of the app, and is there when the agent comes back', async ({
  open,
  page,
  sandbox
}) => {
  test.slow()
  for (const name of [
    'isListingManagementV3AppEnabled',
    'isListingCreationV3App',
    // Agents with this flag don't get the notice about the page.
    'isUnifiedAdProductAppEnabled'
  ]) {
    await enableFlag(sandbox, name)
  }
  await storeSession(page, sandbox)
  await skipInsightsTour(page)
  const { agent } = sandbox.signIn(username)
  // The first active listing is the one whose name and id the screens are expected to show.
  const listing = sandbox.world.listingsOf(agent.id).find(({ status }) => status === 'ACT')!
  const name = sandbox.world.projects.get(listing.projectId)!.name.en
  await open('sembrio')
  await page.getByRole('tab', { name: 'Listings' }).click()
  // The buttons in the embedded page are named after the keys used below.
  const press = async (key: string) => {
    // A closing layer takes touches for a moment, and a click into an iframe doesn't wait for that.
    await expect(page.getByTestId('touch-cover')).toBeHidden()
    await page.frameLocator('iframe[title="My listings"]').getByRole('button', { name: key, exact: true }).click()
  }

  // Maps each button to something that is visible only on the screen it opens. The two editor
  // entries are alike, which works because each screen is closed before the next is opened.
  const screens = {
    listingOverviewLegacySBO: heading(page, name),
    listingReportingLegacySBO: page.frameLocator('iframe[title="Listing report"]').locator('h1'),
    subscriptionLegacySBO: page.getByTestId('subscription-close-button'),
    listingPerformanceInsights: page.getByTestId('lpi-screen'),
    createListing: page.getByTestId('test-footer').last(),
    editListing: page.getByTestId('test-footer').last()
  }
  for (const [key, screen] of Object.entries(screens)) {
    await press(key)
    // Each screen has its own script.
    await expect(screen).toBeVisible({ timeout: 45_000 })
    // The editor of an existing listing opens with an introduction, which is closed before going
    // back.
    if (key === 'editListing') await page.getByRole('button', { name: 'Got it' }).click()
    await page.goBack()
    // Waiting for the screen to go keeps the next press from starting while it is still closing.
    await expect(screen).toBeHidden()
  }
  // Expects the leads to be open already, and ends on the Listings tab, so it can run after either
  // way in.
  const leadsAndBack = async () => {
    // The search holds the listing's id, so the leads shown are those of this listing.
    await expect(page.getByTestId('navigate-to-search-button')).toHaveText(String(listing.id))
    await page
      .getByTestId(/^lead-card-/)
      .first()
      .click()
    await page.getByTestId('lead-details-close-button').click()
    await expect(page.getByRole('tab', { name: /^Leads/, selected: true })).toBeVisible()
    await page.goBack()
    await expect(page.getByRole('tab', { name: 'Listings', selected: true })).toBeVisible()
  }
  await press('leadManagementLegacySBO')
  await leadsAndBack()
  // Reached through the insights, the leads still lead straight back to the listings with one
  // step.
  await press('listingPerformanceInsights')
  await page.getByRole('button', { name: 'See leads' }).click()
  await leadsAndBack()
})

test('the report of all listings leads to the insights of one, and is there when the agent comes back', async ({
  open,
  page,
  sandbox
}) => {
  test.slow()
  await storeSession(page, sandbox)
  await skipInsightsTour(page)
  await open('sembrio')
  await page.getByTestId('navigation-menu-button').click()
  await page.getByRole('button', { name: 'Insights' }).click()
  await page.getByRole('button', { name: 'Listing report' }).click()
  const count = page.getByTestId('performance-count')
  // Waits for a count that isn't zero, because innerText below takes whatever is there at that
  // moment.
  await expect(count).toHaveText(/[1-9]/)
  const all = await count.innerText()
  await page.getByTestId('performance-filter-listingType').click()
  await page.getByTestId('performance-filter-option-RENT').click()
  // The number has to change before it is read again, or the unfiltered one could be remembered.
  await expect(count).not.toHaveText(all)
  const rented = await count.innerText()
  await page.getByTestId('performance-listing').first().click()
  await page.getByTestId('performance-view-insights').click()
  await expect(page.getByTestId('lpi-screen')).toBeVisible()
  await page.goBack()
  // The same count as before shows that the filter for rent has survived the visit to the
  // insights.
  await expect(count).toHaveText(rented)
})

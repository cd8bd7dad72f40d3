import type { Page } from '@playwright/test'
import type { Sandbox } from '@sandbox/createSandbox'
import { fileFlags } from '@sandbox/sembrio/switches'
import { expect, test } from '../fixtures'
import { storeSession } from './storeSession'

// Each journey buys several times, or reloads the listings.
test.slow()

const path = '/sembrio/pro/tollick/graphql'
const card = (page: Page, tier: string) => page.getByRole('group').filter({ hasText: tier }).first()
const creditsOf = (sandbox: Sandbox) => sandbox.signIn('agent.sembrio@example.com').agent.credits
const choose = (page: Page, name: string) => page.getByRole('radio', { name }).click()
const confirm = (page: Page) => page.getByRole('button', { name: 'Confirm', exact: true })
/** Lets the next purchase succeed, but loses the response. */
const loseResponse = (page: Page) =>
  page.route(`**${path}`, async (route, request) => {
    if (!request.postData()?.includes('mutation ')) return route.fallback()
    await page.unroute(`**${path}`)
    await route.fallback({ headers: { ...(await request.allHeaders()), 'x-sandbox-fault': 'lost' } })
  })

test('a tier is paid once: offline, rejected, pressed twice, with a lost response', async ({
  open,
  page,
  context,
  sandbox
}) => {
  await storeSession(page, sandbox)
  const credits = creditsOf(sandbox)
  await open('sembrio')
  await page.getByRole('tab', { name: 'Listings' }).click()
  await card(page, 'Standard').getByRole('button', { name: 'Upgrade' }).click()
  const confirmUpgrade = page.getByRole('button', { name: 'Confirm upgrade' })
  await expect(confirmUpgrade).toBeDisabled()
  await choose(page, 'Go Featured')
  await page.getByRole('radio', { name: '14 days' }).click()

  const before = credits.featuredCredit
  await confirmUpgrade.click()
  await expect(page.getByText(`Featured credits: ${before - 5}`).filter({ visible: true })).toBeVisible()
  await context.setOffline(true)
  await confirm(page).click()
  await expect(page.getByText('You’re offline.')).toBeVisible()
  await page.getByRole('button', { name: 'OK' }).click()
  await context.setOffline(false)
  expect(credits.featuredCredit).toBe(before)

  // The selection is still there.
  await confirmUpgrade.click()
  await expect(page.getByRole('heading', { name: 'Confirm upgrade' })).toBeVisible()
  credits.featuredCredit = 2
  await confirm(page).click()
  await page.getByRole('alert').getByRole('button', { name: 'OK' }).click()
  await expect(page.getByText('You don’t have enough credits for this tier.').first()).toBeVisible()
  await expect(confirmUpgrade).toBeDisabled()
  expect(credits.featuredCredit).toBe(2)

  credits.featuredCredit = before
  await page.getByTestId('listing-upgrade-close-button').click()
  await card(page, 'Standard').getByRole('button', { name: 'Upgrade' }).click()
  await choose(page, 'Go Featured')
  await page.getByRole('radio', { name: '14 days' }).click()
  await confirmUpgrade.click()
  await expect(page.getByRole('heading', { name: 'Confirm upgrade' })).toBeVisible()
  await loseResponse(page)
  await confirm(page).dblclick()
  await expect(page.getByText('Your listing has its new tier.')).toBeVisible()
  expect(before - credits.featuredCredit).toBe(5)
})

test('no data of one listing is shown for the next, even if that one fails to load', async ({
  open,
  page,
  sandbox
}) => {
  await storeSession(page, sandbox)
  await open('sembrio')
  await page.getByRole('tab', { name: 'Listings' }).click()
  const upgrade = () => page.getByRole('button', { name: 'Upgrade' })
  await upgrade().first().click()
  await choose(page, 'Go Premium')
  await page.getByRole('switch', { name: 'Renew automatically' }).first().click()
  await page.getByTestId('listing-upgrade-close-button').click()

  sandbox.faults.plan({ path, kind: '503' })
  await upgrade().nth(1).click()
  await expect(page.getByRole('button', { name: 'Try again' })).toBeVisible()
  await expect(page.getByRole('radio')).toHaveCount(0)
  sandbox.faults.clear()
  await page.getByRole('button', { name: 'Try again' }).click()
  await choose(page, 'Go Premium')
  await expect(page.getByRole('switch', { name: 'Renew automatically' }).first()).not.toBeChecked()
})

test('the older screen: a listing that would end before its tier is renewed, if the agent agrees', async ({
  open,
  page,
  sandbox
}) => {
  fileFlags(sandbox.world).newListingCreation = false
  await storeSession(page, sandbox)
  const credits = creditsOf(sandbox)
  const before = { ...credits }
  await open('sembrio')
  await page.getByRole('tab', { name: 'Listings' }).click()
  await card(page, 'Standard').getByRole('button', { name: 'Upgrade' }).click()
  await choose(page, 'Go Premium')
  await page.getByRole('switch', { name: 'Add Premium Plus' }).click()
  const confirmUpgrade = page.getByRole('button', { name: 'Confirm upgrade' })
  await confirmUpgrade.click()
  await confirm(page).click()
  await page.getByRole('button', { name: 'Cancel' }).click()
  await expect(confirmUpgrade).toBeEnabled()
  expect(credits).toEqual(before)
  await confirmUpgrade.click()
  await confirm(page).click()
  await loseResponse(page)
  await page.getByRole('button', { name: 'Renew it' }).dblclick()
  await expect(page.getByText('Your listing has its new tier.')).toBeVisible()
  expect(before.featuredCredit - credits.featuredCredit).toBe(14)
  expect(before.listingCredit - credits.listingCredit).toBe(1)
})

for (const isNewer of [true, false]) {
  test(`an expired listing is published again as a standard one, ${isNewer ? 'newer' : 'older'} screen`, async ({
    open,
    page,
    sandbox
  }) => {
    fileFlags(sandbox.world).newListingCreation = isNewer
    await storeSession(page, sandbox)
    const credits = creditsOf(sandbox)
    const before = { ...credits }
    await open('sembrio')
    await page.getByRole('tab', { name: 'Listings' }).click()
    await page.getByRole('tab', { name: /^Expired/ }).click()
    await card(page, 'Standard').getByRole('button', { name: 'Reactivate' }).click()
    await page.getByRole('button', { name: 'Reactivate now' }).click()
    await choose(page, 'Go Standard')
    await page.getByRole('button', { name: 'Reactivate' }).click()
    const cost = Number(
      /\d+/.exec(
        await page
          .getByText(/^Listing credits: /)
          .first()
          .innerText()
      )?.[0]
    )
    await confirm(page).click()
    await expect(page.getByText('Your listing is online.')).toBeVisible()
    expect(credits).toEqual({ ...before, listingCredit: before.listingCredit - cost })
    expect(cost).toBeGreaterThan(0)
  })
}

test('the older screen: the announced price is charged, though the listing has changed meanwhile', async ({
  open,
  page,
  sandbox
}) => {
  fileFlags(sandbox.world).newListingCreation = false
  await storeSession(page, sandbox)
  const { agent } = sandbox.signIn('agent.sembrio@example.com')
  const setRemainingDays = (days: number) => {
    const expires = new Date(sandbox.clock.now() + days * 86_400_000).toISOString()
    for (const each of sandbox.world.listingsOf(agent.id)) if (each.status === 'ACT') each.expires = expires
  }
  setRemainingDays(3)
  await open('sembrio')
  await page.getByRole('tab', { name: 'Listings' }).click()
  const upgrade = card(page, 'Standard').getByRole('button', { name: 'Upgrade' })
  await expect(upgrade).toBeVisible()
  setRemainingDays(50)
  const before = { ...agent.credits }
  await upgrade.click()
  await choose(page, 'Go Featured')
  await page.getByRole('button', { name: 'Confirm upgrade' }).click()
  await confirm(page).click()
  await expect(page.getByText('Your listing has its new tier.')).toBeVisible()
  expect(agent.credits).toEqual({ ...before, featuredCredit: before.featuredCredit - 3 })
})

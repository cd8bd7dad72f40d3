/*
 * Checks what actions on listings cost, how failures are handled, and what an agent finds on
 * returning to the list. The tests compare the agent's balance in the sandbox before and after, so
 * the credits object has to be the one the sandbox changes, while the earlier values are kept as
 * copies. Faults, an offline browser and a moved clock create the difficult cases.
 */
import type { Page } from '@playwright/test'
import { expect, test } from '../fixtures'
import { storeSession } from './storeSession'

const service = '/sembrio/pro/tollick/graphql'

/**
 * Finds the first card that mentions the tier, and searches again at each use, so it can mean
 * another card once the list changes.
 */
const card = (page: Page, tier: string) => page.getByRole('group').filter({ hasText: tier }).first()

test('an agent readvertises a listing, and pays once whatever happens', async ({ open, page, context, sandbox }) => {
  await storeSession(page, sandbox)
  const { credits } = sandbox.signIn('agent.sembrio@example.com').agent
  await open('sembrio')
  await page.getByRole('tab', { name: 'Listings' }).click()
  const before = credits.adCredit
  // Only opens the dialog; nothing is spent until Confirm is pressed.
  const readvertise = () => card(page, 'Standard').getByRole('button', { name: 'Readvertise' }).click()
  const confirm = page.getByRole('button', { name: 'Confirm' })

  await readvertise()
  // The price is one or two credits, depending on the listing: from 10 the dialog announces 9 or
  // 8.
  await expect(
    page.getByText(`Ad credits: ${before - 1}`).or(page.getByText(`Ad credits: ${before - 2}`))
  ).toBeVisible()
  // A press without a connection must cost nothing and leave the dialog open, since Confirm is
  // pressed again below without opening it anew.
  await context.setOffline(true)
  await confirm.click()
  await page.getByRole('alert').getByRole('button', { name: 'OK' }).click()
  await context.setOffline(false)
  expect(credits.adCredit).toBe(before)

  // Affects one request whose body contains “mutation ”, so queries pass untouched. The agent must
  // still see success.
  sandbox.faults.plan({ path: service, body: 'mutation ', kind: 'lost', times: 1 })
  await confirm.dblclick()
  await expect(page.getByText('Your listing is back at the top of its tier.')).toBeVisible()
  const after = credits.adCredit
  // Allows the one or two credits announced earlier, but not none and not three.
  expect(before - after).toBeGreaterThan(0)
  expect(before - after).toBeLessThan(3)
  await expect(page.getByText('Your listing is back at the top of its tier.')).toBeHidden()

  // An error costs nothing, and shows the reason.
  await readvertise()
  // The dialog has to be ready with a sufficient balance before the credits are taken away behind
  // its back. Only then does the press get as far as the refusal.
  await expect(confirm).toBeEnabled()
  credits.adCredit = 0
  await confirm.click()
  await expect(page.getByText('You don’t have enough credits for this.')).toBeVisible()
  await page.getByRole('button', { name: 'OK' }).click()
  await readvertise()
  // Opened again, the dialog knows the empty balance and doesn't offer the action at all.
  await expect(confirm).toBeDisabled()
})

test('an offline premium listing returns to its tier for free', async ({ open, page, sandbox }) => {
  await storeSession(page, sandbox)
  const { credits } = sandbox.signIn('agent.sembrio@example.com').agent
  const before = { ...credits }
  await open('sembrio')
  await page.getByRole('tab', { name: 'Listings' }).click()
  // The online list must have loaded before the fault is planned, so that the fault hits the
  // offline list.
  await expect(page.getByRole('group').first()).toBeVisible()
  sandbox.faults.plan({ path: service, kind: '503' })
  await page.getByRole('tab', { name: 'Offline' }).click()
  await expect(page.getByRole('button', { name: 'Try again' })).toBeVisible()
  sandbox.faults.clear()
  await page.getByRole('button', { name: 'Try again' }).click()
  const premium = card(page, 'Premium')
  // Read before reactivating, because the card then leaves this list and the locator would find
  // another one or none.
  const title = await premium.getByRole('heading').innerText()
  await premium.getByRole('button', { name: 'Reactivate' }).click()
  await expect(page.getByText('Your listing is online.')).toBeVisible()
  await expect(page.getByText('Your listing is online.')).toBeHidden()
  await page.getByRole('tab', { name: 'Online' }).click()
  // The listing must come back as the first one online.
  await expect(page.getByRole('group').first().getByRole('heading')).toHaveText(title)
  expect(credits).toEqual(before)
})

for (const isOn of [true, false]) {
  test(`${isOn ? 'newer' : 'older'} screens: listings return, at the announced cost`, async ({
    open,
    page,
    sandbox
  }) => {
    const body = JSON.stringify({ name: 'newListingCreation', isOn })
    await sandbox.fetch(new Request('http://localhost:4010/_sandbox/features', { method: 'POST', body }))
    await storeSession(page, sandbox)
    const { credits } = sandbox.signIn('agent.sembrio@example.com').agent
    const before = { ...credits }
    const reactivate = page.getByRole('button', { name: 'Reactivate', exact: true })
    // Completes a reactivation from the choice of tier. The list's buttons may carry the same
    // name, so the last one is taken. Waiting for the message to go keeps the second call from
    // mistaking the first call's message for its own.
    const finish = async () => {
      await reactivate.last().click()
      await page.getByRole('button', { name: 'Confirm', exact: true }).click()
      await expect(page.getByText('Your listing is online.')).toBeVisible()
      await expect(page.getByText('Your listing is online.')).toBeHidden()
    }
    await open('sembrio')
    await page.getByRole('tab', { name: 'Listings' }).click()

    await page.getByRole('tab', { name: 'Offline' }).click()
    await card(page, 'Featured').getByRole('button', { name: 'Reactivate' }).click()
    await expect(page.getByRole('heading', { name: 'Choose a tier' })).toBeVisible()
    await finish()
    // An offline listing returns to the tier it had without any cost.
    expect(credits).toEqual(before)

    await page.getByRole('tab', { name: 'Expired' }).click()
    await card(page, 'Premium').getByRole('button', { name: 'Reactivate' }).click()
    await page.getByRole('button', { name: 'Reactivate now' }).click()
    await page.getByRole('radio', { name: 'Go Standard' }).click()
    await finish()
    // An expired listing has to be paid for: returning as Standard takes two listing credits, from
    // 10 to 8 for example, and no featured ones.
    expect(before.listingCredit - credits.listingCredit).toBe(2)
    expect(credits.featuredCredit).toBe(before.featuredCredit)

    await page.getByRole('tab', { name: 'Dashboard' }).click()
    await expect(page.getByText(String(credits.listingCredit), { exact: true })).toBeVisible()
  })
}

test('an agent who returns to the listings sees that the subscription has ended', async ({ open, page, sandbox }) => {
  await storeSession(page, sandbox, 'few')
  await open('sembrio')
  await page.getByRole('tab', { name: 'Listings' }).click()
  await expect(page.getByRole('group').first()).toBeVisible()
  await page.getByRole('button', { name: 'Upgrade' }).first().click()
  await expect(page.getByRole('radio').first()).toBeVisible()
  // Moves the sandbox's clock by eight days, 691,200 seconds, while the choice of tier is open.
  // The app has to find out when the agent goes back.
  sandbox.clock.forward(8 * 24 * 3600)
  await page.goBack()
  await expect(page.getByText('Your account has expired')).toBeVisible()
  await expect(page.getByRole('button', { name: 'Upgrade' })).toHaveCount(0)
})

test('the list stays as it was after jumping far down and opening a listing', async ({ open, page, sandbox }) => {
  await storeSession(page, sandbox, 'hundreds')
  await open('sembrio')
  await page.getByRole('tab', { name: 'Listings' }).click()
  const titles = page.getByRole('group').getByRole('heading')
  const first = await titles.first().innerText()
  // Puts the pointer over the list, because the wheel scrolls what lies under it.
  await titles.first().hover()
  await page.mouse.wheel(0, 5000)
  // The first title has to leave the document, not just the view, which shows that the jump was
  // long enough.
  await expect(titles.filter({ hasText: first })).toHaveCount(0)
  // Wait until the list has stopped moving.
  await page.waitForTimeout(500)
  // Notes the text and position of titles between 200 and 700 pixels from the top. A title at 150
  // is left out, one at 640 is kept, so cards rendered outside this band can't upset the
  // comparison.
  const places = () =>
    titles.evaluateAll(all =>
      all
        .map(each => ({ text: each.textContent, top: Math.round(each.getBoundingClientRect().top) }))
        .filter(({ top }) => top > 200 && top < 700)
    )
  const before = await places()
  // Aims 10 pixels below the top of the first noted title, so at least one must lie in the band.
  await page.mouse.click(200, before[0]!.top + 10)
  // Makes sure that the listing has opened; going back too early would leave the list instead.
  await expect(page.getByRole('tab', { name: 'Online' })).toBeHidden()
  await page.goBack()
  await expect.poll(places).toEqual(before)
})

/*
 * Checks that a change which times out, but is made later by the service, isn't paid for again
 * when the agent repeats it. `delayMutations` marks requests with a header that makes the sandbox
 * answer with an error and catch up afterwards. The tests share a pattern: note the balance, act,
 * see the uncertain message, wait until the balance or the record changes, act again and find the
 * balance unchanged. Single actions come from the `scenarios` table; reloading, bulk changes and
 * publishing have tests of their own.
 */
import type { Page } from '@playwright/test'
import type { Sandbox } from '@sandbox/createSandbox'
import { usesOf } from '@sandbox/listings/credits'
import { fileFlags } from '@sandbox/sembrio/switches'
import { expect, test } from '../fixtures'
import { button } from './editors'
import { storeSession } from './storeSession'

// Each journey waits until the service has caught up.
test.slow()

/**
 * In milliseconds; long enough for the uncertain message to appear before the change is made.
 */
const DELAY = 4000

/** Simulates gateway timeouts for the next changes, which the service makes later. */
const delayMutations = (page: Page, count = 1, delay = DELAY) =>
  page.route('**/pro/tollick/graphql', async (route, request) => {
    // Queries pass untouched, and so do mutations once the count is used up. With a count of 1,
    // the first attempt is delayed and the second one is answered normally.
    if (count === 0 || !request.postData()?.includes('mutation ')) return route.fallback()
    // Lowered before the first `await`, so that mutations sent at the same time can't all use the
    // same remaining count.
    count -= 1
    await route.fallback({ headers: { ...(await request.allHeaders()), 'x-sandbox-fault': `behind:${delay}` } })
  })

const card = (page: Page, tier: string) => page.getByRole('group').filter({ hasText: tier }).first()
const confirm = (page: Page) => button(page, 'Confirm').click()
const openTab = async (page: Page, name: RegExp) => {
  await page.getByRole('tab', { name }).click()
  // Waits for the switch, so that the next step doesn't press a button on the tab being left.
  await expect(page.getByRole('tab', { name })).toHaveAttribute('aria-selected', 'true')
}
const feature = async (page: Page) => {
  await page.getByRole('radio', { name: 'Go Featured' }).click()
  await button(page, 'Confirm upgrade').click()
  await confirm(page)
}
const readvertise = async (page: Page) => {
  // Use the top of the list, where it is the same listing each time. Further down, another one takes its place.
  await openTab(page, /^Expired/)
  await openTab(page, /^Online/)
  await card(page, 'Standard').getByRole('button', { name: 'Readvertise' }).click()
  await confirm(page)
}
const reactivate = async (page: Page) => {
  await button(page, 'Reactivate').last().click()
  await confirm(page)
}

interface Scenario {
  name: string
  isOlder?: boolean
  /** Goes to the screen with the button. */
  openScreen?: (page: Page) => Promise<unknown>
  /**
   * Serves for both attempts unless `pressAgain` is given, so it has to work from the screen where
   * the first attempt ended.
   */
  press: (page: Page) => Promise<unknown>
  /** Prepares the second attempt. The agent is still where they pressed last. */
  pressAgain?: (page: Page) => Promise<unknown>
  success: string | RegExp
}

const scenarios: Scenario[] = [
  {
    name: 'a listing is readvertised',
    press: readvertise,
    success: 'Your listing is back at the top of its tier.'
  },
  {
    name: 'a listing is extended from its overview',
    openScreen: page => card(page, 'Standard').getByRole('link').click(),
    press: async page => {
      await button(page, 'More actions').last().click()
      await button(page, 'Extend').last().click()
      await confirm(page)
    },
    success: 'Your listing will stay online longer.'
  },
  {
    name: 'a listing is featured',
    openScreen: page => card(page, 'Standard').getByRole('button', { name: 'Upgrade' }).click(),
    press: feature,
    success: 'Your listing has its new tier.'
  },
  {
    name: 'an expired listing comes back from its overview, on the older screens',
    isOlder: true,
    // Goes as far as the screen for reactivating. The steps up to there belong here and not in
    // `press`, because the second attempt starts from that screen.
    openScreen: async page => {
      await openTab(page, /^Expired/)
      await card(page, 'Standard').getByRole('link').click()
      await button(page, 'More actions').last().click()
      await button(page, 'Reactivate').last().click()
      await button(page, 'Reactivate now').click()
    },
    press: reactivate,
    success: 'Your listing is online.'
  }
]

/**
 * Adds up all three kinds of credit, so a test needn't know which kind an action costs. The
 * balance is read from the sandbox, not from the page.
 */
const credits = (sandbox: Sandbox) => {
  const { adCredit, featuredCredit, listingCredit } = sandbox.signIn('agent.sembrio@example.com').agent.credits
  return adCredit + featuredCredit + listingCredit
}

for (const { name, isOlder, openScreen, press, pressAgain = press, success } of scenarios) {
  test(`${name}: a delayed change is paid once, and no message is wrong`, async ({ open, page, sandbox }) => {
    // Has to be set before the app opens, which then shows the older screens.
    if (isOlder) fileFlags(sandbox.world).newListingCreation = false
    await storeSession(page, sandbox)
    await open('sembrio')
    await openTab(page, /^Listings/)
    await openScreen?.(page)
    const before = credits(sandbox)
    // Installed after the screen was opened, so that the one delayed mutation is the payment
    // itself.
    await delayMutations(page)
    await press(page)
    await expect(page.getByText('We can’t confirm yet whether this was done.')).toBeVisible()
    await button(page, 'OK').click()
    // A lower balance is the sign that the service has caught up. Repeating the action earlier
    // would test a different case, the one in the next test.
    await expect.poll(() => credits(sandbox)).toBeLessThan(before)
    const paid = credits(sandbox)
    await pressAgain(page)
    await expect(page.getByText(success)).toBeVisible()
    // The second attempt reports success, yet the balance stays where the late change left it.
    expect(credits(sandbox)).toBe(paid)
  })
}

test('a listing is readvertised late: reloading the page meanwhile doesn’t pay twice', async ({
  open,
  page,
  sandbox
}) => {
  await storeSession(page, sandbox)
  await open('sembrio')
  await openTab(page, /^Listings/)
  const before = credits(sandbox)
  // Thirty seconds leave time for a reload and a second attempt while the first change is still
  // pending.
  await delayMutations(page, 1, 30_000)
  await readvertise(page)
  await expect(page.getByText('We can’t confirm yet whether this was done.')).toBeVisible()
  // Discards what the page holds in memory, so knowledge of the pending change has to survive
  // elsewhere. The route stays in place, but its count is already used up.
  await page.reload()
  await openTab(page, /^Listings/)
  await readvertise(page)
  // This attempt isn't delayed by the route. It is still uncertain, because the first change
  // hasn't been made yet.
  await expect(page.getByText('We can’t confirm yet whether this was done.')).toBeVisible()
  await button(page, 'OK').click()
  // The limit has to exceed the delay of 30 seconds, or polling would give up before the service
  // catches up.
  await expect.poll(() => credits(sandbox), { timeout: 35_000 }).toBeLessThan(before)
  const paid = credits(sandbox)
  await readvertise(page)
  await expect(page.getByText('Your listing is back at the top of its tier.')).toBeVisible()
  expect(credits(sandbox)).toBe(paid)
})

test('many listings are extended: delayed ones are paid once', async ({ open, page, sandbox }) => {
  await storeSession(page, sandbox)
  await open('sembrio')
  await openTab(page, /^Listings/)
  const extend = async () => {
    await button(page, 'Bulk actions').click()
    await button(page, 'Extend').click()
    // Chooses by position, so both runs pick the first three checkboxes; the second run has to
    // meet the same listings for the comparison to mean anything.
    for (const place of [0, 1, 2]) await page.getByRole('checkbox').nth(place).click()
    await button(page, 'Extend').click()
    await confirm(page)
  }
  const { agent } = sandbox.signIn('agent.sembrio@example.com')
  // Counts recorded uses of credit, which shows the number of extensions as well as their price.
  const extended = () => usesOf(sandbox.world, agent).filter(({ activity }) => activity === 'extend').length
  const before = extended()
  // Room for three delayed mutations, as three listings are chosen. The second run then goes
  // through normally.
  await delayMutations(page, 3)
  await extend()
  await expect(page.getByRole('heading', { name: 'Not confirmed yet' })).toBeVisible()
  await expect(page.getByText('We can’t confirm yet whether this was done.')).toHaveCount(3)
  await button(page, 'Close the list').click()
  await expect.poll(extended).toBe(before + 3)
  const paid = credits(sandbox)
  await extend()
  await expect(page.getByText('Listings extended: 3')).toBeVisible()
  // With 5 earlier extensions, for example, both runs together must end at 8 and not at 11, at an
  // unchanged balance.
  expect([extended(), credits(sandbox)]).toEqual([before + 3, paid])
})

test('a draft goes online late: it is paid once, and appears there', async ({ open, page, sandbox }) => {
  fileFlags(sandbox.world).newListingCreation = false
  await storeSession(page, sandbox)
  await open('sembrio')
  await openTab(page, /^Listings/)
  await openTab(page, /^Drafts/)
  await page.getByRole('group').first().getByRole('link').first().click()
  await button(page, 'All steps').click()
  await page.getByRole('radio', { name: /^5\./ }).click()
  await page.getByRole('radio', { name: 'Go Standard' }).click()
  const before = credits(sandbox)
  // Installed just before publishing, so that a mutation sent by the earlier steps can't use up
  // the single delay.
  await delayMutations(page)
  await button(page, 'Publish').click()
  await expect(page.getByText('We can’t confirm yet whether')).toBeVisible()
  await button(page, 'OK').click()
  await expect.poll(() => credits(sandbox)).toBeLessThan(before)
  const paid = credits(sandbox)
  await button(page, 'Publish').click()
  // The second press leads to the Online tab, as after a normal publication, even though the draft
  // had already gone online.
  await expect(page.getByRole('tab', { name: /^Online/ })).toHaveAttribute('aria-selected', 'true')
  expect(credits(sandbox)).toBe(paid)
})

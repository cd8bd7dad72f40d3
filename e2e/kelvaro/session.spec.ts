import type { Page } from '@playwright/test'
import type { Sandbox } from '@sandbox/createSandbox'
import { expect, signIn, signOut, test } from '../fixtures'
import { english } from '../texts'
import { openByLink } from './listingEditor'

test.use({ sandboxOptions: { withdrawsRefreshTokens: true } })
// The app starts up to nine times in a test.
test.slow()

const expectHome = (page: Page) => expect(page.getByTestId('test-home')).toBeVisible()
const expectSignInScreen = (page: Page) =>
  expect(page.getByLabel(english['login.username'], { exact: true })).toBeVisible()
/** Waits for the end of a renewal. Each tab holds a lock until the new session is saved. */
const waitForRenewal = (page: Page) =>
  expect.poll(() => page.evaluate(async () => (await navigator.locks.query()).held?.length)).toBe(0)
const renewals = (sandbox: Sandbox) =>
  sandbox.requests.filter(({ path, method }) => path.endsWith('/jwt/refresh-token') && method === 'POST')

test('the session survives three expiries, in two tabs, with one renewal each', async ({ open, context, sandbox }) => {
  const page = await open('singapore')
  await signIn(page, 'agent.sg')
  const other = await context.newPage()
  await other.goto(page.url())
  await expectHome(other)
  const address = page.url()
  const goBoth = (url: string) => Promise.all([page.goto(url), other.goto(url)])

  for (const expiry of [1, 2, 3]) {
    // Only leave the pages between renewals: an interrupted one would lose the new session.
    await goBoth('about:blank')
    sandbox.clock.forward(3601)
    // At each start, both parts of the app send requests.
    await goBoth(address)
    await expectHome(page)
    await expectHome(other)
    await expect.poll(() => renewals(sandbox).map(({ status }) => status)).toEqual(Array(expiry).fill(200))
    await waitForRenewal(page)
  }
  await page.reload()
  await expectHome(page)
  expect(renewals(sandbox)).toHaveLength(3)
})

test('every tab follows when agents sign out and in', async ({ open, context, sandbox }) => {
  const page = await open('singapore')
  await signIn(page, 'agent.sg')
  const other = await context.newPage()
  await other.goto(page.url())
  await expectHome(other)
  const agent = sandbox.world.agentNamed('agent.sg@example.com')
  await openByLink(other, sandbox.world.listingsOf(agent.id)[0]!)

  await signOut(page)
  await expectSignInScreen(page)
  await expectSignInScreen(other)
  // Otherwise, a reload would open the listing for the next agent.
  await expect(other).toHaveURL(address => address.pathname === '/')

  await signIn(page, 'corporate.sg')
  await expectHome(other)
  const address = other.url()
  await other.goto('about:blank')
  sandbox.clock.forward(3601)
  await other.goto(address)
  await expectHome(other)
  const agentRequests = sandbox.requests.filter(({ path }) => /\/agent-api\/.*\/agent\/\d+$/.test(path))
  expect(agentRequests.at(-1)?.path).toMatch(/510002$/)
})

/*
 * Tests how a session starts, lasts and ends, including rejected accounts, failing services,
 * several tabs and offline use. Most tests sign in through the page or store a session, then
 * disturb it by routing requests in the browser or planning faults in the sandbox. The two differ:
 * routes keep requests from reaching the sandbox, faults are applied by it. Either has to be
 * lifted before the step that is expected to work again.
 */
import type { Page } from '@playwright/test'
import type { Sandbox } from '@sandbox/createSandbox'
import { fileFlags } from '@sandbox/sembrio/switches'
import { expect, test, trackRequests } from '../fixtures'
import { expectSignedIn, expectSignedOut, logIn, logOut } from './logIn'
import { storeSession } from './storeSession'

// Several agents sign in one after the other in each test.
test.slow()

const graphql = '**/sembrio/pro/tollick/graphql'
/**
 * Faults take a plain path, whereas routes take the pattern above.
 */
const graphqlPath = '/sembrio/pro/tollick/graphql'

/**
 * Asks the sandbox directly, without touching the session in the browser.
 */
const nameOf = (sandbox: Sandbox, kind: string) => sandbox.signIn(`${kind}.sembrio@example.com`).agent.fullName

/**
 * Leaves the menu open, so a test that goes on with the same page has to close it first.
 */
async function expectName(page: Page, name: string) {
  await page.getByTestId('navigation-menu-button').click()
  await expect(page.getByRole('navigation', { name: 'Menu' }).getByText(name)).toBeVisible()
}

test('rejected agents see the reason, and another one can sign in at once', async ({ open, page }) => {
  await open('sembrio')
  for (const [kind, reason, button] of [
    ['unverified', 'once your email address is confirmed', 'Cancel'],
    ['consumer', 'This app is for agents', 'OK'],
    ['developer', 'This app is for agents', 'OK'],
    ['expired', 'Your account has expired', 'Back']
  ] as const) {
    await logIn(page, kind)
    await expect(page.getByText(reason)).toBeVisible()
    await page.getByRole('button', { name: button, exact: true }).click()
    // The log-in button has to be back, as the next round starts by pressing it without loading
    // the page again.
    await expectSignedOut(page)
  }
  await logIn(page)
  await expectSignedIn(page)
})

/**
 * Each entry makes the same requests fail in another way: no answer, an error status, or an error
 * inside a response of 200.
 */
const failures: [string, (page: Page) => Promise<unknown>][] = [
  ['no connection', page => page.route(graphql, route => route.abort('connectionfailed'))],
  ['a response of 503', page => page.route(graphql, route => route.fulfill({ status: 503, body: 'Later' }))],
  [
    'an error of the service',
    page =>
      page.route(graphql, route =>
        route.fulfill({ json: { data: null, errors: [{ message: 'x', statusCode: 500, errors: [] }] } })
      )
  ]
]

// One test is created for each entry, so a failure names the kind of fault.
for (const [name, fail] of failures) {
  test(`with ${name} the agent can try again, and stays signed in`, async ({ open, page, sandbox }) => {
    await storeSession(page, sandbox)
    await fail(page)
    await open('sembrio')
    const tryAgain = page.getByRole('button', { name: 'Try again' })
    // The first two presses fail again, and the button must come back each time; the third comes
    // after the route is lifted.
    await tryAgain.click()
    await tryAgain.click()
    await page.unroute(graphql)
    await tryAgain.click()
    await expectSignedIn(page)

    await logOut(page)
    await expectSignedOut(page)
    await fail(page)
    // The second half meets the fault during a fresh sign-in instead of at the start of the app.
    // The route covers only the GraphQL path, so the password itself is still accepted.
    await logIn(page, 'corporate')
    await expect(tryAgain).toBeVisible()
    await page.unroute(graphql)
    await tryAgain.click()
    await expectSignedIn(page)
  })
}

test('after a failed sign-in, another agent can sign in', async ({ open, page, sandbox }) => {
  await storeSession(page, sandbox)
  await page.route(graphql, route => route.fulfill({ status: 503, body: 'Later' }))
  await open('sembrio')
  const logOutButton = page.getByRole('button', { name: 'Log out' })
  const yes = page.getByRole('button', { name: 'YES', exact: true })
  // Logging out has to work from the error screen, where the menu can't be reached.
  await logOutButton.click()
  await yes.click()
  await expectSignedOut(page)
  await logIn(page)
  await logOutButton.click()
  await yes.click()
  await expectSignedOut(page)
  await page.unroute(graphql)
  await logIn(page, 'corporate')
  await expectName(page, nameOf(sandbox, 'corporate'))
})

test('a rejected session signs the agent out only once', async ({ open, page, sandbox }) => {
  await storeSession(page, sandbox)
  // Tracking starts before the app opens, so the requests of the start are included.
  const waitForResponses = trackRequests(page, /tollick\/graphql/)
  await open('sembrio')
  await expectSignedIn(page)
  // A late request of the home screen would be rejected before the press.
  await waitForResponses()
  let starts = 0
  // Count requests, because a page that restarts again at once never fires its "load" event.
  page.on('request', request => request.isNavigationRequest() && starts++)
  sandbox.faults.plan({ path: graphqlPath, kind: '401' })
  // The next request of the open screen is rejected.
  await page.getByTestId('navigation-menu-button').click()
  await expectSignedOut(page)
  await expect(page.getByText('Your session has expired.')).toBeVisible()
  // Cleared before signing in, or the new session could be rejected as well.
  sandbox.faults.clear()
  await logIn(page)
  await expectSignedIn(page)
  expect(starts).toBe(1)
})

test('the log-in button counts once, however often it is pressed', async ({ open, page, sandbox }) => {
  await open('sembrio')
  await page.getByTestId('login-button').dblclick()
  await page.getByLabel('Email address').fill('agent.sembrio@example.com')
  // This password ends in a space and has to be refused, so the form must not trim it.
  await page.getByLabel('Password').fill('Dorvelle1 ')
  await page.getByTestId('submit-login-button').click()
  const signInError = page.getByText('The email address or the password is wrong.')
  await expect(signInError).toBeVisible()
  // The message has to go by itself, before the next attempt.
  await expect(signInError).toHaveCount(0)
  // Empties the sandbox's own list in place, so the refused attempt isn't counted below.
  sandbox.requests.length = 0
  await page.getByLabel('Password').fill('Dorvelle1')
  await page.getByTestId('submit-login-button').dblclick()
  await expectSignedIn(page)
  // The double press may send a single sign-in request.
  expect(sandbox.requests.filter(({ path, method }) => path.endsWith('/jwt/login') && method === 'POST')).toHaveLength(
    1
  )
})

test('every tab follows when agents sign out and in', async ({ open, page, context, sandbox }) => {
  fileFlags(sandbox.world).newListingCreation = false
  await open('sembrio')
  // A second page of the same context shares its storage, as two tabs of one browser do.
  const other = await context.newPage()
  await other.goto(page.url())
  await expectSignedOut(other)
  await logIn(page)
  await expectSignedIn(page)
  // Another agent signs in on a tab that hasn't reacted to the sign-out yet.
  await logIn(other, 'corporate')
  for (const tab of [other, page]) await expectName(tab, nameOf(sandbox, 'corporate'))
  // Closes the menu that expectName left open, so that the tabs can be pressed.
  await page.keyboard.press('Escape')
  // The next agent isn't asked to stay with a listing of the one who has left.
  await page.getByRole('tab', { name: 'Listings' }).click()
  await page.getByRole('button', { name: 'Add a listing' }).click()
  await page.getByRole('radio', { name: 'Rent', exact: true }).click()
  // Dismissing means staying on the page. If the listing begun here still asked before leaving,
  // this tab would stay on it and the last check would fail.
  page.on('dialog', question => question.dismiss())
  // A fresh page also closes the menu left open here, which logOut has to open itself.
  await other.reload()
  await logOut(other)
  await expectSignedOut(other)
  await expectSignedOut(page)
})

test('the next agent finds nothing of the one before', async ({ open, page, sandbox }) => {
  await open('sembrio')
  await logIn(page)
  await expectSignedIn(page)
  // Slow answers are still on their way when the agent logs out; arriving late, they must not put
  // data of the old session back into the storage.
  sandbox.faults.plan({ kind: 'slow:1500' })
  const waitForResponses = trackRequests(page, /\/sembrio\//)
  await logOut(page)
  await expectSignedOut(page)
  // The storage is read only after the late answers have come in.
  await waitForResponses()
  sandbox.faults.clear()
  // Copied into a plain object, which can be passed from the page to the test.
  const left = await page.evaluate(() => ({ ...localStorage }))
  expect(Object.keys(left).filter(key => /AuthToken|AUTH_TOKEN|User$/.test(key))).toEqual([])
  // The keys can look harmless while a value still holds the agent's name, so the contents are
  // searched too.
  expect(JSON.stringify(left)).not.toContain(nameOf(sandbox, 'agent'))
  await logIn(page, 'new')
  await expectName(page, nameOf(sandbox, 'new'))
})

test('logging out works offline', async ({ open, page, context }) => {
  await open('sembrio')
  await logIn(page)
  await expectSignedIn(page)
  await page.getByTestId('navigation-menu-button').click()
  await page.getByRole('button', { name: 'My profile' }).click()
  // The profile has to be on the screen before the connection goes, because it may need to load.
  await expect(page.getByRole('button', { name: 'Log out' })).toBeVisible()
  await context.setOffline(true)
  await page.getByRole('button', { name: 'Log out' }).click()
  await page.getByRole('button', { name: 'YES', exact: true }).dblclick()
  await expectSignedOut(page)
  await context.setOffline(false)
  await logIn(page, 'corporate')
  await expectSignedIn(page)
})

test.describe('with refresh tokens that can only be used once', () => {
  test.use({ sandboxOptions: { withdrawsRefreshTokens: true } })

  test('the session lasts, also with slow services', async ({ open, page, sandbox }) => {
    await open('sembrio')
    sandbox.faults.plan({ kind: 'slow:700' })
    await logIn(page)
    await expectSignedIn(page)
    const address = page.url()
    for (const _ of [1, 2, 3]) {
      // Let a renewal finish, because an interrupted one would lose the new session.
      await page.waitForTimeout(1000)
      await page.waitForLoadState('networkidle')
      // Leaving the app before the clock moves means that it meets the expired session at its next
      // start, not while running. Three rounds show that each renewal stores a token that works
      // for the next.
      await page.goto('about:blank')
      sandbox.clock.forward(3601)
      await page.goto(address)
      await expectSignedIn(page)
    }
  })
})

test('an outdated version shows nothing but the way to a new one', async ({ open, page, sandbox }) => {
  await page.setViewportSize({ width: 320, height: 568 })
  // This account is turned away elsewhere with a message and an "OK" button, so it would show here
  // if the check of the version didn't come first.
  await storeSession(page, sandbox, 'developer')
  await page.route('**/mobile/forceupdate/**', route => route.fulfill({ json: { android: '99.0' } }))
  await open('sembrio')
  await expect(page.getByRole('button', { name: 'Update' })).toBeVisible()
  // The count below would pass at once, so the wait gives a late message the time to add its
  // button.
  await page.waitForTimeout(1000)
  await expect(page.getByRole('button')).toHaveCount(1)
})

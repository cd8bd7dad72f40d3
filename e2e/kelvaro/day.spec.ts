/*
 * Follows an agent through a working day in each Kelvaro market, and checks that a change of
 * language survives lost connections and restarts. The first test moves the sandbox's clock past
 * the life of the token, then cuts and restores the network, and signs out at the end. It judges
 * the session by the sandbox's request log, which it empties just before the reload. The two
 * language tests begin on the Thai sign-in page, one without a connection and one through to the
 * signed-in app.
 */
import { expect, kelvaroMarkets, pressSignOut, signIn, signOut, test } from '../fixtures'
import { english, thai } from '../texts'

for (const [market, country, texts] of kelvaroMarkets) {
  test(`a day in ${market}: the session expires, the network goes and returns, and the agent signs out`, async ({
    open,
    context,
    sandbox
  }) => {
    const page = await open(market)
    const home = page.getByTestId('test-home')
    const widget = page.getByTestId('test-dashboard-listingCount')
    const picture = (name: string) => page.screenshot({ path: `test-results/screens/day-${market}-${name}.png` })
    // Counts POST requests alone, so that a preflight request to the same path can't be taken for
    // a refresh.
    const requestsTo = (path: string) =>
      sandbox.requests.filter(request => request.path === path && request.method === 'POST')

    await signIn(page, `agent.${country}`, texts)
    await expect(widget).toBeVisible()
    // Lets the first start get as far as its message count before the log is emptied, so that its
    // requests don't mix with those of the reload.
    await expect.poll(() => sandbox.requests.map(({ path }) => path)).toContain('/bff/v1/message/count')
    await picture('home')

    // The token has expired, so all parallel requests of the next start are rejected at first.
    sandbox.clock.forward(4000)
    // Empties the array in place, because the sandbox goes on adding to this same array.
    sandbox.requests.length = 0
    await page.reload()
    await expect(widget).toBeVisible()
    // More than one rejection proves that several requests met the expired token. With just one,
    // the limit on refreshes below would show nothing.
    expect(sandbox.requests.filter(({ status }) => status === 401).length).toBeGreaterThan(1)
    // The flavour and the shared packages each refresh the session once, however many requests wait.
    expect(requestsTo('/authentication/v1/jwt/refresh-token').length).toBeLessThanOrEqual(2)

    await context.setOffline(true)
    await expect(page.getByText(texts['login.network_unavailable'])).toBeVisible()
    await picture('offline')
    await context.setOffline(false)
    await page.getByText(texts['common.refresh'], { exact: true }).click()
    await expect(page.getByText(texts['login.network_unavailable'])).toBeHidden()

    await pressSignOut(page, texts)
    await picture('sign-out')
    // Going back must close the question without signing out. The sign-out after it then starts
    // from the beginning.
    await page.goBack()
    await expect(page.getByTestId('alert-dialog')).toBeHidden()
    await signOut(page, texts)
    await expect(page.getByLabel(texts['login.username'], { exact: true })).toBeVisible()
    // There may be no page to go back to, or the app may interrupt the navigation. Such an error
    // doesn't matter, as long as the home screen stays hidden.
    await page.goBack().catch(() => undefined)
    await expect(home).toBeHidden()
  })
}

test('a change of language without a connection shows at once', async ({ open, context }) => {
  const page = await open('thailand')
  await expect(page.getByText(thai['login.welcome'])).toBeVisible()
  const scripts = () => page.evaluate(() => performance.getEntriesByType('resource').map(({ name }) => name))
  // The English texts are in a script of their own, with a name like "en-abc123.js". It must have
  // loaded before the connection is cut, or the change would depend on the network.
  await expect.poll(scripts).toContainEqual(expect.stringMatching(/\/en-\w+\.js$/))
  await context.setOffline(true)
  await page.getByText('English', { exact: true }).click()
  await expect(page.getByText(english['login.welcome'])).toBeVisible()
  await context.setOffline(false)
  await page.reload()
  await expect(page.getByText(english['login.welcome'])).toBeVisible()
})

test('a change of language starts the app again in that language, and keeps the agent signed in', async ({ open }) => {
  const page = await open('thailand')
  await page.getByLabel(thai['login.username'], { exact: true }).fill('agent.th@example.com')
  await page.getByText('English', { exact: true }).click()
  // The typed text is still there.
  await expect(page.getByLabel(english['login.username'], { exact: true })).toHaveValue('agent.th@example.com')
  await page.getByText('ไทย', { exact: true }).click()
  // Only the password is filled in, so the sign-in also depends on the username surviving the
  // second change of language.
  await page.getByLabel(thai['login.password'], { exact: true }).fill('Dorvelle1')
  await page.keyboard.press('Enter')
  await expect(page.getByTestId('test-home')).toBeVisible()
  await page.getByRole('tab', { name: thai['more.title'] }).click()
  await page.getByTestId('test-more-language').click()
  await page.getByText('English', { exact: true }).last().click()
  await expect(page.getByRole('tab', { name: english['home.title'] })).toBeVisible()
  await page.screenshot({ path: 'test-results/screens/day-thailand-english.png' })
  // Shows that the language was stored, and that neither the change nor a restart ends the
  // session.
  await page.reload()
  await expect(page.getByRole('tab', { name: english['home.title'] })).toBeVisible()
})

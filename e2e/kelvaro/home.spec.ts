/*
 * Checks the home screen in each market at the size of a small phone, then in Singapore how it and
 * the other tabs cope with failed requests or no connection, and how its counts lead to the
 * portal's listings page. Faults and the offline mode are switched on once the app has what it
 * should fall back on, be it a stored response or a loaded script. The exception is the first
 * dashboard request, which fails on purpose to bring up the retry.
 */
import { expect, kelvaroMarkets, signIn, test } from '../fixtures'
import { english } from '../texts'

for (const [market, country, texts] of kelvaroMarkets) {
  test(`the home screen in ${market}: the bar hides, past listings have a preview, a link opens and closes`, async ({
    open
  }) => {
    const page = await open(market)
    const picture = (name: string) => page.screenshot({ path: `test-results/screens/home-${market}-${name}.png` })
    await page.setViewportSize({ width: 320, height: 640 })
    await signIn(page, `agent.${country}`, texts)
    const readMore = page.getByTestId('test-dashboard-announcement.cta')
    const tab = page.getByRole('tab', { name: texts['home.title'] })
    await expect(page.getByTestId('test-dashboard-listingCount')).toBeVisible()

    await page.getByTestId('test-listing-filter').click()
    await picture('filter')
    // Each label has its count, which the app finds by the label's text in the service's names.
    await expect(page.getByRole('radio', { name: /\(\d+\)$/ })).toHaveCount(4)
    await page.getByTestId('test-listing-filter-option-2').click()
    await expect(page.getByTestId(/^test-listing-preview-\d/).first()).toBeVisible()
    // Choosing an option must also close the filter, or it would cover the list.
    await expect(page.getByRole('dialog')).toHaveCount(0)
    await picture('past')

    await expect(tab).toBeInViewport()
    // The wheel acts on what is under the pointer, so put it over the content, in the middle of
    // the 320 pixel width.
    await page.mouse.move(160, 400)
    // Scroll in many steps, like a finger. The first ones may coincide with widgets that still grow.
    await expect(async () => {
      await page.mouse.wheel(0, 100)
      // The short timeout makes a failed step end quickly, so that toPass scrolls another 100
      // pixels instead of waiting for a bar that won't move.
      await expect(tab).not.toBeInViewport({ timeout: 500 })
    }).toPass({ timeout: 15_000 })
    await page.mouse.wheel(0, -200)
    await expect(tab).toBeInViewport()

    await readMore.click()
    // The link opens inside the app in a frame, so the heading has to be looked up in the frame's
    // own document.
    await expect(page.locator('iframe').contentFrame().getByRole('heading')).toBeVisible()
    await page.goBack()
    await expect(readMore).toBeVisible()
  })
}

test('without a response, the home screen offers a retry, and shows the last one after a restart', async ({
  open,
  sandbox
}) => {
  const page = await open('singapore')
  const widget = page.getByTestId('test-dashboard-listingCount')
  sandbox.faults.plan({ path: '/bff/v1/dashboard', kind: '500' })
  await signIn(page, 'agent.sg')
  await expect(page.getByText(english['generic.server.error.title'])).toBeVisible()
  await page.screenshot({ path: 'test-results/screens/home-refused.png' })
  sandbox.faults.clear()
  await page.getByTestId('test-home-retry').click()
  await expect(widget).toBeVisible()

  // Without a path the fault isn't tied to one request. The widget can then only come from the
  // response stored after the retry, so this has to follow a successful load.
  sandbox.faults.plan({ kind: 'offline' })
  await page.reload()
  await expect(widget).toBeVisible()
})

test('without a connection, tabs that were never opened can be read and left', async ({ open, context }) => {
  const page = await open('singapore')
  await page.setViewportSize({ width: 320, height: 568 })
  await signIn(page, 'agent.sg')
  const scripts = () => page.evaluate(() => performance.getEntriesByType('resource').map(({ name }) => name))
  // The screens of unopened tabs are separate scripts that load in the background. Wait for this
  // one, or going offline too early would leave its tab without code.
  await expect.poll(scripts).toContainEqual(expect.stringMatching(/\/ToolsScreen[-.]/))
  await context.setOffline(true)
  // Matches the beginning of the name, since a tab's name may go on after its title, for example
  // with a count.
  const press = (name: string) => page.getByRole('tab', { name: new RegExp(`^${name}`) }).click()

  await press(english['listings.tab'])
  const list = page.getByTestId('test-my-listings')
  // A trial run does all checks before a click but doesn't press. It fails if the button is
  // covered or can't be reached on this small screen.
  await list.getByRole('button', { name: english['common.refresh'] }).click({ trial: true })
  // The introduction waits for a connection.
  await press(english['featured_agent.title'])
  await expect(page.getByTestId('test-featured-agent')).toBeVisible()
  await press(english['leads.tab'])
  await expect(page.getByTestId('test-try-again')).toBeVisible()
  await page.goBack()
  await press(english['tools.title'])
  await expect(page.getByTestId('test-tools')).toBeVisible()
})

test('counts on the home screen also open the portal’s listings page with the same filter', async ({
  open,
  sandbox
}) => {
  // Switched on before the app opens and signs in, so that the listings page is the portal's from
  // the start.
  sandbox.switchFeature('agent.sg@example.com', 'listing-management-v3-app', true)
  const page = await open('singapore')
  await signIn(page, 'agent.sg')
  const filters = page.getByTestId('test-listing-management').frameLocator('iframe').locator('#filters')
  await page.getByTestId('test-dashboard-listingCount').getByRole('button', { name: /boost/i }).first().click()
  // The portal's page must receive both parts of the filter behind the pressed count: the active
  // status and the boost.
  await expect(filters).toHaveText('ACT boost_v2')
})

/*
 * Follows a watchlist from its creation to its deletion in each market, then checks links into the
 * market watch and its error states. The first test prepares a listing of another agent as a draft
 * and activates it in the sandbox once the watchlist exists, so that it counts as new for the
 * watching agent. The second starts from a watchlist the sandbox already has and compares the page
 * with the event IDs stored as read.
 */
import { readEventIdsOf, watchlistsOf } from '@sandbox/insights/watchlists'
import { expect, kelvaroMarkets, openAccount, signIn, test } from '../fixtures'
import { english } from '../texts'

for (const [market, ending, texts] of kelvaroMarkets) {
  test(`market watch in ${market}: an agent watches a district, sees a new listing there, and stops watching`, async ({
    open,
    sandbox
  }) => {
    const { world } = sandbox
    const other = world.agentNamed(`few.${ending}@example.com`)
    world.prepareAgent(other)
    const listing = world.listingsOf(other.id)[0]!
    // Held back as a draft without a posting date, so nothing is new in the district until it is
    // activated below.
    Object.assign(listing, { status: 'DRAFT', firstPosted: undefined })
    // Gives the name as the page shows it: the Thai one in Thailand if there is one, otherwise the
    // English one.
    const nameOf = ({ name }: { name: { en: string; th?: string } }) => (ending === 'th' && name.th) || name.en
    const project = world.projects.get(listing.projectId)!
    // Reversed, the widest place comes first, which puts the region before the district.
    const [region, district] = world.placesAbove(project.placeId).reverse().map(nameOf)

    const page = await open(market)
    const shoot = (step: string) => page.screenshot({ path: `test-results/screens/market-watch-${step}-${market}.png` })
    await signIn(page, `new.${ending}`, texts)
    await openAccount(page, texts)
    await page.getByTestId('test-more-market-watch').click()
    await page.getByTestId('test-market-watch-list-empty-cta').click()

    const next = page.getByTestId('test-create-watchlist-primary-button')
    await page.getByPlaceholder(texts['market.watch.create.place']).fill(nameOf(project))
    await page.getByTestId('test-create-watchlist-places').getByRole('button').first().click()
    await next.click()
    // Going one step forward and back must not lose the chosen place.
    await page.goBack()
    await expect(page.getByPlaceholder(texts['market.watch.create.place'])).toHaveValue(nameOf(project))
    await shoot('where')
    // The page asks before it drops the unfinished watchlist. The reload can't finish until that
    // dialog is answered, so it is started without await, and the listener is set up before it.
    const question = page.waitForEvent('dialog')
    const reload = page.reload()
    await (await question).accept()
    await reload

    await openAccount(page, texts)
    await page.getByTestId('test-more-market-watch').click()
    await page.getByTestId('test-market-watch-list-empty-cta').click()
    await page.getByTestId('watchlist-districts').click()
    // Singapore shows its districts directly, the other markets ask for a region first.
    if (ending !== 'sg') {
      await shoot('regions')
      await page.getByRole('radio', { name: region, exact: true }).click()
    }
    await page.getByRole('checkbox', { name: district, exact: true }).click()
    await shoot('districts')
    await page.getByTestId('test-watchlist-places-primary-button').click()
    await next.click()
    await next.click()
    await expect(page.getByTestId('test-watchlist-name')).toHaveValue(district!)
    await shoot('name')
    // The double press must not create two watchlists. A second one would still be there after the
    // deletion at the end, where the list has to be empty.
    await next.dblclick()
    const watchlist = page.getByTestId('test-watchlist-0')
    await expect(watchlist).toContainText(district!)
    await expect(page.getByText(texts['market.watch.created.daily'])).toBeVisible()

    // Changes the sandbox's object directly, as if the other agent had posted just now. The time
    // is later than the watchlist's creation.
    Object.assign(listing, { status: 'ACT', firstPosted: new Date().toISOString() })
    await page.goBack()
    await expect(page.getByTestId('test-more-market-watch-tag')).toHaveText('1')
    await page.getByTestId('test-more-market-watch').click()
    await expect(watchlist).toContainText(texts['market.watch.unread'].replace('{count}', '1'))
    await shoot('list')
    await watchlist.click()
    // Only the end of the test ID is fixed: for listing 1234 it has to end in
    // "notification-1234-new".
    await expect(page.getByTestId(new RegExp(`notification-${listing.id}-new$`))).toBeVisible()
    await shoot('notifications')
    await page.goBack()
    // Opening the updates marks them as read, so the count of 1 has to be gone on return.
    await expect(watchlist).not.toContainText(texts['market.watch.unread'].replace('{count}', '1'))

    await page.getByRole('button', { name: texts['market.watch.delete.name'].replace('{name}', district!) }).click()
    await page.getByRole('button', { name: texts['common.yes'], exact: true }).click()
    await expect(page.getByText(texts['market.watch.empty.title'])).toBeVisible()
  })
}

test('links open the watchlists and the updates of one, and errors are shown', async ({ open, sandbox }) => {
  const agent = sandbox.world.agentNamed('agent.sg@example.com')
  const [watchlist] = watchlistsOf(sandbox.world, agent)
  const page = await open('singapore')
  await signIn(page, 'agent.sg')
  // Encoding keeps the inner address in one piece. Otherwise "&type=" would end the link parameter
  // and become a parameter of the outer address.
  const follow = (path: string) =>
    open('singapore', `/?link=${encodeURIComponent(`http://localhost:4010/marketplace-web/market-watch${path}`)}`)
  // What a link filters out stays unread, even while the app loads the agent's permissions.
  sandbox.faults.plan({ path: '*/agent/entitlements', kind: 'slow:1500' })
  await follow(`?watchlistId=${watchlist!.id}&type=listing_price_change`)
  await expect(page.getByText(english['market.watch.notifications.empty.title'])).toBeVisible()
  // Checked before the next link, which shows the updates unfiltered and may mark them as read.
  expect(readEventIdsOf(sandbox.world, agent).size).toBe(0)
  await follow(`?watchlistId=${watchlist!.id}`)
  await expect(page.getByTestId('test-watchlist-notifications')).toContainText(watchlist!.name)
  await follow('')
  await page.getByTestId('test-market-watch-add-primary-button').click()
  await page.getByTestId('watchlist-stations').click()
  await page.getByTestId('test-watchlist-station').first().click()
  await page.screenshot({ path: 'test-results/screens/market-watch-stations-singapore.png' })
  await page.getByTestId('test-watchlist-stations-primary-button').click()

  const save = page.getByTestId('test-create-watchlist-primary-button')
  await save.click()
  await save.click()
  // Planned only now, because the two presses before just move through the steps and the third one
  // saves.
  sandbox.faults.plan({ path: '/market-watch', kind: 'offline' })
  await save.click()
  await expect(page.getByText(english['market.watch.create.unknown'])).toBeVisible()
  await page.getByRole('button', { name: english['common.close'] }).last().click()
  await page.getByText(english['common.yes.cancel.it']).click()
  await expect(page.getByTestId('market-watch-failure')).toBeVisible()
  // The fault also makes the list behind the form fail, so it has to end before the retry can
  // succeed.
  sandbox.faults.clear()
  await page.getByTestId('market-watch-failure-retry').click()
  await expect(page.getByTestId('market-watch-failure')).toBeHidden()
})

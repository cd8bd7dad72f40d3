import { readEventIdsOf, watchlistsOf } from '../../sandbox/insights/watchlists'
import { expect, kelvaroMarkets, openAccount, signIn, test } from '../fixtures'
import { english } from '../texts'

for (const [market, ending, texts] of kelvaroMarkets) {
  test(`market watch in ${market}: an agent watches a place, sees a new listing there, and stops watching`, async ({
    open,
    sandbox
  }) => {
    const { world } = sandbox
    const other = world.agentNamed(`few.${ending}@example.com`)
    world.prepareAgent(other)
    const listing = world.listingsOf(other.id)[0]!
    Object.assign(listing, { status: 'DRAFT', firstPosted: undefined })
    const { name } = world.projects.get(listing.projectId)!
    const project = (ending === 'th' && name.th) || name.en

    const page = await open(market)
    const shoot = (step: string) => page.screenshot({ path: `test-results/screens/market-watch-${step}-${market}.png` })
    await signIn(page, `new.${ending}`, texts)
    await openAccount(page, texts)
    await page.getByTestId('test-more-market-watch').click()
    await page.getByTestId('test-market-watch-list-empty-cta').click()
    await page.getByPlaceholder(texts['market.watch.create.place']).fill(project)
    await page.getByTestId('test-create-watchlist-places').getByRole('button').first().click()
    await expect(page.getByText(texts['market.watch.create.areas'])).toBeVisible()
    await shoot('create')
    await page.getByRole('button', { name: texts['market.watch.create.save'], exact: true }).dblclick()
    const watchlist = page.getByTestId('test-market-watch').getByRole('button', { name: project }).first()
    await expect(watchlist).toBeVisible()

    Object.assign(listing, { status: 'ACT', firstPosted: new Date().toISOString() })
    await page.goBack()
    await expect(page.getByTestId('test-more-market-watch-tag')).toHaveText('1')
    await page.getByTestId('test-more-market-watch').click()
    await expect(watchlist).toContainText(texts['market.watch.unread'].replace('{count}', '1'))
    await shoot('list')
    await watchlist.click()
    await expect(page.getByTestId(new RegExp(`notification-${listing.id}-new$`))).toBeVisible()
    await shoot('notifications')
    await page.goBack()
    await expect(watchlist).not.toContainText(texts['market.watch.unread'].replace('{count}', '1'))

    await page.getByRole('button', { name: texts['market.watch.delete.name'].replace('{name}', project) }).click()
    await page.getByRole('button', { name: texts['common.yes'], exact: true }).click()
    await expect(page.getByText(texts['market.watch.empty.title'])).toBeVisible()
  })
}

test('links open the watchlists and the updates of one, and errors are shown', async ({ open, sandbox }) => {
  const agent = sandbox.world.agentNamed('agent.sg@example.com')
  const [watchlist] = watchlistsOf(sandbox.world, agent)
  const page = await open('singapore')
  await signIn(page, 'agent.sg')
  const follow = (path: string) =>
    open('singapore', `/?link=${encodeURIComponent(`http://localhost:4010/marketplace-web/market-watch${path}`)}`)
  // What a link filters out stays unread, even while the app loads the agent's permissions.
  sandbox.faults.plan({ path: '*/agent/entitlements', kind: 'slow:1500' })
  await follow(`?watchlistId=${watchlist!.id}&type=listing_price_change`)
  await expect(page.getByText(english['market.watch.notifications.empty.title'])).toBeVisible()
  expect(readEventIdsOf(sandbox.world, agent).size).toBe(0)
  await follow(`?watchlistId=${watchlist!.id}`)
  await expect(page.getByTestId('test-watchlist-notifications')).toContainText(watchlist!.name)
  await follow('')
  await page.getByTestId('test-market-watch-add-primary-button').click()
  await page.getByTestId('test-watchlist-area').nth(1).click()

  const save = page.getByTestId('test-create-watchlist-primary-button')
  sandbox.faults.plan({ path: '/market-watch', kind: 'offline' })
  await save.click()
  await expect(page.getByText(english['market.watch.create.unknown'])).toBeVisible()
  await page.goBack()
  await expect(page.getByTestId('market-watch-failure')).toBeVisible()
  sandbox.faults.clear()
  await page.getByTestId('market-watch-failure-retry').click()
  await expect(page.getByTestId('market-watch-failure')).toBeHidden()
})

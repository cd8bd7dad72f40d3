/*
 * Selects several listings at once to take them down or repost them, and checks the result in the
 * page, in the sandbox's listings and in the agent's credits. A selection starts from the menu of
 * one card, grows by pressing others and ends with an action in the footer, with Back or with a
 * move to another tab. The tests read the ids from the cards on display, because these link what
 * is pressed in the page to the listings in the world. Both reposting tests also count the
 * requests, as a repeated one could be paid twice.
 */
import type { Page } from '@playwright/test'
import { expect, kelvaroMarkets, signIn, test } from '../fixtures'
import { cardOf, cards, chooseAction, idsOf, openListings } from './cards'

const [, , texts] = kelvaroMarkets[0]
const title = (page: Page) => page.getByTestId('test-multiselect-header-title')
const footer = (page: Page, action: string) => page.getByTestId(`test-my-listings-floating-footer-${action}-cta`)
const picture = (page: Page, name: string) => page.screenshot({ path: `test-results/screens/bulk-${name}.png` })

async function selectMultiple(page: Page, id: number) {
  await chooseAction(cardOf(page, id), 'select-multiple')
  await expect(title(page)).toHaveText(texts['listings.select_listing(s)'])
}

test('of thousands of listings, all but one are taken down; several are reposted, and some fail', async ({
  open,
  sandbox
}) => {
  const { world, clock } = sandbox
  const agent = world.agentNamed('thousands.sg@example.com')
  // This is a function because the statuses change during the test; each call gives the listings
  // that are active at that moment.
  const active = () => world.listingsOf(agent.id).filter(({ status }) => status === 'ACT')
  const page = await open('singapore')
  await signIn(page, 'thousands.sg')
  await openListings(page)

  const [first, second] = (await idsOf(page)) as [number, number]
  await selectMultiple(page, first)
  await expect(page.getByRole('tablist')).toBeHidden()
  await picture(page, 'selection')

  await page.getByTestId('test-multiselect-header-ok-cta').click()
  // Although the agent has thousands of listings, the selection stops at 100. Taking the second
  // card out again leaves the 99 that are deactivated below.
  await page.getByTestId('test-multiselect-header-ok-cta').click()
  await page.getByTestId('alert-dialog').getByRole('button', { name: texts['common.ok'] }).click()
  await expect(title(page)).toHaveText('100 selected')
  await cardOf(page, second).getByTestId('test-listing-card-select').click()
  await expect(title(page)).toHaveText('99 selected')

  // The array keeps the listings that were active, but its elements are the world's own objects.
  // Their status can therefore be read again after the deactivation to count those that have gone.
  const before = active()
  await footer(page, texts['listings.deactivate']).click()
  const dialog = page.getByTestId('alert-dialog')
  await expect(dialog).toContainText('99 listings')
  await picture(page, 'deactivation')
  await dialog.getByRole('button', { name: texts['common.ok'] }).click()
  await expect(page.getByRole('tablist')).toBeVisible()
  await expect(cardOf(page, first)).toBeHidden()
  await expect(cardOf(page, second)).toBeVisible()
  const gone = before.filter(({ status }) => status !== 'ACT')
  // The first card started the selection and must be gone, while the second was taken out and must
  // stay active.
  expect([gone.length, world.listings.get(first)!.status, world.listings.get(second)!.status]).toEqual([
    99,
    'EXP',
    'ACT'
  ])

  await expect(cards(page).nth(3)).toBeVisible()
  const chosen = (await idsOf(page)).slice(0, 3) as [number, number, number]
  // The sandbox's clock is used instead of the machine's, so that the ages agree with the time by
  // which the sandbox works.
  const daysAgo = (days: number) => new Date(clock.now() - days * 24 * 3600_000).toISOString()
  // The list keeps its order when it reloads, so that nothing moves under a press.
  for (const listing of active()) listing.lastPosted = daysAgo(4)
  // The chosen three get ages of one, two and three days and all others four, so the newest come
  // first in the same order as on display.
  for (const [place, id] of chosen.entries()) world.listings.get(id)!.lastPosted = daysAgo(place + 1)
  const credits = agent.credits.adCredit
  await selectMultiple(page, chosen[0])
  for (const id of chosen.slice(1)) await cardOf(page, id).getByTestId('test-listing-card-select').click()
  await expect(title(page)).toHaveText('3 selected')
  await footer(page, texts['ad_product.repost']).click()
  const repost = page.getByTestId('test-bulk-repost-cta')
  await expect(repost).toBeEnabled()
  await picture(page, 'repost')
  // One of the three is reposted elsewhere at the same time.
  world.listings.get(chosen[0])!.lastPosted = daysAgo(0)
  // The page still offers all three, but the first has just become fresh in the world. Two are
  // therefore reposted and one is refused, and the double press must still send a single request.
  await repost.dblclick()

  await expect(page.getByTestId('test-repost-partial-success-title')).toHaveText('1 listing couldn’t be reposted')
  await picture(page, 'result')
  const sent = sandbox.requests.filter(({ method, path }) => method === 'POST' && path.endsWith('/bulkRepost'))
  expect(sent).toHaveLength(1)
  // The amount is taken from the agent's real credits, so the text in the page is compared with
  // what was actually paid.
  const used = credits - agent.credits.adCredit
  expect(used).toBeGreaterThan(1)
  await expect(page.getByTestId('test-bulk-repost-credits')).toHaveText(`Used: ${used} credits`)
  const isFresh = (id: number) => Date.parse(world.listings.get(id)!.lastPosted!) > clock.now() - 3600_000
  // All three are fresh by now: two through this request and one through the repost made
  // elsewhere.
  expect(active().filter(({ id }) => isFresh(id) && chosen.includes(id))).toHaveLength(3)
  await page.getByTestId('test-ad-product-back-to-listings-cta').click()
  await expect(page.getByRole('tablist')).toBeVisible()
  await expect(cards(page).first()).toBeVisible()
})

test('Back and other tabs end the selection', async ({ open }) => {
  const page = await open('singapore')
  await signIn(page, 'agent.sg')
  const tab = page.getByRole('tab', { name: texts['listings.tab'] })
  await tab.click()
  await expect(cards(page).first()).toBeVisible()
  const [first] = (await idsOf(page)) as [number]
  await selectMultiple(page, first)
  await page.goBack()
  await expect(title(page)).toBeHidden()
  await expect(tab).toBeVisible()

  await selectMultiple(page, first)
  // Calling pushState changes the address without any event, so popstate is dispatched by hand to
  // make the app notice the move, as it would with the browser's own buttons.
  await page.evaluate(() => {
    history.pushState(null, '', '/Home?link=')
    dispatchEvent(new PopStateEvent('popstate'))
  })
  await expect(page.getByTestId('test-home')).toBeVisible()
  await expect(tab).toBeVisible()
})

test('a repost with a lost response isn’t reported as failed, and is paid once', async ({ open, sandbox }) => {
  const agent = sandbox.world.agentNamed('agent.sg@example.com')
  // With a last repost in 1970, none of the listings can be refused for having been reposted
  // recently.
  for (const listing of sandbox.world.listingsOf(agent.id)) listing.lastPosted = new Date(0).toISOString()
  const page = await open('singapore')
  await signIn(page, 'agent.sg')
  await openListings(page)
  const [first, second] = (await idsOf(page)) as [number, number]
  await selectMultiple(page, first)
  await cardOf(page, second).getByTestId('test-listing-card-select').click()
  await footer(page, texts['ad_product.repost']).click()
  const repost = page.getByTestId('test-bulk-repost-cta')
  await expect(repost).toBeEnabled()

  const credits = agent.credits.adCredit
  sandbox.faults.plan({ path: '/ads-products/api/v1/listing/bulkRepost', kind: 'lost', times: 1 })
  await repost.click()
  await expect(page.getByText(texts['payment.outcome_unknown'])).toBeVisible()
  await expect(page.getByRole('tablist')).toBeVisible()
  // The credits have fallen although no response arrived, so the repost did take place. That is
  // why the page must call the outcome unknown and not failed.
  expect(agent.credits.adCredit).toBeLessThan(credits)
  // A second request would mean that the app had tried again by itself, at the risk of paying
  // twice.
  expect(sandbox.requests.filter(({ path }) => path.endsWith('/bulkRepost'))).toHaveLength(1)
})

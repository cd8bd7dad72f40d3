/*
 * Walks through the screens in Singapore on which agents spend credits or see what they got for
 * them: campaigns, slots, boosts, credits and listing performance. The tests look at going back, a
 * lost connection, a change of agent on one phone, and purchases after which nothing loads. What
 * was really paid is read from the agent's credits or the request log in the sandbox, not from the
 * page. Going back depends on the browser's history, so each step forward needs its own step back,
 * and a changed order of steps would end on another screen.
 */
import type { Page } from '@playwright/test'
import { expect, openAccount, signIn, signOut, test } from '../fixtures'
import { english } from '../texts'
import { openCard } from './cards'

// Outside a test, this call triples the time limit of every test in the file.
test.slow()

const username = 'agent.sg@example.com'
const picture = (page: Page, name: string) => page.screenshot({ path: `test-results/screens/paid-${name}.png` })
/**
 * If an earlier screen still has a button with this name in the document, the last match is the
 * one on the newer screen.
 */
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).last()
const slots = (page: Page) => page.getByTestId('test-featured-agent-card')
/**
 * A slot counts as free if its card contains no state element. Pressing it elsewhere in the file
 * relies on at least one such card.
 */
const freeSlot = (page: Page) =>
  slots(page)
    .filter({ hasNot: page.getByTestId('test-slot-state') })
    .first()
const slotTab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true })

test('every screen of a campaign leads back to the one before', async ({ open, sandbox }) => {
  const { world } = sandbox
  // The listing's only campaign has ended.
  const listing = world.listingsOf(world.agentNamed(username).id).find(({ status }) => status === 'ACT')!
  const page = await open('singapore')
  await signIn(page, 'agent.sg')
  const block = (await openCard(page, listing)).getByTestId('test-listing-card-promote-block')
  await block.click()
  const setUp = button(page, english['promote_listing.set_up'])
  const banner = page.getByTestId('test-promoted-listing-campaign-action-banner')

  await banner.click()
  await expect(page.getByText(english['promote_listing.onboarding.title_1'])).toBeVisible()
  await page.goBack()
  // This press also proves that going back worked, since it waits for an element of the campaign
  // screen. The past campaigns are two levels deep and therefore need two steps back.
  await page.getByTestId('test-past-campaign').click()
  await page.getByTestId('test-past-campaign-item').click()
  await expect(page.getByText(english['promote_listing.report.total'])).toBeVisible()
  await page.goBack()
  await expect(page.getByTestId('test-past-campaign-item')).toBeVisible()
  await page.goBack()
  await page.getByTestId('test-promote-faq').click()
  await expect(page.getByText(english['promote_listing.faq.general.2.question.ac'])).toBeVisible()
  await page.goBack()

  // From here the path is campaign, budget, summary. The three steps back must pass the same
  // screens in reverse and end at the card in the list.
  await setUp.click()
  await button(page, english['common.next']).click()
  await expect(page.getByTestId('test-summary-CAMPAIGN_DURATION')).toBeVisible()
  await page.goBack()
  await expect(button(page, english['common.next'])).toBeVisible()
  await page.goBack()
  await expect(setUp).toBeEnabled()
  await page.goBack()
  await expect(block).toBeVisible()
})

test('every screen of a slot leads back to the one before', async ({ open, sandbox }) => {
  // This is the agent's own object and not a copy, so the assignments below change the balance in
  // the sandbox.
  const { credits } = sandbox.world.agentNamed(username)
  // With 10 prime credits the tab offers to learn more and to contact the account manager. The
  // slots are tried only after the balance is raised to 1000.
  credits.primeCredit = 10
  const page = await open('singapore')
  await signIn(page, 'agent.sg')
  await page.getByRole('tab', { name: english['featured_agent.title'] }).click()
  await expect(page.getByTestId('test-featured-agent-learn-more')).toBeVisible()
  await page.goBack()
  await page.getByTestId('test-contact-account-manager').click()
  await expect(page.getByTestId('test-account-manager-close')).toBeVisible()
  await page.goBack()
  await expect(page.getByTestId('test-account-manager-close')).toBeHidden()

  credits.primeCredit = 1000
  const book = page.getByTestId('test-confirm-duration-button')
  await slotTab(page, english['featured_agent.tab.condo']).click()
  // Covers a slot that can be booked now and one that opens later. The button must be enabled on
  // both before going back.
  for (const slot of [freeSlot(page), slots(page).filter({ hasText: /Opens/ }).first()]) {
    await slot.click()
    await expect(book).toBeEnabled()
    await page.goBack()
    await expect(book).toBeHidden()
  }

  // Only appointed agents can be featured for a new launch.
  await slotTab(page, english['featured_agent.tab.new_launches']).click()
  await freeSlot(page).click()
  await book.click()
  const appointed = page.getByTestId('test-confirm-authorisation-button')
  await expect(appointed).toBeVisible()
  await picture(page, 'appointed')
  await page.goBack()
  await expect(appointed).toBeHidden()
  // The first visit to the question only tests the way back. This second one goes on to the
  // confirmation with the price, which is then cancelled.
  await book.click()
  await appointed.click()
  await expect(page.getByTestId('alert-dialog')).toContainText('prime credits')
  await button(page, english['common.cancel']).click()
  await page.goBack()
  await expect(slots(page).first()).toBeVisible()
  // Everything up to the last confirmation was pressed, so an unchanged balance shows that none of
  // it books early.
  expect(credits.primeCredit).toBe(1000)
})

test('offline, nothing is on sale for 0, and one press reloads the prices', async ({ open, context, sandbox }) => {
  const { world, faults } = sandbox
  const agent = world.agentNamed(username)
  // A copy, because a purchase would change agent.credits itself and the comparison at the end
  // would then hold for any amount.
  const before = { ...agent.credits }
  // Skip the first listings, which have had campaigns.
  const [listing, other] = world
    .listingsOf(agent.id)
    .filter(({ status }) => status === 'ACT')
    .slice(6)
    .filter(({ products }) => products.length === 0)
  const page = await open('singapore')
  // The plan has neither a path nor a limit, so it isn't confined to one request, while setOffline
  // also tells the page that the network is gone.
  const disconnect = async () => {
    faults.plan({ kind: 'offline' })
    await context.setOffline(true)
  }
  // The faults go first: requests that the app sends as soon as it is online again would otherwise
  // still meet them.
  const connect = async () => {
    faults.clear()
    await context.setOffline(false)
  }
  const expectNoPrice = async (name: string) => {
    await picture(page, `offline-${name}`)
    // Finds a price of nothing, such as "0 ad credits", "0.00 credit" or "S$0.00". "10 credits"
    // doesn't match, because a digit stands before the 0, and neither does "S$0.50", because more
    // of the number follows.
    const free = /(^|[^\d.,])0(\.00)? (ad |prime )?credit|S\$ ?0(\.00)?(?![\d.])/i
    // innerText leaves out scripts and hidden elements, so only text that the agent could see is
    // searched.
    await expect(page.locator('body')).not.toHaveText(free, { useInnerText: true })
  }
  await signIn(page, 'agent.sg')
  // Open the screen once, so that its script is loaded.
  await (await openCard(page, other!)).getByTestId('test-listing-card-promote-block').click()
  await page.getByTestId('test-promote-faq').waitFor()
  await page.goBack()
  const card = await openCard(page, listing!)

  await disconnect()
  await card.getByTestId('test-listing-card-promote-block').click()
  // The whole button must be on the screen without scrolling, hence the ratio of 1.
  await expect(page.getByTestId('campaign-retry')).toBeInViewport({ ratio: 1 })
  await expect(button(page, english['promote_listing.set_up'])).toBeDisabled()
  await expectNoPrice('campaign')
  await connect()
  await page.getByTestId('campaign-retry').click()
  // Pressing waits until the button is enabled, so this shows that a single retry brought the
  // prices back.
  await button(page, english['promote_listing.set_up']).click()
  await button(page, english['common.next']).click()
  const start = button(page, english['promote_listing.start'])
  await expect(start).toBeEnabled()
  // The connection is cut only after the summary is ready to pay, so it is the payment itself that
  // fails.
  await disconnect()
  await start.click()
  await expect(page.getByText(english['payment.offline'])).toBeVisible()
  await expectNoPrice('summary')
  await connect()
  // Wait for each screen before going back, as an agent would.
  for (const name of ['common.next', 'promote_listing.set_up'] as const) {
    await page.goBack()
    await expect(button(page, english[name])).toBeVisible()
  }
  await page.goBack()

  const tile = card.getByTestId('test-listing-card-ad-product-boost-v2')
  const book = page.getByTestId('test-ad-product-book')
  // Like the campaign above, the boost is opened once with a connection, so that the next visit
  // tests missing data and not a missing script.
  await tile.click()
  await expect(book).toBeEnabled()
  await page.goBack()
  await disconnect()
  await tile.click()
  // Either the button or the price may appear without a connection. If both do, first() keeps the
  // locator from failing on two matches.
  await expect(book.or(page.getByTestId('ad-product-price')).first()).toBeVisible()
  // Leaves time for a price of 0 that would appear only after the requests have failed.
  await page.waitForTimeout(1000)
  await expectNoPrice('boost')
  await connect()
  await page.goBack()
  // The tabs come back at the top of the list.
  await tile.hover()
  // The wheel acts on what is under the mouse, which the hover has just placed over the list.
  await page.mouse.wheel(0, -2000)

  await openAccount(page)
  await page.getByTestId('test-more-buy-ad-credits').click()
  await page.getByTestId('test-ad-credit-checkout').waitFor()
  await page.goBack()
  await disconnect()
  await page.getByTestId('test-more-buy-ad-credits').click()
  await expectNoPrice('credits')
  await connect()
  await page.goBack()
  // Also rules out that the start pressed offline was kept and paid later, once the connection was
  // back.
  expect(agent.credits).toEqual(before)
})

test('feedback survives a restart, and the next agent on the phone sees nothing of the first', async ({
  open,
  context,
  sandbox
}) => {
  const { world } = sandbox
  sandbox.switchFeature(username, 'unifiedLPI', false)
  const listing = world.listingsOf(world.agentNamed(username).id).filter(({ status }) => status === 'ACT')[8]
  // An init script runs before the app's own scripts on every load, so the tour stays away after
  // the reload below as well.
  await context.addInitScript(() => {
    localStorage.setItem('listing_performance_tour', JSON.stringify({ isCompleted: true }))
  })
  const page = await open('singapore')
  await signIn(page, 'agent.sg')
  const impressions = page.getByTestId('test-impressions-count')
  const comment = page.getByTestId('test-lpi-feedback-comment')
  // The result isn't used, because the test relies on open navigating the page it already has.
  await open('singapore', `/ListingPerformance?listingId=${listing!.id}&link=?link=`)
  await page.getByTestId('test-lpi-feedback-negative').click()
  await comment.fill('Too small')
  // The comment hasn't been sent, so after the reload it can only come from what the app has kept
  // on the device.
  await page.reload()
  await page.getByTestId('test-lpi-resume-feedback').click()
  await expect(comment).toHaveValue('Too small')
  await page.getByTestId('test-bottom-modal-close-icon').click()

  // A range of days that isn't applied changes nothing.
  const days = page.getByTestId('lpi-date-button')
  const label = await days.textContent()
  await days.click()
  await page.getByRole('radio', { name: english['datePicker.custom'] }).click()
  await expect(page.getByTestId('lpi-date-apply')).toBeVisible()
  // Leaves the choice of days without pressing apply, so the button must show the same label as
  // before.
  await page.goBack()
  await expect(days).toHaveText(label!)
  await expect(impressions).toHaveText(/\d/)
  await page.goBack()
  await expect(impressions).toBeHidden()

  // The first agent selects a budget, and searches for a slot.
  await (await openCard(page, listing!)).getByTestId('test-listing-card-promote-block').click()
  await button(page, english['promote_listing.set_up']).click()
  const budget = page.getByTestId('test-promote-budget-value').first()
  // The usual budget is noted before three presses raise it. The second agent must later see this
  // value and not the raised one.
  const usual = await budget.textContent()
  for (let presses = 0; presses < 3; presses++) await page.getByTestId('test-promote-budget-value-plus').click()
  await expect(budget).not.toHaveText(usual!)
  await page.goBack()
  await page.goBack()
  await page.getByRole('tab', { name: english['featured_agent.title'] }).click()
  await page.getByTestId('test-featured-agent-maybe-later').click()
  // The first agent has a booked slot on the screen. For the next agent the count of slots must be
  // 0.
  await expect(slots(page).first()).toContainText(english['featured_agent.card.booked'])
  await signOut(page)

  const next = world.agentNamed('few.sg@example.com')
  // An unusual amount, so that a balance left over from the first agent can't pass for this one.
  next.credits.primeCredit = 777
  await signIn(page, 'few.sg')
  const own = world.listingsOf(next.id).find(({ status }) => status === 'ACT')
  await page.getByRole('tab', { name: english['featured_agent.title'] }).click()
  await picture(page, 'second-slots')
  await expect(page.getByTestId('test-prime-credits').first()).toHaveText('777')
  await expect(slots(page)).toHaveCount(0)
  const block = (await openCard(page, own!)).getByTestId('test-listing-card-promote-block')
  await block.click()
  // For this agent, it is the first campaign.
  await expect(page.getByText(english['promote_listing.onboarding.title_1'])).toBeVisible()
  await page.goBack()
  const setUp = button(page, english['promote_listing.set_up'])
  await setUp.click()
  await expect(budget).toHaveText(usual!)
  await page.goBack()
  await expect(setUp).toBeEnabled()
  await page.goBack()
  await expect(block).toBeVisible()
  // Open a link to the first agent's listing, without a restart.
  await page.evaluate(id => {
    // pushState changes the address without an event, so popstate is sent by hand to make the app
    // read it. A normal load would clear the memory, and with it the leftovers of the first agent
    // that this step looks for.
    history.pushState(null, '', `/ListingPerformance?shared=1&listingId=${id}&link=?link=`)
    dispatchEvent(new PopStateEvent('popstate'))
  }, listing!.id)
  await expect(page.getByTestId(/^lpi-(.+-)?failed$/).first()).toBeVisible()
  await picture(page, 'second-performance')
  // The first agent saw a number here. A dash shows that the figures weren't taken over from that
  // visit.
  await expect(impressions).toHaveText('–')
  await expect(page.getByTestId('test-lpi-resume-feedback')).toBeHidden()
})

test('a boost and a campaign count even if nothing loads afterwards', async ({ open, sandbox }) => {
  const { world, faults, requests } = sandbox
  const listing = world.listingsOf(world.agentNamed(username).id).filter(({ status }) => status === 'ACT')[8]!
  // Counts when it is called, so the two results at the end cover the whole test.
  const countRequests = (path: string) =>
    requests.filter(({ method, path: own }) => method === 'POST' && own.endsWith(path)).length
  const page = await open('singapore')
  await signIn(page, 'agent.sg')
  const card = await openCard(page, listing)
  // Breaks what the app reads after a purchase, while the two requests that pay still succeed. The
  // plans have no limit and hold until faults.clear().
  const failReading = () => {
    for (const path of [
      '/bff/v1/listingManagement',
      '/ads-products/api/v1/agent/credits',
      '/monetization/*/listingStatuses'
    ])
      faults.plan({ path, kind: '500' })
  }
  await card.getByTestId('test-listing-card-promote-block').click()
  await button(page, english['promote_listing.set_up']).click()
  await button(page, english['common.next']).click()
  const start = button(page, english['promote_listing.start'])
  await expect(start).toBeEnabled()
  // Must follow the check of the button, because the screen needs these same sources to show its
  // price.
  failReading()
  // The second press comes before an answer can have changed the screen, so it would pay again if
  // the app allowed it.
  await start.dblclick()
  await expect(page.getByTestId('test-global-snackbar')).toContainText('Your listing is promoted until')
  // The boost screen has to load normally first. That is why the faults are cleared here and
  // planned again before its own double press.
  faults.clear()

  await card.getByTestId('test-listing-card-ad-product-boost-v2').click()
  const book = page.getByTestId('test-ad-product-book')
  await expect(book).toBeEnabled()
  failReading()
  await book.dblclick()
  await expect(page.getByText(english['ad_product.confirmed_once'])).toBeVisible()
  await expect(book).toBeHidden()
  expect([countRequests('/campaign'), countRequests('/listing/product/activate')]).toEqual([1, 1])
})

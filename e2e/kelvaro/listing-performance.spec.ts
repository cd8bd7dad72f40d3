/*
 * Drives the performance screen of a listing: its figures and date ranges, the price change it
 * recommends, its feedback form, its introductory tour and its recovery from failed requests. Most
 * visits go through `openLink`, which changes the address inside the running app, so the session
 * and whatever the app holds in memory stay in place. Sandbox data is arranged before the app
 * opens, while faults are planned just before the step they are meant to hit. A digit in the
 * impressions count serves throughout as the sign that the figures have loaded.
 */
import type { Page } from '@playwright/test'
import type { Sandbox } from '@sandbox/createSandbox'
import { expect, kelvaroMarkets, signIn, signOut, test } from '../fixtures'
import { english } from '../texts'

/** Returns one of the agent's active listings, which costs more than all its neighbours. */
function overpricedListing({ world }: Sandbox, username: string) {
  const [listing, ...others] = world.listingsOf(world.agentNamed(username).id).filter(({ status }) => status === 'ACT')
  // Neighbours are active listings of any agent with the same type, place and number of bedrooms.
  const neighbours = world.listings.where(
    ({ id, status, type, placeId, bedrooms }) =>
      id !== listing!.id &&
      status === 'ACT' &&
      type === listing!.type &&
      placeId === listing!.placeId &&
      bedrooms === listing!.bedrooms
  )
  // One more listing of the agent is turned into a neighbour, so there is something to compare
  // with even if none was found. At a price of 500,000 the neighbours get 400,000. The objects are
  // changed in place, so this has to run before the app loads them.
  for (const each of [...neighbours, ...others.slice(0, 1)]) {
    Object.assign(each, {
      type: listing!.type,
      placeId: listing!.placeId,
      bedrooms: listing!.bedrooms,
      price: Math.round(listing!.price * 0.8)
    })
  }
  return listing!
}

const linkTo = (id: number) => `/ListingPerformance?listingId=${id}&link=?link=`
/**
 * `pushState` alone fires no event, so `popstate` is dispatched by hand to make the app's router
 * notice the new address. `page.goto` would load the whole app again instead.
 */
const openLink = (page: Page, link: string) =>
  page.evaluate(address => {
    history.pushState(null, '', address)
    dispatchEvent(new PopStateEvent('popstate'))
  }, link)

for (const [market, ending, texts] of kelvaroMarkets) {
  test(`${market}: an agent views a listing’s performance, and adjusts its price`, async ({
    open,
    context,
    sandbox
  }) => {
    const username = `agent.${ending}@example.com`
    sandbox.switchFeature(username, 'unifiedLPI', false)
    const listing = overpricedListing(sandbox, username)
    // Init scripts run before the page's own scripts, so the app already finds the tour completed
    // at its first start and doesn't lay it over the buttons used below.
    await context.addInitScript(() => {
      localStorage.setItem('listing_performance_tour', JSON.stringify({ isCompleted: true }))
    })
    const page = await open(market)
    const picture = (name: string) =>
      page.screenshot({ path: `test-results/screens/performance-${ending}-${name}.png` })
    await signIn(page, `agent.${ending}`, texts)

    // Open the performance from the card, and go back.
    await page.getByRole('tab', { name: texts['listings.tab'] }).click()
    await page.getByTestId('test-listing-performance-button').first().click()
    const impressions = page.getByTestId('test-impressions-count')
    await expect(impressions).toHaveText(/\d/)
    await page.goBack()
    await expect(impressions).toBeHidden()

    await openLink(page, linkTo(listing.id))
    await expect(impressions).toHaveText(/\d/)
    await expect(page.getByTestId('lpi-plot').locator('svg')).toBeVisible()
    await picture('week')
    // Kept for comparison: after the change to thirty days, a digit alone could still be the old
    // week's figure.
    const week = await impressions.textContent()

    // Select thirty days, then a custom range.
    await page.getByTestId('lpi-date-button').click()
    await page.getByRole('radio', { name: texts['datePicker.past30Days'] }).click()
    await expect(page.getByTestId('lpi-date-button')).toHaveText(texts['datePicker.past30Days'])
    await expect(impressions).toHaveText(/\d/)
    await expect(impressions).not.toHaveText(week!)
    await page.getByTestId('lpi-date-button').click()
    await page.getByRole('radio', { name: texts['datePicker.custom'] }).click()
    await page.getByTestId('lpi-date-clear').click()
    await expect(page.getByTestId('lpi-date-apply')).toBeDisabled()
    // The whole previous month has passed, whereas the 10th or 15th of the current one may still
    // lie ahead.
    await page.getByTestId('test-lpi-calendar-previous-month').click()
    // Matches just the days 10 and 15, so `first` and `last` are the two ends of the range that
    // the button shows afterwards.
    const days = page.getByTestId(/^test-lpi-calendar-\d{4}-\d\d-1[05]-cta$/)
    await days.first().click()
    await days.last().click()
    await picture('calendar')
    await page.getByTestId('lpi-date-apply').click()
    await expect(page.getByTestId('lpi-date-button')).toHaveText(/^10 .+ - 15 /)
    await expect(impressions).toHaveText(/\d/)
    await picture('range')

    // The same low price is rejected twice, and a good one is accepted.
    await page.getByTestId('recommended-action').click()
    const input = page.getByTestId('test-adjust-price-input')
    // The field shows separators, so a price of 1200000 is expected as 1,200,000.
    await expect(input).toHaveValue(listing.price.toLocaleString('en-US'))
    await input.fill('')
    await expect(page.getByTestId('test-adjust-price-primary-button')).toBeDisabled()
    /** Answers the question about the listing's copy on the other marketplace, which only Malaysia has. */
    const answerForCopy = async () => {
      if (market === 'malaysia') await page.getByRole('button', { name: 'Only here' }).click()
    }
    // For a listing at 1,000,000 this tries 100,000, which is refused. The valid price further
    // down is 900,000.
    const low = Math.round(listing.price / 10)
    await input.fill(String(low))
    // The input must keep the refused price, because the second round presses the button again
    // without filling it in. That round shows that a refusal leaves the form usable.
    for (let attempt = 0; attempt < 2; attempt++) {
      await page.getByTestId('test-adjust-price-primary-button').click()
      await page.getByTestId('test-confirm-price-update').click()
      await answerForCopy()
      await expect(page.getByTestId('test-adjust-price-fault')).toHaveText(/\d/)
      await expect(input).toHaveValue(low.toLocaleString('en-US'))
    }
    await picture('refused')
    const validPrice = Math.round(listing.price * 0.9)
    await input.fill(String(validPrice))
    await page.getByTestId('test-adjust-price-primary-button').click()
    await picture('question')
    // The agent presses twice, and goes back at once.
    sandbox.faults.plan({ path: '/listings/v1/listings/', kind: 'slow:600', times: 1 })
    // The delayed response leaves time for the second press and the step back while the change is
    // still under way.
    await page.getByTestId('test-confirm-price-update').dblclick()
    await answerForCopy()
    await page.goBack()
    // The confirmation has to appear although the agent has already gone back.
    await expect(page.getByText(texts['confirm_adjust_price_modal.done'])).toBeVisible()
    await picture('changed')
    expect(sandbox.world.listings.get(listing.id)!.price).toBe(validPrice)
    await page.getByTestId('test-confirm-price-done').click()

    // Feedback that was started can be continued.
    await page.getByTestId('test-lpi-feedback-positive').click()
    await page.getByTestId('test-lpi-feedback-comment').fill('Clear')
    await picture('feedback')
    await page.getByTestId('test-bottom-modal-close-icon').click()
    await page.getByTestId('test-lpi-resume-feedback').click()
    await expect(page.getByTestId('test-lpi-feedback-comment')).toHaveValue('Clear')
    await page.getByTestId('test-lpi-feedback-send').click()
    await expect(page.getByText(texts['lpi.feedback_modal.thanks'])).toBeVisible()
    await page.getByTestId('test-close-lpi-cta').getByRole('button').click()
    await expect(impressions).toBeHidden()
  })
}

test('a link to another listing shows nothing of the first one, and one press retries all that failed', async ({
  open,
  context,
  sandbox
}) => {
  const username = 'agent.sg@example.com'
  sandbox.switchFeature(username, 'unifiedLPI', false)
  // Three different listings, so that figures left over from an earlier one can't pass for those
  // of the next.
  const [one, other, third] = sandbox.world.listingsOf(sandbox.world.agentNamed(username).id)
  await context.addInitScript(() => {
    localStorage.setItem('listing_performance_tour', JSON.stringify({ isCompleted: true }))
  })
  const page = await open('singapore')
  await signIn(page, 'agent.sg')
  const impressions = page.getByTestId('test-impressions-count')
  await openLink(page, linkTo(one!.id))
  await expect(impressions).toHaveText(/\d/)

  // The delay keeps the dash on screen long enough to be seen. Without it the new figures could
  // arrive before the check, and the old ones might have stayed visible unnoticed.
  sandbox.faults.plan({ path: '/agent-insights', kind: 'slow:1500', times: 3 })
  await openLink(page, linkTo(other!.id))
  await expect(impressions).toHaveText('–')
  await expect(impressions).toHaveText(/\d/)

  // Without a path or a number of times, the fault isn't tied to one service and holds until
  // `clear`.
  sandbox.faults.plan({ kind: 'offline' })
  await openLink(page, linkTo(third!.id))
  // Matches `lpi-failed` as well as names with a part in between, but not `lpi-failed-retry`,
  // because the pattern ends at `failed`. A count of 1 means that the failures share one message.
  const failures = page.getByTestId(/^lpi-(.+-)?failed$/)
  await expect(failures).toHaveCount(1)
  await expect(impressions).toHaveText('–')
  await page.screenshot({ path: 'test-results/screens/performance-failed.png' })
  sandbox.faults.clear()
  await page.getByTestId('lpi-failed-retry').click()
  await expect(impressions).toHaveText(/\d/)
  await expect(failures).toHaveCount(0)
})

test('the tour of the screen appears once', async ({ open }) => {
  const page = await open('singapore')
  await signIn(page, 'few.sg')
  const visit = async () => {
    await page.getByRole('tab', { name: english['listings.tab'] }).click()
    await page.getByTestId('test-listing-performance-button').first().click()
    await expect(page.getByTestId('test-impressions-count')).toHaveText(/\d/)
  }
  await visit()
  const action = page.getByTestId('test-tooltip-action')
  // Waits up to three seconds for the next step of the tour and treats a timeout as its end. The
  // limit on `step` allows at most five presses, so a tour that never closes can't keep the loop
  // running.
  for (
    let step = 1;
    (await action.waitFor({ timeout: 3000 }).then(
      () => true,
      () => false
    )) && step < 6;
    step++
  ) {
    await page.waitForTimeout(300)
    await page.screenshot({ path: `test-results/screens/performance-tour-${step}.png` })
    await action.click()
  }
  await page.goBack()
  await visit()
  // `toBeHidden` passes at once when nothing is there yet, so a tour that starts late would be
  // missed without this pause.
  await page.waitForTimeout(1000)
  await expect(action).toBeHidden()
})

test('unsent feedback survives an expired session, isn’t shown to others, and is deleted at sign-out', async ({
  open,
  context,
  sandbox
}) => {
  // Triples the timeout, as the test signs in four times and loads the app anew in between.
  test.slow()
  const { world } = sandbox
  const [owner, other] = ['agent.sg', 'corporate.sg'].map(name => {
    sandbox.switchFeature(`${name}@example.com`, 'unifiedLPI', false)
    return world.agentNamed(`${name}@example.com`).id
  })
  const listing = world.listingsOf(owner!).find(({ status }) => status === 'ACT')!
  await context.addInitScript(() => {
    localStorage.setItem('listing_performance_tour', JSON.stringify({ isCompleted: true }))
  })
  const page = await open('singapore')
  // The address before anyone signs in, used later to load the app afresh.
  const home = page.url()
  const begun = page.getByTestId('test-lpi-resume-feedback')
  const notBegun = page.getByTestId('test-lpi-give-feedback')
  const enter = async (username: string) => {
    await signIn(page, username)
    await openLink(page, linkTo(listing.id))
  }
  const leave = async () => {
    await page.goto(home)
    await signOut(page)
  }

  await enter('agent.sg')
  await page.getByTestId('test-lpi-feedback-positive').click()
  await page.getByTestId('test-lpi-feedback-comment').fill('Clear')
  // The session can't be renewed: the clock passes its expiry, and the refresh is answered with
  // 401. Loading the page then ends at the login form without a sign-out, which would delete the
  // feedback.
  sandbox.faults.plan({ path: '*/jwt/refresh-token', kind: '401' })
  sandbox.clock.forward(3601)
  await page.goto(home)
  await expect(page.getByLabel(english['login.username'], { exact: true })).toBeVisible()
  // The refresh must work again before the next agent signs in.
  sandbox.faults.clear()

  // The listing changes hands so that the second agent can open the very same one. Feedback stored
  // by listing alone, without its author, would show up here.
  listing.agentId = other!
  await enter('corporate.sg')
  await expect(notBegun).toBeVisible()
  await leave()

  listing.agentId = owner!
  await enter('agent.sg')
  // The feedback has also outlived the other agent's sign-out. The owner's own sign-out, which
  // follows, is the one that removes it.
  await expect(begun).toBeVisible()
  await leave()
  await enter('agent.sg')
  await expect(notBegun).toBeVisible()
})

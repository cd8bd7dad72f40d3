/*
 * Drives the review list of an agent in a browser and checks both sides: what the page shows, and
 * what the sandbox's world holds afterwards. The helpers at the top take a page and build a
 * locator at each call, so they keep working while screens open and close. Faults are planned just
 * before the step whose request they should meet, and with a single use each, so that the next
 * attempt gets a normal answer. Where a late answer could spoil the page, a request tracker starts
 * before the presses and is awaited before the checks.
 */
import type { Page } from '@playwright/test'
import { reviews } from '@sandbox/profiles/reviews'
import { expect, signIn, signOut, test, trackRequests } from '../fixtures'
import { english } from '../texts'

// Triples the time limit for the tests here, which spend much of it on long flows, fixed waits and
// delayed answers.
test.slow()

const service = '/agent-performance/v1/agent-feedback'
const picture = (page: Page, name: string) => page.screenshot({ path: `test-results/screens/ratings-${name}.png` })
/**
 * Matches whichever cards are in the document at the moment, so its count says how many are
 * rendered, not how many reviews the agent has.
 */
const cards = (page: Page) => page.getByTestId(/^test-agent-rating-review-card-review/)
/**
 * One button with several roles: it sends the message, sends it again after a failure, and leaves
 * the screen after a success.
 */
const submit = (page: Page) => page.getByTestId('test-agent-rating-review-message-cta')
const outcome = (page: Page) => page.getByTestId('test-agent-rating-review-status-report-title')
const field = (page: Page) => page.getByTestId('test-agent-rating-review-reply-input')
/**
 * Several back buttons can be in the document at once. A click on more than one match would throw,
 * so this takes the last in document order.
 */
const close = (page: Page) => page.getByTestId('test-back-button').last().click()

/**
 * Returns when the filter is visible, which does not mean that reviews have loaded: a test below
 * calls it while that request fails.
 */
async function openRatings(page: Page) {
  await page.getByTestId('test-rating-entry-view').first().click()
  await expect(page.getByTestId('test-filter-all')).toBeVisible()
}

/** Waits first, because a press right after another one is ignored. */
async function pressAgain(page: Page) {
  await page.waitForTimeout(600)
  await submit(page).click()
}

/** Scrolls down until the review is visible. */
async function scrollTo(page: Page, id: string) {
  const card = page.getByTestId(`test-agent-rating-review-card-${id}`)
  // Wheel events go to whatever is under the pointer, so it has to be over the list first.
  await page.mouse.move(190, 500)
  // Each round scrolls 900 pixels further and looks for only 300 ms, so a miss leads to more
  // scrolling instead of a long wait. There is no limit but that of the test itself.
  await expect(async () => {
    await page.mouse.wheel(0, 900)
    await expect(card).toBeVisible({ timeout: 300 })
  }).toPass()
  return card
}

test('an agent reads all reviews, appeals against one, replies to another, and shares the page', async ({
  open,
  sandbox
}) => {
  const { id } = sandbox.world.agentNamed('agent.sg@example.com')
  const stored = (index: number) => reviews(sandbox.world).get(`review-${id}-${index}`)!
  const page = await open('singapore')
  await signIn(page, 'agent.sg')
  await openRatings(page)
  await expect(cards(page).first()).toBeVisible()
  await picture(page, 'list')
  await scrollTo(page, `review-${id}-28`)

  // Back to the top, because cards far outside the view are not rendered and could not be pressed.
  await page.mouse.wheel(0, -9000)
  await page.getByTestId(`test-agent-rating-review-card-review-${id}-1`).click()
  await page.getByTestId('test-arr-appeal-detail-cta').click()
  await field(page).fill('I have never met this customer.')
  await picture(page, 'appeal')
  // The second press must have no effect. If it counted, it could send the appeal twice or leave
  // the outcome before its title is read.
  await submit(page).dblclick()
  await expect(outcome(page)).toHaveText(english['agent_rating_review.appeal.submitted.title'])
  await pressAgain(page)
  // After an appeal, a reply is still possible, but no second appeal.
  await expect(page.getByTestId('test-arr-reply-detail-cta')).toBeVisible()
  await expect(page.getByTestId('test-arr-appeal-detail-cta')).toHaveCount(0)
  await picture(page, 'detail')
  await close(page)
  expect(stored(1).appeal?.text).toBe('I have never met this customer.')
  await expect(page.getByTestId('test-filter-appealed')).toContainText('9')

  await page.getByTestId(`test-agent-rating-review-card-review-${id}-2`).click()
  await page.getByTestId('test-arr-reply-detail-cta').click()
  await field(page).fill('Thank you, Rachel!')
  await submit(page).click()
  await expect(outcome(page)).toHaveText(english['agent_rating_review.reply.submitted.title'])
  await pressAgain(page)
  await expect(page.getByTestId('test-agent-rating-review-detail-reply-text')).toHaveText('Thank you, Rachel!')
  await page.goBack()

  // On a slow network, the responses arrive out of order.
  sandbox.faults.plan({ path: `${service}/agent/reviews`, kind: 'slow:900', times: 1 })
  // Three presses follow, but only two answers are delayed, so the third request can be answered
  // before the earlier ones. The last press must still decide what is shown.
  sandbox.faults.plan({ path: `${service}/agent/reviews`, kind: 'slow:1500', times: 1 })
  const [all, appealed] = [page.getByTestId('test-filter-all'), page.getByTestId('test-filter-appealed')]
  const waitForResponses = trackRequests(page, /agent\/reviews/)
  await appealed.click()
  await all.click()
  await appealed.click()
  // Without this wait, the checks below could pass before a late answer replaces the list.
  await waitForResponses()
  // Review 1 was appealed against above, while review 2 only got a reply. A late answer for the
  // unfiltered list would bring review 2 back.
  await expect(page.getByTestId(`test-agent-rating-review-card-review-${id}-1`)).toBeVisible()
  await expect(page.getByTestId(`test-agent-rating-review-card-review-${id}-2`)).toHaveCount(0)
  await picture(page, 'appealed')

  let shared = ''
  // Carries the shared URL from the page to the test. The replacement of navigator.share lives in
  // the current document, so it is installed after the last page load and before the press.
  await page.exposeFunction('keepShared', (url: string) => {
    shared = url
  })
  await page.evaluate(() => {
    navigator.share = ({ url } = {}) =>
      (window as unknown as { keepShared: (url?: string) => Promise<void> }).keepShared(url)
  })
  await page.getByTestId('test-request-review').click()
  await expect.poll(() => shared).toContain(`/agents/${id}/reviews`)
})

test('after any message, the agent sees the true result, and what was typed is kept', async ({ open, sandbox }) => {
  const { id } = sandbox.world.agentNamed('agent.sg@example.com')
  const review = () => reviews(sandbox.world).get(`review-${id}-1`)!
  const page = await open('singapore')
  await signIn(page, 'agent.sg')
  // Planned before the screen opens, so the first load fails and the retry succeeds.
  sandbox.faults.plan({ path: `${service}/agent/reviews`, kind: '500', times: 1 })
  await openRatings(page)
  await page.getByTestId('ratings-failure-retry').click()
  await cards(page).first().click()
  await page.getByTestId('test-arr-appeal-detail-cta').click()
  await field(page).fill('This is about somebody else.')

  await close(page)
  const dialog = page.getByTestId('alert-dialog')
  // The first button stays on the screen and keeps the text, which fails() then expects in the
  // field.
  await dialog.getByRole('button').first().click()
  await expect(dialog).toHaveCount(0)
  // Sends once more and expects a failure that leaves everything ready for the next attempt: the
  // button enabled, the text in place and nothing stored.
  const fails = async () => {
    await pressAgain(page)
    await expect(submit(page)).toBeEnabled()
    await expect(outcome(page)).toHaveText(english['agent_rating_review.appeal.no_submitted.title'])
    await expect(field(page)).toHaveValue('This is about somebody else.')
    expect(review().appeal).toBeUndefined()
  }
  await page.context().setOffline(true)
  await fails()
  await page.context().setOffline(false)
  await picture(page, 'failure')
  sandbox.faults.plan({ path: `${service}/agent/review/challenge`, kind: '422', times: 1 })
  await fails()
  // Unlike the two failures before, this attempt does store the appeal, so the agent must see a
  // success in spite of the fault.
  sandbox.faults.plan({ path: `${service}/agent/review/challenge`, kind: 'lost', times: 1 })
  await pressAgain(page)
  await expect(outcome(page)).toHaveText(english['agent_rating_review.appeal.submitted.title'])
  expect(review().appeal?.text).toBe('This is about somebody else.')
  await pressAgain(page)
  await expect(page.getByTestId('test-arr-appeal-detail-cta')).toHaveCount(0)
})

test('the next agent on the phone finds no review of the one before', async ({ open, sandbox }) => {
  const page = await open('singapore')
  await signIn(page, 'agent.sg')
  await openRatings(page)
  await expect(cards(page).first()).toBeVisible()
  // Keeps one answer for the first agent on its way for six seconds, while that agent signs out
  // and the next one signs in.
  sandbox.faults.plan({ path: `${service}/agent/reviews`, kind: 'slow:6000', times: 1 })
  const waitForResponses = trackRequests(page, /agent\/reviews/)
  await page.getByTestId('test-filter-all').click()
  await close(page)
  await signOut(page)
  await signIn(page, 'few.sg')
  await openRatings(page)
  // The late answer has to be in before the count, or the test would prove nothing about it.
  await waitForResponses()
  const { id } = sandbox.world.agentNamed('few.sg@example.com')
  await expect(cards(page)).toHaveCount(1)
  await expect(page.getByTestId(`test-agent-rating-review-card-review-${id}-1`)).toBeVisible()
  await close(page)
  await signOut(page)
  await signIn(page, 'new.sg')
  await page.getByTestId('test-rating-entry-view').first().click()
  await expect(page.getByTestId('test-agent-rating-review-empty-title')).toBeVisible()
  await picture(page, 'none')
})

test('only the visible ones of 2,000 reviews are rendered', async ({ open, sandbox }) => {
  const page = await open('singapore')
  await signIn(page, 'agent.sg')
  await signOut(page)
  await signIn(page, 'thousands.sg')
  await openRatings(page)
  await expect(page.getByTestId('test-filter-all')).toContainText('2000')
  const { id } = sandbox.world.agentNamed('thousands.sg@example.com')
  await scrollTo(page, `review-${id}-70`)
  // Review 70 has been reached by now, so fewer than 30 cards means that those scrolled past are
  // removed again, not just that later ones are added on demand.
  expect(await cards(page).count()).toBeLessThan(30)
})

test('the reviews open from every place that shows the rating, and by links', async ({ open, sandbox }) => {
  const page = await open('singapore')
  await signIn(page, 'agent.sg')
  // Waits for a card before going back, so that the screen is really open, and then for the filter
  // to vanish, so that the next step starts on the screen below.
  const leave = async () => {
    await expect(cards(page).first()).toBeVisible()
    await page.goBack()
    await expect(page.getByTestId('test-filter-all')).toHaveCount(0)
  }
  await openRatings(page)
  await leave()
  await page.getByTestId('test-dashboard-avatar').click()
  await page.getByTestId('test-rating-entry-view').last().click()
  await leave()
  await page.getByTestId('test-account-edit-profile').click()
  await page.getByTestId('about-attributes').getByText(/4\.\d/).click()
  await leave()

  const openLink = (name: string) =>
    page.evaluate(link => {
      // pushState alone fires no popstate event, so it is dispatched by hand. This way the link
      // arrives without a reload, which would close the open screen.
      history.pushState(null, '', `/?link=${encodeURIComponent(link)}`)
      dispatchEvent(new PopStateEvent('popstate'))
    }, `http://localhost:4010/marketplace-web/${name}`)
  const { id } = sandbox.world.agentNamed('agent.sg@example.com')
  const withoutAppeal = page.getByTestId(`test-agent-rating-review-card-review-${id}-1`)
  await openLink('all-reviews')
  await expect(withoutAppeal).toBeVisible()
  // The second link finds the screen already open.
  await openLink('appealed-reviews')
  await expect(withoutAppeal).toHaveCount(0)
  // An empty list would also lack review 1, so at least one appealed review has to be there.
  await expect(cards(page).first()).toBeVisible()
  await picture(page, 'link')
})

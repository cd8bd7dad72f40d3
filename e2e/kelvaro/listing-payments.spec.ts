/*
 * Checks what reposting, activating and deactivating a listing do to its status and the agent's
 * credits, with different rules in Thailand, Malaysia and Singapore. The tests act through the
 * app, then read the result from the same sandbox objects that the app's requests change. Planned
 * faults lose or break single responses, and the sandbox's request record shows whether anything
 * was sent, and so paid, twice.
 */
import type { Page } from '@playwright/test'
import type { Listing } from '@sandbox/data/types'
import { expect, signIn, test } from '../fixtures'
import { english, thai } from '../texts'
import { chooseAction, findCard, showStatus } from './cards'

const picture = (page: Page, name: string) => page.screenshot({ path: `test-results/screens/payment-${name}.png` })
const dialog = (page: Page) => page.getByTestId('alert-dialog')
const message = (page: Page) => page.getByTestId('test-global-snackbar')
const dialogButton = (page: Page, text: string) => dialog(page).getByRole('button', { name: text, exact: true })
/**
 * This is 1970-01-01T00:00:00.000Z, a last posting that is more than a day old whenever the test
 * runs.
 */
const longAgo = new Date(0).toISOString()

test('in Thailand a repost is paid once, even if its response is lost or the listing can’t be loaded again', async ({
  open,
  sandbox
}) => {
  const { world } = sandbox
  const agent = world.agentNamed('agent.th@example.com')
  const active = world.listingsOf(agent.id).filter(({ status }) => status === 'ACT')
  const [pressedTwice, lost, unread] = active as [Listing, Listing, Listing]
  const reposts = () => sandbox.requests.filter(({ path }) => path.endsWith('/listing/repost')).length
  const page = await open('thailand')
  await signIn(page, 'agent.th', thai)
  await page.getByRole('tab', { name: thai['listings.tab'] }).click()

  // Opens the confirmation dialog but doesn't confirm. The tile may be inside a collapsed card,
  // and `isVisible` answers at once without waiting, so the card is expanded only when needed.
  const pressTile = async (listing: Listing) => {
    const card = await findCard(page, listing, thai)
    const tile = card.getByTestId('test-listing-card-ad-product-repost')
    if (!(await tile.isVisible())) await card.getByTestId('test-listing-card-expand').click()
    await tile.click()
  }
  // What is left is matched as one piece of the message, so the placeholder has to stand at the
  // start or end of the translation.
  const success = thai['ad_product.repost_successfully'].replace('{listingTitle}', '')
  for (const [listing, expectedMessage] of [
    [pressedTwice, success],
    [lost, success],
    [unread, success]
  ] as const) {
    listing.lastPosted = longAgo
    const before = agent.credits.adCredit
    if (listing === lost) sandbox.faults.plan({ path: '/ads-products/api/v1/listing/repost', kind: 'lost', times: 1 })
    const sent = reposts()
    await pressTile(listing)
    // Planned after the tile was pressed, so that finding the card isn't disturbed. It has no
    // `times`, and therefore lasts until `clear` below.
    if (listing === unread) sandbox.faults.plan({ path: '/bff/v1/listingManagement/', kind: '500' })
    // Both presses must lead to one request: if 2 were sent before, 3 are expected afterwards.
    await dialogButton(page, thai['common.confirm']).dblclick()
    await expect(message(page)).toContainText(expectedMessage)
    expect([reposts(), agent.credits.adCredit < before]).toEqual([sent + 1, true])
    await expect(page.getByTestId('test-credit-widget')).toContainText(String(agent.credits.adCredit))
    sandbox.faults.clear()
  }

  // The next repost is possible tomorrow. The year is that of the Thai calendar.
  await pressTile(pressedTwice)
  // On 31 December this falls in the next year. The year is read in Bangkok's time zone, where the
  // day begins seven hours before UTC's, and 543 is added: 2030 becomes 2573.
  const tomorrow = new Date(Date.now() + 86_400_000)
  const year = Number(tomorrow.toLocaleDateString('en', { timeZone: 'Asia/Bangkok', year: 'numeric' }))
  await expect(dialog(page)).toContainText(String(year + 543))
  await picture(page, 'thailand-too-soon')
})

test('in Malaysia a repost brings a past listing back, except at an invalid location', async ({ open, sandbox }) => {
  const { world } = sandbox
  const own = world.listingsOf(world.agentNamed('agent.my@example.com').id)
  const past = own.find(({ status }) => status === 'EXP')!
  const misplaced = own.find(({ status }) => status === 'DRAFT')!
  // Changed in the sandbox before the app opens, so the app never loads the draft with a valid
  // location.
  misplaced.isMisplaced = true
  const page = await open('malaysia')
  await signIn(page, 'agent.my')
  await page.getByRole('tab', { name: english['listings.tab'] }).click()
  await showStatus(page, 'past')
  const card = await findCard(page, past)
  await chooseAction(card, 'activate')
  await dialogButton(page, english['common.confirm']).click()
  await expect(card).toBeHidden()
  await expect(message(page)).toContainText('reposted')
  expect(past.status).toBe('ACT')

  await showStatus(page, 'draft')
  await chooseAction(await findCard(page, misplaced), 'activate')
  await expect(dialogButton(page, english['listings.create_new_listing'])).toBeVisible()
  await picture(page, 'malaysia-misplaced')
  // The offer to create a new listing replaces the repost, so the draft must be unchanged.
  expect(misplaced.status).toBe('DRAFT')
})

test('in Singapore a promoted listing warns before it goes; a draft with a lost response is paid once', async ({
  open,
  sandbox
}) => {
  const { world } = sandbox
  const agent = world.agentNamed('agent.sg@example.com')
  const own = world.listingsOf(agent.id)
  // The fourth active listing. The sandbox data must hold at least four for this agent, and this
  // one must be promoted, or the warning doesn't appear.
  const promoted = own.filter(({ status }) => status === 'ACT')[3]!
  const draft = own.find(({ status, media }) => status === 'DRAFT' && media.length > 0)!
  const page = await open('singapore')
  await signIn(page, 'agent.sg')
  await page.getByRole('tab', { name: english['listings.tab'] }).click()
  await chooseAction(await findCard(page, promoted), 'deactivate')
  await expect(dialog(page)).toContainText(
    english['promote_listing.deactivate.confirmation.desc'].replace('{listingTitle}', '')
  )
  await dialogButton(page, english['listing.card.deactivate.cancel']).click()

  await showStatus(page, 'draft')
  const card = await findCard(page, draft)
  // Copies the number, since `agent.credits` itself is read again after the payment.
  const { adCredit } = agent.credits
  sandbox.faults.plan({ path: '/ads-products/api/v1/listing/activate', kind: 'lost', times: 1 })
  await chooseAction(card, 'activate')
  await expect(page.getByText(english['listings.published_title']).first()).toBeVisible()
  await expect(card).toBeHidden()
  expect([draft.status, agent.credits.adCredit < adCredit]).toEqual(['ACT', true])
  // Nothing else in this test activates a listing, so the whole record can be counted. A second
  // entry would mean that the lost response made the app send the payment again.
  expect(sandbox.requests.filter(({ path }) => path.endsWith('/listing/activate'))).toHaveLength(1)
})

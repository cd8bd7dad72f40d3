/*
 * Checks that a purchase is paid once even if the button is pressed twice and the answer goes
 * wrong. The table describes how to reach the paying button, where the payment is sent and which
 * message must follow. A single test body then runs every entry under four conditions: it
 * prepares, notes the balance, plans the fault, presses twice, and compares the message, the
 * number of requests and the balance. The fault has to come after the preparation, which needs a
 * working server.
 */
import type { Locator, Page } from '@playwright/test'
import type { Sandbox } from '@sandbox/createSandbox'
import type { Listing } from '@sandbox/data/types'
import { expect, signIn, test } from '../fixtures'
import { english } from '../texts'
import { cards, chooseAction, findCard, openListings, showStatus } from './cards'
import { addTime, chooseDays, inDays } from './schedule'

const dialog = (page: Page) => page.getByTestId('alert-dialog')
const confirmation = (page: Page) => dialog(page).getByRole('button', { name: english['common.confirm'], exact: true })
const longAgo = new Date(0).toISOString()

/** Opens the bottom sheet with ways to improve the rank, for the first listing that isn't at the top. */
async function openRank(page: Page, choice: string) {
  // Prompts without the button belong to listings that can't be improved this way, so they are
  // filtered out before the first is taken.
  const prompts = page.getByTestId('test-rank-prompt-text')
  await prompts
    .filter({ has: page.getByTestId('test-listing-rank-cta') })
    .first()
    .click()
  const sheet = page.getByRole('dialog', { name: english['listing-rank-modal.title'] })
  await sheet.getByRole('radio', { name: choice }).click()
  return sheet
}

interface Paid {
  purchase: string
  /** End of the URL to which the payment is sent. */
  path: string
  credits: 'adCredit' | 'primeCredit'
  /** Does everything before the payment. Resolves to the button that pays. */
  prepare: (page: Page, own: Listing[], sandbox: Sandbox) => Promise<Locator>
  /** Text shown after a success. */
  success: string
  /** Text shown after a lost response, if the app can't find out the result. */
  lost?: string
  /** Set if the credits are only deducted later, with each repost of a schedule. */
  isFree?: boolean
}

const paid: Paid[] = [
  {
    purchase: 'a slot',
    path: '/bookSlot',
    credits: 'primeCredit',
    prepare: async page => {
      const sheet = await openRank(page, english['listing-rank-modal.station'])
      await sheet.getByTestId('test-rank-book-station').click()
      return confirmation(page)
    },
    success: 'is booked'
  },
  {
    purchase: 'a batch of reposts',
    path: '/bulkRepost',
    credits: 'adCredit',
    prepare: async (page, own) => {
      // Moves the last post of all the agent's listings to 1970, so that none is too recent for a
      // repost.
      for (const listing of own) listing.lastPosted = longAgo
      const all = cards(page)
      await chooseAction(all.first(), 'select-multiple')
      await all.nth(1).getByTestId('test-listing-card-select').click()
      await page.getByTestId(`test-my-listings-floating-footer-${english['ad_product.repost']}-cta`).click()
      return page.getByTestId('test-bulk-repost-cta')
    },
    success: english['bulk_action.repost_done'],
    lost: english['payment.outcome_unknown']
  },
  {
    purchase: 'a draft',
    path: '/listing/activate',
    credits: 'adCredit',
    prepare: async (page, own, { world }) => {
      // Use commercial property, because homes get further offers after the post.
      const isShop = ({ projectId }: Listing) => world.projects.get(projectId)?.group === 'C'
      // A project that isn't found gives undefined and is passed over. The draft must also have at
      // least one picture or other medium.
      const draft = own.find(listing => listing.status === 'DRAFT' && listing.media.length > 0 && isShop(listing))!
      // Drafts are listed under their own status, so it has to be shown before the card can be
      // found.
      await showStatus(page, 'draft')
      const card = await findCard(page, draft)
      await card.getByTestId('test-listing-card-more').click()
      return page.getByTestId('test-option-activate')
    },
    success: english['listings.published_title']
  },
  {
    purchase: 'Zephra',
    path: '/listing/product/activate',
    credits: 'adCredit',
    prepare: async page => {
      const sheet = await openRank(page, english['ad_product.zephra'])
      await sheet.getByTestId('test-rank-zephra').click()
      return confirmation(page)
    },
    success: english['listing-rank-modal.zephra_activated']
  },
  {
    purchase: 'an auto-repost',
    path: '/autoRepost/create',
    credits: 'adCredit',
    isFree: true,
    prepare: async (page, own) => {
      // A listing that already has an auto-repost is no use here, because the test has to create
      // one.
      const listing = own.find(({ status, autoRepost }) => status === 'ACT' && !autoRepost)!
      const card = await findCard(page, listing)
      await card.getByTestId('test-listing-card-expand').click()
      await card.getByTestId('test-listing-card-ad-product-auto-repost').click()
      await addTime(page, english['auto_repost.schedule_every_monday_title'], '18:00')
      await page.getByTestId('test-auto-repost-next').click()
      // A whole week contains a Monday on whatever day the test runs. If today is a Monday and
      // 18:00 has passed, the last day is the next Monday.
      await chooseDays(page, inDays(0), inDays(7))
      await page.getByTestId('test-auto-repost-schedule').click()
      return confirmation(page)
    },
    success: english['auto_repost.auto_repost_successful']
  }
]

const reloadPaths = ['/bff/v1/listingManagement', '/ads-products/api/v1/agent/credits', '*searchPropertySpecialist']

// An entry without its own lost text must show its success message even after a lost response, so
// there the app has to find out the result. Only the batch of reposts may say that the outcome is
// unknown.
for (const { purchase, path, credits: kind, prepare, success, lost = success, isFree } of paid) {
  // The names serve both as part of the title and as keys below. Five purchases with four
  // conditions make 20 tests.
  for (const fault of ['nothing else', 'a lost response', 'a response of 500', 'a failing refresh']) {
    test(`${purchase}, pressed twice with ${fault}, is paid once, and the agent sees the true result`, async ({
      open,
      sandbox
    }) => {
      const { world, faults, requests } = sandbox
      const agent = world.agentNamed('agent.sg@example.com')
      const page = await open('singapore')
      await signIn(page, 'agent.sg')
      await openListings(page)
      const button = await prepare(page, world.listingsOf(agent.id), sandbox)
      await expect(button).toBeEnabled()

      // A number is copied, so the later deduction doesn't change it.
      const before = agent.credits[kind]
      // The other two conditions aren't keys of this object and give undefined, which means that
      // no response is lost.
      const lostBy = { 'a lost response': 'lost', 'a response of 500': 'lost:500' }[fault]
      // The table holds only the end of the path, hence the star. Only one response is lost, so a
      // second payment would go through and be caught by the count below.
      if (lostBy) faults.plan({ path: `*${path}`, kind: lostBy, times: 1 })
      if (fault === 'a failing refresh') for (const each of reloadPaths) faults.plan({ path: each, kind: '500' })
      await button.dblclick()
      // For the batch, a lost response leads to the text about the unknown outcome, while a
      // failing refresh must still lead to the success text.
      await expect(page.getByText(lostBy ? lost : success).first()).toBeVisible()
      expect(requests.filter(request => request.method === 'POST' && request.path.endsWith(path))).toHaveLength(1)
      // Without isFree the balance must have dropped, also when the response was lost. With isFree
      // it must not be lower, since a schedule costs nothing until it reposts.
      expect(agent.credits[kind] < before).toBe(!isFree)
    })
  }
}

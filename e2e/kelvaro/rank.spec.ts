/*
 * Spends an agent's credits from the rank sheet of a listing, once on a slot and once on a better
 * rank. Both tests open the sheet in the same way and then press buttons twice or too late, to see
 * that a purchase happens once and only after a confirmation. The sandbox's balance and its log of
 * requests tell what was really bought, independently of what the page shows.
 */
import type { Page } from '@playwright/test'
import { expect, kelvaroMarkets, signIn, test } from '../fixtures'

/**
 * Both tests run in Singapore, so the first market's texts have to be the ones shown there.
 */
const [, , texts] = kelvaroMarkets[0]

/** Opens the bottom sheet of the first listing that can improve its rank. */
async function openRank(page: Page) {
  await page.getByRole('tab', { name: texts['listings.tab'] }).click()
  const prompts = page.getByTestId('test-rank-prompt-text')
  await prompts
    .filter({ has: page.getByTestId('test-listing-rank-cta') })
    .first()
    .click()
  const sheet = page.getByRole('dialog', { name: texts['listing-rank-modal.title'] })
  await expect(sheet.getByTestId('test-listing-rank-on-popup')).toBeVisible()
  return sheet
}

test('a slot is booked from the rank of a listing, and paid for once', async ({ open, sandbox }) => {
  // The credits object is kept, not a copy, so reading it later gives the current balance, while
  // before holds the plain number from the start.
  const { credits } = sandbox.world.agentNamed('agent.sg@example.com')
  const before = credits.primeCredit
  const bookings = () => sandbox.requests.filter(({ path }) => path.endsWith('/bookSlot')).length
  const page = await open('singapore')
  await signIn(page, 'agent.sg')
  const sheet = await openRank(page)
  await sheet.getByRole('radio', { name: texts['listing-rank-modal.station'] }).click()
  await page.screenshot({ path: 'test-results/screens/rank-station.png' })
  await sheet.getByTestId('test-rank-book-station').click()
  const question = page.getByTestId('alert-dialog')
  await page.screenshot({ path: 'test-results/screens/rank-question.png' })
  expect(bookings()).toBe(0)
  await question.getByRole('button', { name: texts['common.confirm'] }).dblclick()

  await expect(page.getByTestId('test-featured-agent-booked')).toBeVisible()
  await page.screenshot({ path: 'test-results/screens/rank-booked.png' })
  await page.getByTestId('test-booked-done-button').click()
  await expect(page.getByTestId('test-featured-agent-booked')).toBeHidden()
  await expect(sheet).toBeHidden()
  // Two clicks on the confirmation must lead to one booking. The balance is compared as well,
  // since a request alone doesn't prove a payment.
  expect([bookings(), credits.primeCredit < before]).toEqual([1, true])
})

test('improving the rank is paid after a confirmation, and a late press buys nothing else', async ({
  open,
  sandbox
}) => {
  const { credits } = sandbox.world.agentNamed('agent.sg@example.com')
  const page = await open('singapore')
  await signIn(page, 'agent.sg')
  const sheet = await openRank(page)
  const before = credits.adCredit
  const repost = sheet.getByTestId('test-rank-repost')
  // The position is noted while the button exists, because a hidden element has none. The late
  // press later aims at its centre: x 20 and width 100 give 70.
  const place = (await repost.boundingBox())!
  await repost.dblclick()
  const confirm = page.getByTestId('alert-dialog').getByRole('button', { name: texts['common.confirm'] })
  await expect(confirm).toBeVisible()
  // A double click on the button itself may open the question but must not cost anything yet.
  expect(credits.adCredit).toBe(before)
  await confirm.dblclick()
  await expect(repost).toBeHidden()
  const paid = before - credits.adCredit
  // A raw mouse click hits whatever is now at that spot, whereas a click through the locator would
  // wait for the vanished button.
  await page.mouse.click(place.x + place.width / 2, place.y + place.height / 2)
  await expect(sheet.getByTestId('test-rank-zephra')).toBeHidden()
  await sheet.getByRole('radio', { name: texts['ad_product.zephra'] }).click()
  await sheet.getByTestId('test-rank-zephra').dblclick()
  await expect(confirm).toBeVisible()
  await page.screenshot({ path: 'test-results/screens/rank-zephra.png' })
  // The second question is left unanswered, so the total spent must still equal the price of the
  // first purchase.
  expect([paid > 0, before - credits.adCredit]).toEqual([true, paid])
})

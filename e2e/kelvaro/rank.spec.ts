import { expect, kelvaroMarkets, signIn, test } from '../fixtures'

const [, , texts] = kelvaroMarkets[0]

test('a slot is booked from the rank of a listing, and paid for once', async ({ open, sandbox }) => {
  const { credits } = sandbox.world.agentNamed('agent.sg@example.com')
  const before = credits.primeCredit
  const bookings = () => sandbox.requests.filter(({ path }) => path.endsWith('/bookSlot')).length
  const page = await open('singapore')
  await signIn(page, 'agent.sg')
  await page.getByRole('tab', { name: texts['listings.tab'] }).click()

  // Those that stand first have nothing to gain.
  const prompts = page.getByTestId('test-rank-prompt-text')
  await prompts
    .filter({ has: page.getByTestId('test-listing-rank-cta') })
    .first()
    .click()
  const sheet = page.getByRole('dialog', { name: texts['listing-rank-modal.title'] })
  await expect(sheet.getByTestId('test-listing-rank-on-popup')).toBeVisible()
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
  expect([bookings(), credits.primeCredit < before]).toEqual([1, true])
})

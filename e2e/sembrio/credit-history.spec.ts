/*
 * Checks the credit usage report in two situations: with thousands of records, and right after a
 * payment. The first test scrolls the list and changes its filters while a page is still loading,
 * to catch rows that pile up or arrive late. The second pays for a listing, lets the report fail
 * once and then looks for that payment in the first row.
 */
import { expect, test, trackRequests } from '../fixtures'
import { storeSession } from './storeSession'

const graphql = '/sembrio/pro/tollick/graphql'

test('only the visible ones of thousands of records are rendered, and none of earlier filters', async ({
  open,
  page,
  sandbox
}) => {
  await storeSession(page, sandbox, 'thousands')
  await open('sembrio', '/creditConsumptionReport')
  // Finds just the rows that are in the DOM, so its count tells how many are rendered and not how
  // many are loaded.
  const rows = page.getByText(/^Listing \d+$/)
  await expect(rows.first()).toBeVisible()
  // Wheel events go to whatever is under the pointer, which therefore has to be over the list.
  await page.mouse.move(150, 500)
  for (let step = 0; step < 10; step++) {
    await page.mouse.wheel(0, 1500)
    await page.waitForTimeout(100)
  }
  expect(await rows.count()).toBeLessThan(40)

  // A page is still loading when the filters change.
  sandbox.faults.plan({ path: graphql, kind: 'slow:2500', times: 1 })
  // Tracking starts before the scroll, so the delayed page is among the responses waited for
  // later.
  const waitForResponses = trackRequests(page, /tollick\/graphql/)
  await page.mouse.wheel(0, 20_000)
  await page.getByRole('button', { name: 'Filters' }).click()
  await page.getByRole('checkbox', { name: 'Publish' }).click()
  await page.getByRole('button', { name: 'Show credit usage' }).click()
  await expect(page.getByText(/^Publish/).first()).toBeVisible()
  await waitForResponses()
  // Meaningful only after the slow response has arrived. Checked earlier, it would pass even if
  // that page were then added to the filtered list.
  await expect(page.getByText(/^(Upgrade|Readvertise|Extend)/)).toHaveCount(0)
  await expect(page.getByRole('button', { name: 'Filters, 1 set' })).toBeVisible()

  await page.goBack()
  await expect(page.getByRole('heading', { name: 'Subscription' })).toBeVisible()
  await page.getByRole('button', { name: 'Credit usage' }).click()
  // The exact name matters: "Filters, 1 set" would also match otherwise, and the filter must be
  // forgotten on return.
  await expect(page.getByRole('button', { name: 'Filters', exact: true })).toBeVisible()
})

test('the latest payment comes first, also with today as the last day', async ({ open, page, sandbox }) => {
  await storeSession(page, sandbox)
  const { credits } = sandbox.signIn('agent.sembrio@example.com').agent
  // Copies the number, whereas `credits` stays the sandbox's own object and shows the lower
  // balance after the payment.
  const before = credits.adCredit
  await open('sembrio')
  await page.getByRole('tab', { name: 'Listings' }).click()
  await page.getByRole('button', { name: 'Readvertise' }).first().click()
  await page.getByRole('button', { name: 'Confirm' }).click()
  await expect(page.getByText('Your listing is back at the top of its tier.')).toBeVisible()

  // The list hides its menu button while it scrolls.
  await page.getByRole('tab', { name: 'Dashboard' }).click()
  await page.getByRole('button', { name: /^Menu/ }).click()
  await page.getByRole('button', { name: 'Subscription' }).click()
  await expect(page.getByText(String(credits.adCredit), { exact: true }).last()).toBeVisible()
  // Planned without `times`, so requests keep failing until the faults are cleared, including any
  // that the app repeats by itself.
  sandbox.faults.plan({ path: graphql, kind: '503' })
  await page.getByRole('button', { name: 'Credit usage' }).click()
  await expect(page.getByText('We couldn’t load this page')).toBeVisible()
  sandbox.faults.clear()
  await page.getByRole('button', { name: 'Try again' }).click()

  const row = page
    .getByText(/^Listing \d+$/)
    .first()
    .locator('../..')
  // The amount comes from the balances: a drop from 100 to 90 would need a row ending in "Ad
  // Credit10". The end anchor rules out longer numbers.
  const isPaid = () => expect(row).toHaveText(new RegExp(`^Readvertise.*Ad Credit${before - credits.adCredit}$`))
  await isPaid()
  await page.getByRole('button', { name: 'Filters' }).click()
  await page.getByRole('radio', { name: 'Ad Credit' }).click()
  await page.getByRole('button', { name: 'Show credit usage' }).click()
  await expect(page.getByRole('button', { name: 'Filters, 1 set' })).toBeVisible()
  await isPaid()
})

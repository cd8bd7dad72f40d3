/*
 * Checks the notifications both on the page and in the sandbox's cards. The first test opens two
 * of them and then compares the cards' viewed and clicked marks with what was done. The second
 * blocks the request for the cards, then lifts the block and retries.
 */
import { contentCards } from '@sandbox/services/messaging'
import { expect, test } from '../fixtures'
import { storeSession } from './storeSession'

test('notifications are read, followed, and not counted again', async ({ open, page, sandbox }) => {
  await storeSession(page, sandbox)
  await open('sembrio')
  await page.getByRole('tab', { name: 'Notifications, 3 new' }).click()
  const row = (title: string) => page.getByRole('button', { name: title })
  await expect(row('Three listings end this week').getByRole('img', { name: 'New' })).toBeVisible()
  await expect(row('Stand out as a specialist')).toHaveCount(0)

  const [guide] = await Promise.all([page.waitForEvent('popup'), row('Show every room').click()])
  expect(guide.url()).toContain('/user-guide/')
  await expect(row('Show every room').getByRole('img', { name: 'New' })).toHaveCount(0)

  await row('Your package').click()
  await expect(page.getByRole('heading', { name: 'Subscription', exact: true })).toBeVisible()

  const { agent } = sandbox.signIn('agent.sembrio@example.com')
  // The specialist card isn't shown to this agent, so it can never become viewed and is left out.
  const general = contentCards(sandbox.world)
    .get(agent.umstId)!
    .filter(({ extras }) => extras?.projectType !== 'specialist')
  // The marks reach the sandbox some time after the page shows the cards, so this is polled.
  await expect.poll(() => general.filter(({ viewed }) => !viewed)).toEqual([])
  // The two are "Show every room" and "Your package".
  expect(general.filter(({ clicked }) => clicked)).toHaveLength(2)
  await page.reload()
  await expect(page.getByRole('tab', { name: 'Notifications', exact: true })).toBeVisible()
})

test('notifications that fail to load are loaded again', async ({ open, page, sandbox }) => {
  await storeSession(page, sandbox)
  await page.context().route('**/messaging/**/cards', route => route.abort())
  await open('sembrio', '/notifications')
  const retry = page.getByRole('button', { name: 'Try again' })
  await expect(retry).toBeVisible()
  // The block has to go before the press, or the retry would fail as well.
  await page.context().unroute('**/messaging/**/cards')
  await retry.click()
  await expect(page.getByRole('button', { name: 'Your package' })).toBeVisible()
})

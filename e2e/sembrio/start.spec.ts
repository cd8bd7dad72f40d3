import { expect, test } from '../fixtures'
import { storeSession } from './storeSession'

test('an agent stays signed in after a restart and after the token has expired', async ({ open, page, sandbox }) => {
  await storeSession(page, sandbox)
  await open('sembrio')
  await expect(page.getByRole('tab', { name: 'Dashboard' })).toBeVisible()
  sandbox.clock.forward(4000)
  await page.reload()
  await expect(page.getByRole('tab', { name: 'Dashboard' })).toBeVisible()
  const records: Record<string, string> = await page.evaluate(() => ({ ...localStorage }))
  expect(JSON.stringify(records)).not.toContain('eyJhbGciOi')
})

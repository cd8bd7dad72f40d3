import { expect, test } from '../fixtures'
import { signInBefore } from './signInBefore'

test('an agent stays signed in after a restart and after the token has expired', async ({ open, page, sandbox }) => {
  await signInBefore(page, sandbox)
  await open('sembrio')
  await expect(page.getByText('Aisyah Karim')).toBeVisible()
  sandbox.clock.forward(4000)
  await page.reload()
  await expect(page.getByText('Aisyah Karim')).toBeVisible()
  const records: Record<string, string> = await page.evaluate(() => ({ ...localStorage }))
  expect(JSON.stringify(records)).not.toContain('eyJhbGciOi')
})

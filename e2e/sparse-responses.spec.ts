import type { Locator, Page } from '@playwright/test'
import { expect, kelvaroMarkets, signIn, test } from './fixtures'
import { expectSignedIn, logIn } from './sembrio/logIn'

test.slow()

/** What an empty field must never look like. */
const nonsense = /.*(\b(NaN|undefined|null|Invalid Date)\b|\[object).*/

async function expectNoNonsense(page: Page) {
  await expect(page.getByRole('progressbar')).toHaveCount(0)
  expect((await page.locator('body').innerText()).match(nonsense)?.[0]).toBeUndefined()
}

/** Closes introductions above the tabs, which may appear late. */
const openTab = (page: Page, tab: Locator) =>
  expect(async () => {
    if (!(await tab.isVisible())) await page.goBack()
    await tab.click({ timeout: 5000 })
  }).toPass()

/** Presses an element, checks the screen, and goes back. */
async function visit(page: Page, testId: string) {
  const place = page.getByTestId(testId).first()
  if (!(await place.isVisible())) return
  await place.click()
  await expectNoNonsense(page)
  await page.goBack()
}

for (const seed of [1, 2, 3]) {
  for (const [market, ending, texts] of kelvaroMarkets) {
    test(`${market} copes with empty fields in responses, ${seed}`, async ({ open, sandbox }) => {
      const page = await open(market)
      const pageErrors: Error[] = []
      page.on('pageerror', error => pageErrors.push(error))
      await signIn(page, `agent.${ending}`, texts)
      sandbox.faults.plan({ kind: `sparse:${seed}` })
      await page.reload()
      const tabs = page.getByRole('tab')
      await expect(tabs.first()).toBeVisible()
      for (const tab of [...(await tabs.all()), page.getByRole('tab', { name: texts['home.title'] })]) {
        await openTab(page, tab)
        await expectNoNonsense(page)
      }
      for (const place of ['test-dashboard-avatar', 'test-home-lead-0']) await visit(page, place)
      expect(pageErrors).toEqual([])
    })
  }

  // With the other seeds, the agent's permissions are missing, so the sign-in fails.
  if (seed > 1) continue
  test('sembrio copes with empty fields in responses', async ({ open, sandbox }) => {
    const page = await open('sembrio')
    const pageErrors: Error[] = []
    page.on('pageerror', error => pageErrors.push(error))
    await logIn(page)
    await expectSignedIn(page)
    sandbox.faults.plan({ kind: `sparse:${seed}` })
    await page.reload()
    await expectSignedIn(page)
    for (const tab of await page.getByRole('tab').all()) {
      await tab.click()
      await expectNoNonsense(page)
    }
    expect(pageErrors).toEqual([])
  })
}

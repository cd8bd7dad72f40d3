/*
 * Runs the axe-core checker on screens of the app and expects no problem of serious or critical
 * impact. One test takes the sign-in screen, a series of tests takes the screens from the shared
 * list in batches, and the last walks through the listing editor up to its preview. Each check
 * reads the page as it stands, so a test first waits for a sign that the wanted screen is there.
 * After sign-in these checks are soft, so a problem on one screen doesn't keep the later ones from
 * being checked.
 */
import { readFileSync } from 'node:fs'
import type { Page } from '@playwright/test'
import type { run } from 'axe-core'
import { expect, signIn, test } from '../fixtures'
import { english } from '../texts'
import { screens } from './screens'

test.slow()

const checker = readFileSync(require.resolve('axe-core/axe.min.js'), 'utf8')

const ruleOptions = {
  // The brand's colours and the names of its controls are fixed.
  'color-contrast': { enabled: false },
  'link-in-text-block': { enabled: false },
  'label-content-name-mismatch': { enabled: false },
  // This rule reports a title that is scrolled out of view as missing.
  'label-title-only': { enabled: false }
}

/** Returns the accessibility problems on a page, and where they are. */
async function findProblems(page: Page) {
  // A reload discards the page's globals, so the script is evaluated again before each run; it
  // defines the axe object used by the next call.
  await page.evaluate(checker)
  const { violations } = await page.evaluate(
    rules => (globalThis as unknown as { axe: { run: typeof run } }).axe.run(document, { rules }),
    ruleOptions
  )
  return violations
    .filter(({ impact }) => impact === 'serious' || impact === 'critical')
    .map(({ help, nodes }) => ({ help, places: nodes.map(({ html }) => html) }))
}

test('the sign-in screen is accessible', async ({ open }) => {
  const page = await open('singapore')
  await expect(page.getByLabel(english['login.username'], { exact: true })).toBeVisible()
  expect(await findProblems(page)).toEqual([])
})

/** How many screens each test checks. */
const share = 10

// With 25 screens this would make three tests, starting from numbers 1, 11 and 21, the last with
// five screens.
for (let first = 0; first < screens.length; first += share) {
  test(`screens are accessible, from number ${first + 1}`, async ({ open }) => {
    const page = await open('singapore')
    await signIn(page, 'agent.sg')
    for (const [tab, presses, sign] of screens.slice(first, first + share)) {
      await page.reload()
      await page.getByRole('tab', { name: english[tab] }).click()
      for (const press of presses) {
        // A press is a test id to click, or an id and a text to fill: "search=abc" fills "abc"
        // into the control "search". An id without a text is clicked.
        const [id = '', text] = press.split('=')
        const control = page.getByTestId(id).first()
        await (text ? control.fill(text) : control.click())
      }
      await expect(page.getByTestId(sign).first()).toBeVisible()
      expect.soft(await findProblems(page), [tab, ...presses].join(' > ')).toEqual([])
    }
  })
}

test('every step of the newer listing editor is accessible', async ({ open, sandbox }) => {
  const { id } = sandbox.world.agentNamed('agent.sg@example.com')
  const listing = sandbox.world
    .listingsOf(id)
    .find(
      ({ status, type, bedrooms, isMisplaced }) => status === 'ACT' && type === 'SALE' && bedrooms > 0 && !isMisplaced
    )!
  const page = await open('singapore', `/Lcv3Screen?listingId=${listing.id}&listingStatus=ACT&x=?link=`)
  await signIn(page, 'agent.sg')
  for (const step of ['listing-type', 'location', 'unit-details', 'price', 'description', 'gallery']) {
    await page.getByRole('button', { name: 'Your progress' }).click()
    const tab = page.getByTestId(`test-progress-tab-${step}`)
    await expect(tab).toBeVisible()
    if (step === 'listing-type') expect.soft(await findProblems(page), 'progress').toEqual([])
    // The title is read before the click, because the click hides the tab; it then identifies the
    // heading of the opened step.
    const title = (await tab.textContent())!
    await tab.click()
    await expect(page.getByRole('heading', { name: title, exact: true })).toBeVisible()
    await expect(tab).toBeHidden()
    expect.soft(await findProblems(page), step).toEqual([])
  }
  await page.getByRole('button', { name: 'Next' }).click()
  await expect(page.getByText('What buyers will see')).toBeVisible()
  expect.soft(await findProblems(page), 'preview').toEqual([])
})

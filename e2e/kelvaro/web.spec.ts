/*
 * Exercises the bridge between the app and portal pages shown in an iframe, which steer the app by
 * posting messages to their parent. `openMessages` brings a test to the page whose buttons post
 * them; the tests then check which screen opens, what is downloaded and how Back behaves. Messages
 * that lead to a wrong address, or come from a foreign page, must have no effect. Counts of
 * requests and downloads reveal effects that the screen wouldn't show.
 */
import { readFile } from 'node:fs/promises'
import type { Page } from '@playwright/test'
import { expect, openAccount, signIn, test } from '../fixtures'
import { english } from '../texts'

/**
 * A frame locator is resolved at each use, so these helpers keep working after the iframe
 * navigates or is opened anew.
 */
const frame = (page: Page) => page.frameLocator('iframe')
const heading = (page: Page, name: string) => frame(page).getByRole('heading', { name })
const account = (page: Page) => page.getByTestId('test-account-name')
/**
 * Matches the tab while it is selected, so finding it visible also proves that the app switched to
 * it.
 */
const tab = (page: Page, id: 'home.title' | 'listings.tab') =>
  page.getByRole('tab', { name: english[id], selected: true })

/** Opens the receipts, and follows a link there to the page that posts messages. */
async function openMessages(page: Page) {
  await openAccount(page)
  await page.getByTestId('test-more-billing').click()
  await frame(page).getByRole('link', { name: 'sg' }).click()
  await expect(heading(page, 'Messages')).toBeVisible()
}
/** Goes back without `page.goBack()`, which would wait for the app's own page to load. */
const pressBack = (page: Page) => page.evaluate(() => history.back())
const pressPageButton = (page: Page, message: string) => frame(page).getByRole('button', { name: message }).click()

test('a page of the portal opens the screens of the app', async ({ open, sandbox }) => {
  test.slow()
  const page = await open('singapore')
  await signIn(page, 'agent.sg')
  // Counts reads of single listings. The pattern ends after the digits, so `/listingManagement/12`
  // counts and `/listingManagement/12/media` doesn't.
  const listingReloads = () =>
    sandbox.requests.filter(({ path }) => /\/bff\/v1\/listingManagement\/\d+$/.test(path)).length

  await openMessages(page)
  await pressPageButton(page, 'Load again')
  await expect(heading(page, 'Receipts')).toBeVisible()
  await frame(page).getByRole('link', { name: 'sg' }).click()
  await pressPageButton(page, 'Leave the editor')
  await expect(page.locator('iframe')).toHaveCount(0)
  await expect(account(page)).toBeVisible()

  // A running total, as the sandbox's list of requests isn't emptied between rounds: it stays 0,
  // 0, then becomes 1 and 2.
  let expected = 0
  // `as const` keeps each pair a tuple; otherwise `message` would be typed as string or number and
  // couldn't be passed on as a button name.
  for (const [message, reads] of [
    ['Open my listings', 0],
    ['Go to the drafts', 0],
    ['Leave after posting', 1],
    ['Offer more', 1]
  ] as const) {
    await openMessages(page)
    await pressPageButton(page, message)
    if (reads > 0) {
      // The offer is for the listing that was posted there, and a second one follows.
      for (const title of [/Get Zephra/, english['nav.promote.title']]) {
        await expect(page.getByText(title).first()).toBeVisible()
        await page.getByTestId('upsell-not-now').last().click()
      }
      await page.getByRole('button', { name: 'Go to my listings' }).click()
    }
    await expect(tab(page, 'listings.tab')).toBeVisible()
    expected += reads
    expect(listingReloads()).toBe(expected)
  }

  await openMessages(page)
  await pressPageButton(page, 'Write another')
  // Accepts an iframe that is gone as well as one that is still mounted but not shown, unlike the
  // count of 0 used above.
  await expect(page.locator('iframe')).toBeHidden()
  await page.screenshot({ path: 'test-results/screens/web-creation.png' })
})

test('an invoice is saved as a file, and messages from external pages are ignored', async ({ open, context }) => {
  // Records each request that reaches the foreign address. The route answers them itself, so
  // nothing leaves the test.
  const requestedUrls: string[] = []
  await context.route('https://elsewhere.example/**', route => {
    requestedUrls.push(route.request().url())
    return route.fulfill({
      contentType: 'text/html',
      body: `<h1>Elsewhere</h1><script>
        parent.postMessage('LMP', '*')
        parent.postMessage('http://localhost:4010/agent-web/invoices/2041', '*')
      </script>`
    })
  })
  const page = await open('singapore')
  await signIn(page, 'agent.sg')
  await openMessages(page)
  // Deliberately not awaited yet: the download may begin during the click that follows.
  const arrival = page.waitForEvent('download')
  await pressPageButton(page, 'Download the invoice')
  const file = await arrival
  expect(file.suggestedFilename()).toBe('INV-2041.pdf')
  // Latin-1 maps every byte to one character, so binary content can be read as text and its first
  // bytes compared.
  expect(await readFile(await file.path(), 'latin1')).toMatch(/^%PDF/)

  // The agent's token must not go to an address that isn't the billing service's.
  const inFrame = page.frames().at(-1)!
  // Posted from inside the genuine portal page, so the sender is right and the address alone is
  // wrong.
  await inFrame.evaluate(() => parent.postMessage('https://elsewhere.example/invoices/1', '*'))
  // Has to come before the navigation below, which adds an entry to this list itself.
  expect(requestedUrls).toEqual([])

  let downloads = 0
  page.on('download', () => downloads++)
  // The foreign page posts two messages as it loads, one of them a valid invoice address. Here the
  // address is right and the sender is wrong.
  await inFrame.evaluate(() => void location.assign('https://elsewhere.example/'))
  await expect(heading(page, 'Elsewhere')).toBeVisible()
  // Something that must not happen can't be awaited, so the page gets a fixed time to react to the
  // messages.
  await page.waitForTimeout(500)
  expect(downloads).toBe(0)
  await expect(heading(page, 'Elsewhere')).toBeVisible()
})

test('Back goes through the followed links, which are gone once the page is closed', async ({ open }) => {
  const page = await open('singapore')
  await signIn(page, 'agent.sg')
  await openMessages(page)
  await pressBack(page)
  await expect(heading(page, 'Receipts')).toBeVisible()
  await pressBack(page)
  await expect(page.locator('iframe')).toHaveCount(0)
  await expect(account(page)).toBeVisible()

  await openMessages(page)
  // The toolbar button closes the whole page, although a link was followed in it. The next Back
  // must therefore lead to the home tab, not to an entry left behind by the iframe.
  await page.getByTestId('test-webview-toolbar-back-button').click()
  await expect(account(page)).toBeVisible()
  await pressBack(page)
  await expect(tab(page, 'home.title')).toBeVisible()
})

/*
 * Scrolls through a list of prospects, with one failing request on the way, then sorts it and
 * exports it in two formats. A listener records the page number of each list request, and these
 * numbers are the evidence: they show repeats, the restart after sorting and unwanted loading. The
 * listener has to be in place before the list first loads.
 */
import { expect, signIn, test } from '../fixtures'
import { english } from '../texts'

test('prospects are sorted, which starts at the first page, loaded page by page, and exported', async ({
  open,
  sandbox
}) => {
  const page = await open('singapore')
  await signIn(page, 'agent.sg')
  await page.getByRole('tab', { name: english['tools.title'] }).click()
  await page.getByRole('button', { name: english['tools.scoutvale.title'] }).click()
  await page.getByTestId('test-scoutvale-get-started').click()
  await page.getByTestId('test-scoutvale-show').click()

  const cards = page.getByTestId('test-scoutvale-prospect')
  const pages: number[] = []
  page.on('request', request => {
    if (request.url().includes('/getProspects')) pages.push(request.postDataJSON().pagination.page)
  })
  await expect(cards.first()).toBeVisible()
  // The wheel acts on whatever is under the pointer, so it has to rest on the list before
  // scrolling.
  await cards.first().hover()
  sandbox.faults.plan({ path: '/agent-insights/v1/getProspects', kind: '500', times: 1 })
  const retry = page.getByTestId('scoutvale-results-failure-retry')
  // Scrolls and checks again until the condition holds, as one turn of the wheel may not reach the
  // next page.
  const scrollTo = (isThere: () => Promise<boolean> | boolean) =>
    expect(async () => {
      await page.mouse.wheel(0, 1500)
      expect(await isThere()).toBe(true)
    }).toPass()
  await scrollTo(() => retry.isVisible())
  await retry.click()
  await scrollTo(() => pages.includes(5))
  // Exactly one number may occur twice, that of the failed page. For example, 1, 2, 2, 3, 4, 5 has
  // six entries and five different values.
  expect(new Set(pages).size).toBe(pages.length - 1)
  // Few cards in the document after five pages show that those far out of view are not kept there.
  expect(await cards.count()).toBeLessThan(30)

  // On a small phone, there is something to scroll even while the list loads.
  await page.setViewportSize({ width: 320, height: 568 })
  await page.getByTestId('test-scoutvale-results-sort').click()
  // The array is emptied in place because the listener keeps pushing to it. This must precede the
  // choice of order, or its request would be lost.
  pages.length = 0
  await page.getByRole('radio', { name: english['scoutvale.results.sort.highest-gains'] }).click()
  await expect(cards.first()).toBeInViewport()

  for (const format of ['pdf', 'csv'] as const) {
    await page.getByTestId('test-scoutvale-export').click()
    await page.getByRole('radio', { name: english[`scoutvale.results.export.${format}`] }).click()
    const file = page.waitForEvent('download')
    await page.getByTestId('test-scoutvale-export-download').click()
    expect((await file).suggestedFilename()).toMatch(new RegExp(`^scoutvale_addresses_.*\\.${format}$`))
  }
  // If the list had stayed further down, it would have requested more pages.
  expect(pages).toEqual([1])
})

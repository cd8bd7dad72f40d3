import { expect, test } from './fixtures'

test('a long list draws the rows in view, which the keyboard walks through in order', async ({ openPage }) => {
  const page = await openPage('Long list')
  const list = page.getByTestId('listings')
  const rows = list.getByRole('checkbox')
  const numbers = async () =>
    (await rows.allTextContents()).map(text => Number.parseInt(text.replace('Listing ', ''), 10))
  await expect(rows.first()).toBeVisible()
  expect(await rows.count()).toBeLessThan(40)

  await rows.nth(1).tap()
  await list.evaluate(element => element.scrollTo(0, 30_000))
  const row = list.getByRole('checkbox', { name: /^Listing 450\b/ })
  await expect.poll(async () => (await numbers()).at(-1)).toBeGreaterThan(400)
  await expect.poll(async () => (await numbers()).every((each, at, all) => at === 0 || all[at - 1]! < each)).toBe(true)
  expect(await rows.count()).toBeLessThan(40)

  // Row by row, further than what was drawn at first.
  await rows.last().focus()
  while ((await row.count()) === 0 || !(await row.evaluate(element => element === document.activeElement))) {
    await page.keyboard.press('Tab')
    await page.waitForTimeout(50)
  }
  await page.keyboard.press('Space')
  await expect(row).toBeChecked()
  await list.evaluate(element => element.scrollTo(0, 0))
  await expect(list).toContainText('2 chosen')
  await expect(rows.nth(1)).toBeChecked()
  await expect(rows.nth(2)).not.toBeChecked()
})

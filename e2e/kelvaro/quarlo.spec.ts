/*
 * Walks through Quarlo from the price chart to the filtered sales, on to the project of the most
 * expensive one, and back out. Views open on top of one another and stay in the document, so
 * several locators need first, last or a parent to hit the right one. The way back closes them in
 * reverse order.
 */
import { expect, signIn, test } from '../fixtures'
import { english } from '../texts'

test('an agent filters sales in Quarlo, opens the project of the highest price and saves its report', async ({
  open
}) => {
  const page = await open('malaysia')
  await signIn(page, 'agent.my')
  await page.getByRole('tab', { name: english['tools.title'] }).click()
  await page.getByTestId('test-tools-quarlo').getByRole('button').click()
  const chart = page.getByTestId('quarlo-price-chart')
  await expect(chart.locator('svg')).toBeVisible()
  await page.screenshot({ path: 'test-results/screens/quarlo.png' })
  const latestMonth = await page.getByTestId('quarlo-month').innerText()
  // The chart ignores keys until its library has loaded.
  await expect(async () => {
    await chart.press('Home')
    // The short timeout ends a fruitless attempt quickly, so that the key is pressed again.
    await expect(page.getByTestId('quarlo-month')).not.toHaveText(latestMonth, { timeout: 1000 })
  }).toPass()

  await page.getByTestId('quarlo-filters').click()
  await page.getByTestId('quarlo-filter-CONDO').click()
  await page.getByTestId('quarlo-from').click()
  const years = page.getByRole('button', { name: /^\d{4}$/, disabled: false })
  // This click needs exactly one match, which holds as long as only the button that shows the
  // years is there.
  await years.click()
  // The button that shows the years comes before them.
  await years.nth(1).click()
  const months = page.getByRole('button', { name: /^[A-Z][a-z]{2}$/, disabled: false })
  await months.first().click()
  // The months disappear once one is chosen, so the picker is closed before the next click.
  await expect(months).toHaveCount(0)

  await page.getByTestId('quarlo-open-transactions').click()
  await page.getByTestId('quarlo-sort-price').click()
  // The locator is evaluated at each use, so it can check the first sale again after the project
  // is closed.
  const sale = page.getByTestId('quarlo-sale').first()
  await expect(sale).toContainText('Taman Duta KLCC')
  await sale.click()
  await page.getByTestId('quarlo-show-project').first().click()
  // The project uses the same test id as the view Quarlo starts with; the last one is the one
  // opened most recently.
  const project = page.getByTestId('quarlo-home').last()
  await expect(project.getByTestId('quarlo-scope')).toHaveText('Taman Duta KLCC')
  await expect(project.getByTestId('quarlo-share').filter({ hasText: 'Taman Duta KLCC' })).toBeVisible()

  const download = page.waitForEvent('download')
  await project.getByTestId('quarlo-report').click()
  expect((await download).suggestedFilename()).toMatch(/^quarlo_report_.*\.pdf$/)
  await expect(project.getByText('Your report is ready.')).toBeVisible()

  await project.getByTestId('quarlo-back').click()
  await expect(sale).toContainText('Taman Duta KLCC')
  await page.getByTestId('quarlo-transactions').getByTestId('quarlo-back').click()
  // Here the start view has to be the only one left, as the locator must match a single element.
  await page.getByTestId('quarlo-home').getByTestId('quarlo-back').click()
  await expect(page.getByTestId('test-tools-quarlo')).toBeVisible()
})

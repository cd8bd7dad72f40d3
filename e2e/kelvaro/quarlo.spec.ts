import { expect, signIn, test } from '../fixtures'
import { english } from '../texts'

test('an agent selects a project in Quarlo, views its sales and saves the report', async ({ open }) => {
  const page = await open('malaysia')
  await signIn(page, 'agent.my')
  await page.getByRole('tab', { name: english['tools.title'] }).click()
  await page.getByTestId('test-tools-quarlo').getByRole('button').click()
  await expect(page.getByTestId('quarlo-price-chart').locator('svg')).toBeVisible()
  await page.screenshot({ path: 'test-results/screens/quarlo.png' })

  await page.getByTestId('quarlo-open-projects').click()
  const [name, sales] = await Promise.all([
    page.getByTestId('quarlo-project').first().locator('> div > div').first().innerText(),
    page
      .getByTestId('quarlo-project')
      .first()
      .getByText(/^\d+ sales$/)
      .innerText()
  ])
  await page.getByTestId('quarlo-project').first().click()
  await expect(page.getByTestId('quarlo-scope')).toHaveText(name)
  await expect(page.getByTestId('quarlo-share').filter({ hasText: name })).toContainText(sales)

  const download = page.waitForEvent('download')
  await page.getByTestId('quarlo-report').click()
  expect((await download).suggestedFilename()).toMatch(/^quarlo_report_.*\.pdf$/)
  await expect(page.getByText('Your report is ready.')).toBeVisible()

  await page.getByTestId('quarlo-open-transactions').click()
  await expect(page.getByTestId('test-quarlo-pagination')).toContainText(`of ${sales.split(' ')[0]}`)
  await page.getByTestId('quarlo-transactions').getByTestId('quarlo-back').click()
  await page.getByTestId('quarlo-home').getByTestId('quarlo-back').click()
  await expect(page.getByTestId('test-tools-quarlo')).toBeVisible()
})

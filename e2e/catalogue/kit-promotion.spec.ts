import { expect, test } from './fixtures'

test('the keyboard moves through the days of a promotion, and days without a result have no tip', async ({
  openPage
}) => {
  const page = await openPage('Kit: promotion')
  const chart = page.getByRole('slider', { name: 'Results by day' }).first()
  // Until the chart has rendered, it shows a spinner, and has no days to move to.
  await expect(chart.locator('svg')).toContainText(/\d+ \w+/)
  await chart.focus()
  await page.keyboard.press('Home')
  await expect(chart).toHaveAttribute('aria-valuetext', /^\d+ \w+: 0$/)
  const tip = chart.getByText(/^\d+ \w+\s+7$/)
  await expect(tip).toBeHidden()
  await page.keyboard.press('ArrowRight')
  await expect(tip).toBeVisible()
})

import { expect, test } from './fixtures'

test('the days of a promotion are read by the keyboard, and those without a result have no tip', async ({
  openPage
}) => {
  const page = await openPage('Kit: promotion')
  const chart = page.getByRole('slider', { name: 'Results by day' }).first()
  await expect(chart.locator('svg')).toBeVisible()
  await chart.focus()
  await page.keyboard.press('Home')
  await expect(chart).toHaveAttribute('aria-valuetext', /^\d+ \w+: 0$/)
  const tip = chart.getByText(/^\d+ \w+\s+7$/)
  await expect(tip).toBeHidden()
  await page.keyboard.press('ArrowRight')
  await expect(tip).toBeVisible()
})

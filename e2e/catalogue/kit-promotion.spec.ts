import { expect, test } from './fixtures'

test('the days of a promotion are read by the keyboard, and those without a result have no tip', async ({
  openPage
}) => {
  const page = await openPage('Kit: promotion')
  const chart = page.getByRole('slider', { name: 'Results by day' }).first()
  // Until the drawing stands, something turns in its place, and there are no days to go to.
  await expect(chart.locator('svg')).toContainText(/\d+ \w+/)
  await chart.focus()
  await page.keyboard.press('Home')
  await expect(chart).toHaveAttribute('aria-valuetext', /^\d+ \w+: 0$/)
  const tip = chart.getByText(/^\d+ \w+\s+7$/)
  await expect(tip).toBeHidden()
  await page.keyboard.press('ArrowRight')
  await expect(tip).toBeVisible()
})

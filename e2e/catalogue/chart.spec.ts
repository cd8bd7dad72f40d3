/*
 * Touches a chart and presses keys on it, and reads the selected day from its tooltip. Both tests
 * start with openChart, which returns the chart's corner so that touches can be placed relative to
 * it.
 */
import type { Page } from '@playwright/test'
import { expect, test } from './fixtures'

const openChart = async (openPage: (family: string) => Promise<Page>) => {
  const page = await openPage('Chart')
  const plot = page.getByRole('slider', { name: 'Views a day' })
  await expect(plot.locator('svg')).toContainText('01-08')
  // Measured once a date label is drawn, because the later touches all rely on this one position.
  const { x, y } = (await plot.boundingBox())!
  return { page, plot, tooltip: page.getByTestId('tooltip'), x, y }
}

test('a chart by touch and by keyboard', async ({ openPage }) => {
  const { page, plot, tooltip, x, y } = await openChart(openPage)
  await page.touchscreen.tap(x + 60, y + 100)
  await expect(tooltip).toContainText('01-03')

  const browser = await page.context().newCDPSession(page)
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...touchPoints: { x: number; y: number }[]) =>
    browser.send('Input.dispatchTouchEvent', { type, touchPoints })
  await touch('touchStart', { x: x + 60, y: y + 100 })
  // The finger moves on in steps of 20. The tap at 60 selected 01-03, and the drag's end at 300
  // selects 01-26.
  for (let step = 80; step <= 300; step += 20) await touch('touchMove', { x: x + step, y: y + 100 })
  await touch('touchEnd')
  await expect(tooltip).toContainText('01-26')
  // This is where the finger left the chart, and a tap on the day that is already selected hides
  // the tooltip.
  await page.touchscreen.tap(x + 300, y + 100)
  await expect(tooltip).toHaveCount(0)

  // Home goes to the first day, so one step to the right is 01-02.
  await plot.press('Home')
  await page.keyboard.press('ArrowRight')
  await expect(tooltip).toContainText('01-02')
  await expect(plot).toHaveAttribute('aria-valuetext', /^01-02: \d+$/)
  await page.keyboard.press('Escape')
  await expect(tooltip).toHaveCount(0)
})

test('a chart is as wide as its window', async ({ openPage }) => {
  const { page, plot } = await openChart(openPage)
  for (const width of [700, 360]) {
    await page.setViewportSize({ width, height: 800 })
    // The chart is 32 points narrower than the window: 668 for 700, and 328 for 360.
    await expect(plot.locator('svg')).toHaveAttribute('width', String(width - 32))
  }
})

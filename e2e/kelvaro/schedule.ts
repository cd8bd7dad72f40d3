import { expect, type Page } from '@playwright/test'

/** Adds a time to a weekday. */
export async function addTime(page: Page, weekday: string, time: string) {
  await page.getByTestId(`test-add-schedules-cta-${weekday.replace(' ', '-')}`).click()
  const picker = page.getByTestId('test-date-picker-modal')
  await picker.locator('input').fill(time)
  await picker.locator('input').press('Enter')
  await expect(picker).toBeHidden()
}

export const inDays = (days: number) => new Date(Date.now() + days * 86_400_000)

export async function chooseDay(page: Page, day: Date) {
  await expect(page.getByTestId('test-auto-repost-duration-confirm')).toBeInViewport({ ratio: 1 })
  const place = page.getByTestId(`test-auto-repost-duration-${day.toLocaleDateString('en-CA')}-cta`)
  if (!(await place.isVisible())) await page.getByTestId('test-auto-repost-duration-next-month').click()
  await place.click()
}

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

/** Selects a range of days on the open bottom sheet. */
export async function chooseDays(page: Page, from: Date, to: Date, sheet = 'auto-repost-duration') {
  const confirm = page.getByTestId(`test-${sheet}-confirm`)
  await expect(confirm).toBeInViewport({ ratio: 1 })
  for (const day of [from, to]) {
    const place = page.getByTestId(`test-${sheet}-${day.toLocaleDateString('en-CA')}-cta`)
    // The first days of the next month are visible, too, but disabled.
    if (!(await place.isVisible()) || !(await place.isEnabled()))
      await page.getByTestId(`test-${sheet}-next-month`).click()
    await place.click()
  }
  await confirm.click()
  await expect(confirm).toBeHidden()
}

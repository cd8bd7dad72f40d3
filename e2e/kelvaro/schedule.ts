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

/** Chooses from one day to another, on the sheet that is open. */
export async function chooseDays(page: Page, from: Date, to: Date, sheet = 'auto-repost-duration') {
  const confirm = page.getByTestId(`test-${sheet}-confirm`)
  await expect(confirm).toBeInViewport({ ratio: 1 })
  for (const day of [from, to]) {
    const place = page.getByTestId(`test-${sheet}-${day.toLocaleDateString('en-CA')}-cta`)
    // The first days of the next month show, too, but cannot be pressed.
    if (!(await place.isVisible()) || !(await place.isEnabled()))
      await page.getByTestId(`test-${sheet}-next-month`).click()
    await place.click()
  }
  await confirm.click()
  await expect(confirm).toBeHidden()
}

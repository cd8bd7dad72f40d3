/*
 * Fills in the input of a dialog for dates, and checks which values it accepts and which ways of
 * closing it keep the old one. The first test is about the earliest time allowed. The second
 * confirms a day, and then tries to leave with another day in four ways.
 */
import { expect, test } from './fixtures'

test('a day and a time are chosen by keyboard, within their limits', async ({ openPage }) => {
  const page = await openPage('Date and time picker')
  const example = page.getByTestId('example-Day and time')
  const open = example.getByRole('button')
  const dialog = page.getByRole('dialog', { name: 'When do you want to repost?' })
  const field = dialog.getByLabel('When do you want to repost?')

  await open.press('Enter')
  await expect(field).toBeFocused()
  await expect(field).toHaveValue('2026-01-05T14:30')
  await field.fill('2026-01-04T10:00')
  // The fourth of January is before the limit, so Enter confirms nothing and the dialog stays
  // open.
  await field.press('Enter')
  await expect(dialog).toBeVisible()
  // The input has no seconds, so 09:15 has to be accepted although the limit falls inside that
  // minute.
  await field.fill('2026-01-05T09:15')
  await field.press('Enter')
  await expect(dialog).toHaveCount(0)
  // The limit is within the selected minute.
  await expect(open).toHaveText('Mon Jan 05 2026 09:15:20')
  await expect(open).toBeFocused()
})

test('a new day keeps the time, and Escape, Back, Cancel and a tap outside change nothing', async ({ openPage }) => {
  const page = await openPage('Date and time picker')
  const day = page.getByTestId('example-Day')
  const dialog = page.getByRole('dialog')

  await day.getByRole('button').click()
  await dialog.locator('input').fill('2026-01-20')
  await dialog.getByRole('button', { name: 'Confirm' }).click()
  await expect(day).toContainText('Tue Jan 20 2026 14:30:20')

  const dismissals = [
    () => page.keyboard.press('Escape'),
    () => page.goBack(),
    () => page.touchscreen.tap(5, 5),
    () => dialog.getByRole('button', { name: 'Cancel' }).click()
  ]
  for (const dismiss of dismissals) {
    await day.getByRole('button').click()
    // A different day is filled in before each dismissal, so one that confirmed by mistake would
    // show Jan 21.
    await dialog.locator('input').fill('2026-01-21')
    await dismiss()
    await expect(dialog).toHaveCount(0)
    await expect(day).toContainText('Tue Jan 20 2026 14:30:20')
  }
})

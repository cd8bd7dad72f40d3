/*
 * Tests a date field by touch in two packages, and by keyboard in one of them. The clock stands at
 * noon on 10 March 2026 in Singapore, so the disabled days and the day called today don't depend
 * on when the tests run. The touch test opens and closes the calendar from several points of the
 * field, and the keyboard test walks through it by days and weeks.
 */
import { expect, test } from './fixtures'

test.use({ locale: 'en-SG', timezoneId: 'Asia/Singapore' })
// Set before openPage loads the page, so the app sees this date from its first render. Timers
// still run, as only the date is fixed.
test.beforeEach(({ page }) => page.clock.setFixedTime('2026-03-10T12:00:00+08:00'))

for (const name of ['listingCreation', 'sharedFeatures']) {
  test(`a date field by touch: ${name}`, async ({ openPage }) => {
    const page = await openPage('Calendar', { package: name })
    const field = page.getByTestId('auction')
    const grid = field.getByText('Wed')
    const icon = field.locator('svg').first()
    // Measure from the field, because the page scrolls when the calendar opens.
    const [frame, mark] = [(await field.boundingBox())!, (await icon.boundingBox())!]
    // Touches 200 points to the left of the icon and `below` points under its top edge, so -10
    // lands higher than the icon.
    const touchBeside = (below: number) =>
      field.tap({ position: { x: mark.x - frame.x - 200, y: mark.y - frame.y + below } })

    // Each tap toggles the calendar once, wherever it hits the field.
    await icon.tap()
    await expect(grid).toBeVisible()
    await expect(field.getByRole('button', { name: '11 April 2026' })).toBeInViewport({ ratio: 1 })
    await icon.tap()
    await expect(grid).toHaveCount(0)
    await touchBeside(12)
    await expect(grid).toBeVisible()
    await touchBeside(12)
    await expect(grid).toHaveCount(0)
    await touchBeside(-10)
    await expect(grid).toBeVisible()

    await field.getByRole('button', { name: 'Apr 2026' }).tap()
    // The word boundary keeps 12 April and 22 April from matching.
    await field.getByRole('button', { name: /\b2 April 2026/ }).tap()
    await expect(grid).toHaveCount(0)
    // One package shows the date as text, the other in an input, whose value toHaveText wouldn't
    // see.
    if (name === 'listingCreation') await expect(page.getByTestId('auction-input')).toHaveText('02/04/2026')
    else await expect(field.getByRole('textbox')).toHaveValue('02/04/2026')
  })
}

test('a date field by keyboard', async ({ openPage }) => {
  const page = await openPage('Calendar', { package: 'listingCreation' })
  const field = page.getByTestId('auction')

  await field.getByRole('button', { name: 'Auction date dd/mm/yyyy' }).press('Enter')
  const today = field.getByRole('button', { name: '10 March 2026' })
  // Goes on until today has the focus, so the number of controls before it doesn't matter.
  while (!(await today.evaluate(day => day === document.activeElement))) await page.keyboard.press('Tab')
  // The 13th is disabled, and so is every day before today.
  for (const key of ['ArrowLeft', 'ArrowRight', 'ArrowRight', 'ArrowRight']) await page.keyboard.press(key)
  // ArrowLeft can't leave the 10th, so the three steps to the right are the 11th, the 12th and,
  // past the 13th, the 14th.
  await expect(field.getByRole('button', { name: '14 March 2026' })).toBeFocused()
  // Three weeks lead from 14 March over the 21st and the 28th to 4 April, so the focus has to
  // cross into the next month.
  for (let week = 0; week < 3; week += 1) await page.keyboard.press('ArrowDown')
  await expect(field.getByRole('button', { name: /\b4 April 2026/ })).toBeFocused()
  await page.keyboard.press('Enter')
  await expect(page.getByTestId('auction-input')).toHaveText('04/04/2026')
  await field.getByRole('button', { name: 'Auction date 04/04/2026' }).press('Enter')
  await expect(field.getByRole('button', { pressed: true })).toHaveText('4')

  await field.getByRole('button', { name: 'Clear the date' }).press('Enter')
  await expect(page.getByTestId('auction-input')).toHaveText('dd/mm/yyyy')
})

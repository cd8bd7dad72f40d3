/*
 * Tests controls of the kit: a range of dates, a time, a slider, a field for days, choices and an
 * accordion. Each test opens its own page and reads the result from the text shown or from the
 * control's state. Within a test the order matters, because later steps start from the value that
 * earlier ones left.
 */
import { expect, test } from './fixtures'

// Asks for the page as well, because its clock has to be set before openPage loads the catalogue
// into that same page.
test('a range of dates can span two months', async ({ page, openPage }) => {
  // Past days can't be selected.
  await page.clock.install({ time: '2027-01-20T12:00:00' })
  await openPage('Kit: dates')
  const example = page.getByTestId('example-A range')
  const opener = example.getByRole('button').first()
  const sheet = page.getByRole('dialog')
  // Without an exact name, 2 February 2027 would also match the 12th and the 22nd. It finds the
  // sheet's other buttons, too.
  const day = (name: string) => sheet.getByRole('button', { name, exact: true })

  await opener.press('Enter')
  await day('30 January 2027').tap()
  await day('Next month').tap()
  // The first day has to stay selected while the month changes, so that this one completes the
  // range.
  await day('2 February 2027').press('Enter')
  await expect(sheet).toContainText('30 Jan – 2 Feb 2027')
  await day('Confirm').press('Enter')
  await expect(sheet).toHaveCount(0)
  await expect(opener).toHaveText('Sat Jan 30 2027 - Tue Feb 02 2027')
})

test('a time is chosen', async ({ openPage }) => {
  const page = await openPage('Kit: dates')
  const opener = page.getByTestId('example-A time').getByRole('button')
  await opener.press('Enter')
  await page.getByRole('dialog').locator('input').fill('09:15')
  await page.getByRole('button', { name: 'Confirm' }).tap()
  await expect(opener).toHaveText('09:15')
})

test('a slider goes to where it is pressed or dragged, and follows the arrow keys', async ({ openPage }) => {
  const page = await openPage('Kit: sliders')
  const slider = page.getByRole('slider', { name: 'Priority' }).first()
  const thumb = (await slider.boundingBox())!
  // Stands for the start of the track: the positions below are counted from here in thirds.
  const start = { x: thumb.x + 24, y: thumb.y + 24 }
  // The track is 64 points narrower than the window.
  const third = (390 - 64) / 3

  // A third is about 109 points, so this tap lands about 239 from the start. The nearest stop is
  // the one at two thirds, High Priority.
  await page.touchscreen.tap(start.x + third * 2.2, start.y)
  await expect(slider).toHaveAttribute('aria-valuetext', 'High Priority')

  await page.mouse.move(start.x + third * 2, start.y)
  await page.mouse.down()
  await page.mouse.move(start.x + third * 1.5, start.y, { steps: 4 })
  // The marker also follows the pointer beside the track.
  await page.mouse.move(start.x + third * 0.9, start.y + 90, { steps: 4 })
  // Let go at 0.9 thirds, so the marker settles on the stop at one third, Medium Priority.
  await page.mouse.up()
  await expect(slider).toHaveAttribute('aria-valuetext', 'Medium Priority')

  // End goes to the last stop, and one step to the left of it is High Priority again.
  await slider.press('End')
  await expect(slider).toHaveAttribute('aria-valuetext', 'Highest Priority')
  await slider.press('ArrowLeft')
  await expect(slider).toHaveAttribute('aria-valuetext', 'High Priority')
})

test('a field for days only accepts digits', async ({ openPage }) => {
  const page = await openPage('Kit: marks and fields')
  const field = page.getByLabel('Days', { exact: true })
  await field.fill('')
  // A plain number input would let e, the minus and the point through, but here only 1 and 2 may
  // remain.
  await field.pressSequentially('1e-x2.')
  await expect(field).toHaveValue('12')
  // The field keeps 12 although it is above the limit. It shows the limit instead, and the button
  // for more is disabled.
  await expect(page.getByText('At most 10 days')).toBeVisible()
  await expect(page.getByRole('button', { name: 'More Days' })).toBeDisabled()
})

test('options are selected by touch and by keyboard, also on a sheet', async ({ openPage }) => {
  const page = await openPage('Kit: choices')
  const tenures = page.getByRole('radiogroup', { name: 'Tenure' }).first()
  // Pressing a key focuses Freehold without a click. The arrow then leads to the next option, and
  // Space selects it.
  await tenures.getByRole('radio', { name: 'Freehold' }).press('ArrowRight')
  await page.keyboard.press('Space')
  await expect(tenures.getByRole('radio', { name: '99-year leasehold', exact: true })).toBeChecked()

  const alerts = page.getByRole('switch', { name: 'Alerts' }).first()
  await alerts.press('Space')
  await expect(alerts).not.toBeChecked()
  await alerts.tap()
  await expect(alerts).toBeChecked()

  const sheet = page.getByRole('dialog', { name: 'Sort by' })
  await page.getByRole('button', { name: 'Sort' }).tap()
  await sheet.getByRole('radio', { name: /Price/ }).tap()
  await expect(sheet).toHaveCount(0)
  // The choice closed the sheet, so it is opened again to see that the choice was kept.
  await page.getByRole('button', { name: 'Sort' }).tap()
  await expect(sheet.getByRole('radio', { name: /Price/ })).toBeChecked()
  await page.keyboard.press('Escape')
  await expect(sheet).toHaveCount(0)
})

test('the keyboard skips the content of a closed accordion', async ({ openPage }) => {
  const page = await openPage('Kit: marks and fields')
  const title = page.getByRole('button', { name: 'Why is my listing not shown?' })
  const body = page.getByText('It waits for its photos to be checked.')
  await title.scrollIntoViewIfNeeded()
  // The accordion starts open, so nothing around its text is inert. Closing it keeps the text in
  // the document but makes it inert, which takes everything inside out of the Tab order.
  expect(await body.evaluate(element => element.closest('[inert]') === null)).toBe(true)
  await title.press('Enter')
  await expect(title).toHaveAttribute('aria-expanded', 'false')
  // Read once and without waiting, so the content has to be inert by the time aria-expanded is
  // false.
  expect(await body.evaluate(element => element.closest('[inert]') !== null)).toBe(true)
})

/*
 * Tests text, number, search and select fields by touch and by keyboard. Much of it is about the
 * focus: keys go to whatever has it, so a step only works if the one before left the focus in the
 * right place. The search test runs for two packages, whose pages share their labels and test ids.
 */
import { expect, test } from './fixtures'

test('a text field by touch and by keyboard', async ({ openPage }) => {
  const page = await openPage('Text field')
  const signIn = page.getByTestId('example-Signing in')
  const password = page.getByLabel('Password', { exact: true })

  await page.getByLabel('Email').tap()
  await page.keyboard.type('mei@agency.sg')
  await page.keyboard.press('Enter')
  await expect(password).toBeFocused()
  // Typed into whatever has the focus, so the text only reaches the password if Enter has moved on
  // from the email.
  await page.keyboard.type('secret')

  // The button beside the input doesn't take the focus, so a phone's keyboard stays open.
  await page.getByRole('button', { name: 'Show the password' }).tap()
  await expect(password).not.toHaveAttribute('type', 'password')
  await expect(password).toBeFocused()
  await page.keyboard.press('Enter')
  await expect(signIn).toContainText('Signed in with secret')
})

test('a number is typed and pasted as digits, up to its limit', async ({ openPage, context }) => {
  // The page writes to the clipboard itself further down, which the browser may refuse without
  // this permission.
  await context.grantPermissions(['clipboard-read', 'clipboard-write'])
  const page = await openPage('Text field')
  const price = page.getByTestId('example-Normal').getByRole('textbox')

  await price.fill('')
  // Sent key by key, as a person would type it. Of the four characters, the field keeps 1 and 2.
  await price.pressSequentially('1a-2')
  await expect(price).toHaveValue('12')
  await page.evaluate(() => navigator.clipboard.writeText('9,123 456 789'))
  // Home puts the paste in front of 12. The pasted text has ten digits, but the limit is nine in
  // all, so only the first seven fit: 9123456, followed by 12.
  await price.press('Home')
  await price.press('Control+V')
  await expect(price).toHaveValue('912345612')
  // One undo takes back the whole paste, so filtering the digits must not break the browser's undo
  // history.
  await price.press('Control+Z')
  await expect(price).toHaveValue('12')
})

for (const name of ['kelvaro', 'listingCreation']) {
  test(`a search field by touch and by keyboard: ${name}`, async ({ openPage }) => {
    const page = await openPage('Search field', { package: name })
    const search = page.getByLabel('Search', { exact: true })
    const clear = page.getByRole('button', { name: 'Clear the search' })

    await search.tap()
    // The field starts with a text, because the button that clears it is gone while the field is
    // empty.
    await clear.tap()
    await expect(search).toHaveValue('')
    await expect(search).toBeFocused()
    await expect(clear).toHaveCount(0)
    await page.keyboard.type('Orchard')
    // Tab leads from the input to the button that clears it, and Enter presses that button.
    await page.keyboard.press('Tab')
    await page.keyboard.press('Enter')
    await expect(search).toHaveValue('')

    const elsewhere = page.getByLabel('Property name')
    // This field shows in its value how often it was opened. A tap on the group around it and
    // Enter in the input have to add one each.
    await page.getByTestId('example-A search held elsewhere').getByRole('group').tap()
    await expect(elsewhere).toHaveValue('Opened 1 times')
    await elsewhere.press('Enter')
    await expect(elsewhere).toHaveValue('Opened 2 times')
  })
}

test('a select field with a floating list by touch and by keyboard', async ({ openPage }) => {
  const page = await openPage('Select field, floating list')
  const field = page.getByTestId('example-A list').getByRole('button')
  const option = (name: string) => page.getByRole('dialog').getByRole('button', { name })

  await field.tap()
  await option('Salesperson').tap()
  await expect(field).toHaveText('Salesperson')
  await field.tap()
  // A tap near the top of the window, outside the list, closes it and leaves the selection as it
  // was, which the next opening shows.
  await page.touchscreen.tap(200, 20)
  await expect(option('Salesperson')).toHaveCount(0)

  await field.press('Space')
  await expect(option('Salesperson')).toHaveAttribute('aria-pressed', 'true')
  // Two Tabs lead to Key executive officer, which Enter then chooses.
  await page.keyboard.press('Tab')
  await page.keyboard.press('Tab')
  await page.keyboard.press('Enter')
  await expect(field).toHaveText('Key executive officer')
  await expect(field).toBeFocused()
})

test('a select field with a sheet by touch and by keyboard', async ({ openPage }) => {
  const page = await openPage('Select field')
  const example = page.getByTestId('example-A long list')
  const field = example.getByRole('button')
  const sheet = page.getByRole('dialog')

  await field.tap()
  await sheet.getByRole('button', { name: 'Kedah' }).tap()
  await expect(field).toHaveText('Kedah')
  await expect(sheet).toHaveCount(0)
  // A choice isn't a dismissal, so the tap outside makes the count 1 and the drag makes it 2.
  await expect(example).toContainText('Dismissed 0 times')

  // Tap outside the bottom sheet, then drag it by its top. Both wait until it has opened.
  const title = sheet.getByText('State', { exact: true })
  await field.tap()
  // Hovering does the waiting: Playwright holds it back until the title has stopped moving.
  await title.hover()
  await page.touchscreen.tap(200, 60)
  await expect(example).toContainText('Dismissed 1 times')
  await expect(sheet).toHaveCount(0)
  await field.tap()
  await title.hover()
  const { x, y } = (await title.boundingBox())!
  await page.mouse.down()
  // Eight moves of 25 points each, so the sheet sees a drag and not a single jump.
  await page.mouse.move(x, y + 200, { steps: 8 })
  await page.mouse.up()
  await expect(example).toContainText('Dismissed 2 times')
  await expect(sheet).toHaveCount(0)

  await field.press('Enter')
  await expect(sheet).toBeVisible()
  for (const key of ['Tab', 'Tab', 'Enter']) await page.keyboard.press(key)
  await expect(field).toHaveText('Johor')
  await expect(field).toBeFocused()
})

/*
 * Checks how bottom sheets work with the browser's history, with the keyboard and with other
 * layers. Open layers are counted by their dialog role, and each count is awaited before the next
 * key press, because closing takes time.
 */
import { expect, test } from './fixtures'

test('a long sheet scrolls, and the browser’s back button closes it while the page stays', async ({ openPage }) => {
  const page = await openPage('Kit: bottom modals')
  const address = page.url()
  const opener = page.getByText('40 districts')
  const sheet = page.getByRole('dialog')

  await opener.tap()
  await expect(page.getByRole('button', { name: 'Close' })).toBeInViewport({ ratio: 1 })
  await page.getByText('District 40').scrollIntoViewIfNeeded()
  await expect(page.getByText('District 40')).toBeInViewport({ ratio: 1 })
  await page.goBack()
  await expect(sheet).toHaveCount(0)
  // The step back was used up by the sheet, so the address is still the one from before it opened.
  expect(page.url()).toBe(address)
})

test('dialogs opened from a sheet appear above it, and Escape closes one thing at a time', async ({ openPage }) => {
  const page = await openPage('Kit: bottom modals')
  const sheets = page.getByRole('dialog')
  const button = (name: string) => page.getByRole('button', { name, exact: true })

  await button('Actions').press('Enter')
  await expect(sheets).toHaveCount(1)
  // The keyboard doesn't reach what the bottom sheet covers.
  await page.keyboard.press('Tab')
  await expect(button('Toast')).toBeFocused()

  await button('Toast').press('Enter')
  await button('Loader').press('Enter')
  for (const id of ['test-global-loader', 'toast-base-view']) {
    const box = (await page.getByTestId(id).boundingBox())!
    // Finds the topmost element at the centre of the loader or toast. If that element lies in a
    // dialog, the sheet covers it. If there is no element at all, the result is undefined, not
    // null, and the check fails too.
    const isOnTop = await page.evaluate(
      ([x, y]) => document.elementFromPoint(x, y)?.closest('[role=dialog]') === null,
      [box.x + box.width / 2, box.y + box.height / 2] as const
    )
    expect(isOnTop).toBe(true)
  }
  // The loader has to be gone before the next button is used.
  await expect(page.getByTestId('test-global-loader')).toHaveCount(0)

  await button('Delete').press('Enter')
  await expect(sheets).toHaveCount(2)
  await page.keyboard.press('Escape')
  await expect(sheets).toHaveCount(1)
  await page.keyboard.press('Escape')
  await expect(sheets).toHaveCount(0)
  // Once the last layer is closed, the focus returns to the button that opened the first.
  await expect(button('Actions')).toBeFocused()
})

/*
 * Opens a dialog with more text than fits, scrolls to its 40th paragraph, and confirms by the
 * button.
 */
import { expect, test } from './fixtures'

test('a long dialog keeps its buttons visible', async ({ openPage }) => {
  const page = await openPage('Kit: modals')
  await page.getByRole('button', { name: 'Delete with many words' }).click()
  const yes = page.getByTestId('test-delete-watchlist-primary-button')
  // A ratio of 1 asks for the whole button, before any scrolling.
  await expect(yes).toBeInViewport({ ratio: 1 })
  await page.getByText(/^40\./).scrollIntoViewIfNeeded()
  await expect(page.getByText(/^40\./)).toBeInViewport({ ratio: 1 })
  await yes.click()
  await expect(page.getByRole('dialog')).toHaveCount(0)
})

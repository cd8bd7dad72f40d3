/*
 * Drives an accordion first by touch and then by keyboard, and tells open panels from closed ones
 * by aria-expanded, by the group's height and by what is in the viewport. Each step starts from
 * the panels that the one before it left open.
 */
import { expect, test } from './fixtures'

test('an accordion by touch and by keyboard', async ({ openPage }) => {
  const page = await openPage('Accordion')
  const group = page.getByTestId('example-One open at a time')
  const header = (name: string) => group.getByRole('button', { name })
  const answer = group.getByText('At any time.')
  // A group without a box counts as 0 high, so the wait for more than 260 goes on until it is laid
  // out.
  const height = async () => (await group.boundingBox())?.height ?? 0

  await expect(header('How long does it stay online?')).toHaveAttribute('aria-expanded', 'true')
  await expect.poll(height).toBeGreaterThan(260)
  await header('Can I change the price?').tap()
  await expect(header('How long does it stay online?')).toHaveAttribute('aria-expanded', 'false')
  await expect(answer).toBeInViewport({ ratio: 1 })
  await header('Can I change the price?').press('Enter')
  await expect.poll(height).toBeLessThan(200)
  await expect(answer).not.toBeInViewport()

  // Tab skips the button in the closed panel, and reaches it once the panel is open.
  const bedrooms = page.getByRole('button', { name: 'Bedrooms' })
  await bedrooms.focus()
  await page.keyboard.press('Tab')
  await expect(header('Who sees my listing?')).toBeFocused()
  // Shift+Tab goes back to Bedrooms and Space opens it. The next Tab therefore lands on the button
  // inside, and Enter on that button closes the panel.
  await page.keyboard.press('Shift+Tab')
  await page.keyboard.press('Space')
  await page.keyboard.press('Tab')
  await page.keyboard.press('Enter')
  await expect(bedrooms).toHaveAttribute('aria-expanded', 'false')
})

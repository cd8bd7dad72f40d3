/*
 * Checks that a progress bar is filled as far as its step says, and that pills can be changed with
 * keys alone.
 */
import { expect, test } from './fixtures'

test('a progress bar shows its share, and pills change by keyboard', async ({ openPage }) => {
  const page = await openPage('Kit: cards')
  const bar = page.getByRole('progressbar')
  const share = () =>
    bar.evaluate(track => {
      // Measures from the track's left edge to the fill's right edge. A track 300 wide that starts
      // at 45, with a fill that ends at 120, gives 25.
      const [outer, fill] = [track, track.firstElementChild!].map(element => element.getBoundingClientRect())
      return Math.round(((fill!.right - outer!.left) / outer!.width) * 100)
    })
  await expect.poll(share).toBe(25)
  await page.getByRole('button', { name: 'Next step' }).click()
  await expect.poll(share).toBe(50)

  const pills = page.getByTestId('test-media').getByRole('tab')
  await pills.first().focus()
  await page.keyboard.press('ArrowRight')
  await page.keyboard.press('Space')
  await expect(pills.last()).toHaveAttribute('aria-selected', 'true')
  await expect(page.getByTestId('test-media-card-image')).toBeVisible()
})

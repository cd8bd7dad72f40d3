/*
 * Records the bar's width frame by frame during an upload, to show that it grows and doesn't jump
 * to the end.
 */
import { expect, test } from './fixtures'

test('a progress bar fills while it runs', async ({ openPage }) => {
  const page = await openPage('Progress bar')
  const bar = page.getByRole('progressbar', { name: 'Upload' })
  /** Filled width in each frame from now on, until the bar is full. */
  const frames = bar.evaluate(
    rail =>
      new Promise<number[]>(resolve => {
        const widths: number[] = []
        requestAnimationFrame(function recordFrame() {
          const filled = rail.firstElementChild!.getBoundingClientRect().width / rail.getBoundingClientRect().width
          widths.push(filled)
          // A bar that never fills keeps the promise open until the test times out.
          if (filled < 1) requestAnimationFrame(recordFrame)
          else resolve(widths)
        })
      })
  )
  // The recording is already running and isn't awaited yet, so it includes the empty bar.
  await page.getByRole('button', { name: 'Upload' }).tap()

  const widths = await frames
  expect(widths[0]).toBe(0)
  expect(widths.some(filled => filled > 0.2 && filled < 1)).toBe(true)
  await expect(bar).toHaveAttribute('aria-valuenow', '100')
})

/*
 * Checks video controls and a vector animation, including the case of reduced motion. The page's
 * state is read from its sliders and from a counter of ended plays.
 */
import { expect, test } from './fixtures'

test('a video plays and seeks by keyboard and by touch', async ({ openPage }) => {
  const page = await openPage('Video')
  const example = page.getByTestId('example-With simple controls')
  const position = example.getByRole('slider', { name: 'Position in the video' })
  // The slider counts in seconds, and its maximum is the length of the video.
  await expect(position).toHaveAttribute('aria-valuemax', '6')

  await example.getByRole('button', { name: 'Play' }).press('Enter')
  await example.getByRole('button', { name: 'Pause' }).press('Enter')
  await position.press('ArrowRight')
  // The video has hardly played, so one arrow press of about five seconds lands on 5 or 6.
  await expect(position).toHaveAttribute('aria-valuenow', /[56]/)
  const box = (await position.boundingBox())!
  await page.touchscreen.tap(box.x + box.width / 2, box.y + box.height / 2)
  // Half of 6 seconds is 3.
  await expect(position).toHaveAttribute('aria-valuenow', '3')

  const silent = page.getByTestId('example-Silent and without end').locator('video')
  // Nobody presses play here, so progress shows that the video started by itself.
  await expect.poll(() => silent.evaluate((video: HTMLVideoElement) => video.currentTime)).toBeGreaterThan(0)
})

test('an animation plays at every press', async ({ openPage }) => {
  const page = await openPage('Animation')
  const example = page.getByTestId('example-Once, at a press')
  await expect(example).toContainText('Ended 0 times')
  for (const times of [1, 2]) {
    await example.getByRole('button', { name: 'Play' }).click()
    // The second round shows that an animation that has ended can start again.
    await expect(example).toContainText(`Ended ${times} times`)
  }
  await expect(page.getByRole('img', { name: 'A disc that grows' })).toBeVisible()
})

test('with reduced motion, a still image appears, and nothing waits for its end', async ({ openPage, page }) => {
  // Set before the page opens, so that the animation finds the preference when it first renders.
  await page.emulateMedia({ reducedMotion: 'reduce' })
  await openPage('Animation')
  const example = page.getByTestId('example-Once, at a press')
  const disc = example.locator('svg g g').first()
  const start = await disc.getAttribute('transform')
  await example.getByRole('button', { name: 'Play' }).click()
  await expect(example).toContainText('Ended 1 times')
  // The end was counted, yet the shape is where it was before the press.
  expect(await disc.getAttribute('transform')).toBe(start)
})

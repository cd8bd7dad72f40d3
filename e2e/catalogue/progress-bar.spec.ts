import { expect, test } from './fixtures'

test('a progress bar fills while it runs', async ({ openPage }) => {
  const page = await openPage('Progress bar')
  const bar = page.getByRole('progressbar', { name: 'Upload' })
  const filled = () =>
    bar.evaluate(
      rail => (rail.firstElementChild!.getBoundingClientRect().width / rail.getBoundingClientRect().width) * 100
    )

  expect(await filled()).toBe(0)
  await page.getByRole('button', { name: 'Upload' }).tap()
  await expect.poll(filled).toBeGreaterThan(20)
  expect(await filled()).toBeLessThan(100)
  await expect(bar).toHaveAttribute('aria-valuenow', '100')
  await expect.poll(filled).toBe(100)
})

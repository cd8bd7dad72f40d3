import { expect, test } from './fixtures'

test('a text of one line keeps the marks that Thai letters stack above it', async ({ openPage }) => {
  const page = await openPage('Text')
  const picture = () => page.getByTestId('example-Type styles').screenshot()

  const shown = await picture()
  await page.getByText('title/s 2 ห้องน้ำ').evaluate(line => {
    line.style.overflow = 'visible'
  })
  expect(shown.equals(await picture())).toBe(true)
})

/*
 * Checks three kit components by what a user sees after each action: a list of 5,000 rows with one
 * row that stands for all, a card that opens a sheet, and a field that checks links. The tests
 * share nothing, but the steps within each build on the state that the earlier steps left.
 */
import { expect, test } from './fixtures'

test('5,000 rows are searched, selected and cleared, by touch and by keyboard', async ({ openPage }) => {
  const page = await openPage('Kit: multiselect list')
  const example = page.getByTestId('example-5,000 areas')
  // Without exact, "Area 2" would also match "Area 20" and many more.
  const row = (name: string) => example.getByRole('checkbox', { name, exact: true })
  const all = row('All areas')
  await row('Area 2').tap()
  await expect(example).toContainText('1 chosen')
  await expect(all).toHaveAttribute('aria-checked', 'mixed')
  // A press on the checkbox counts once, like one on the row.
  await row('Area 3').getByTestId('test-multi-select-list-checkbox').tap({ force: true })
  await expect(example).toContainText('2 chosen')

  // From the mixed state, the row for all selects everything and clears nothing.
  await all.press('Space')
  await expect(example).toContainText('5000 chosen')
  await expect(row('Area 4')).toBeChecked()
  await example.getByLabel('Search areas').fill('Area 4999')
  await row('Area 4999').press('Space')
  await expect(example).toContainText('4999 chosen')
  await example.getByLabel('Search areas').fill('')
  // With 4,999 of 5,000 chosen the state is mixed again, so this tap fills the gap, and only the
  // next one clears.
  await all.tap()
  await expect(example).toContainText('5000 chosen')
  await all.tap()
  await expect(example).toContainText('0 chosen')
  await expect(row('Area 4')).not.toBeChecked()
})

test('the verified-agent card explains the places left, and opens its sheet from anywhere on it', async ({
  openPage
}) => {
  const page = await openPage('Kit: verified agent')
  const example = page.getByTestId('example-Small cards, by the places left')
  await example.getByRole('button', { name: 'About limited places' }).first().tap()
  await expect(page.getByText('New places open up regularly.')).toBeInViewport()
  await page.keyboard.press('Escape')
  await expect(page.getByText('New places open up regularly.')).toHaveCount(0)

  await example.getByText('Become a verified agent').first().tap()
  const sheet = page.getByRole('dialog', { name: 'Become a verified agent' })
  await expect(sheet).toBeVisible()
  await page.keyboard.press('Escape')
  // While the bottom sheet closes, no role finds it, but it still receives key presses.
  await expect(page.locator('[role=dialog]')).toHaveCount(0)
  await example.getByRole('button', { name: 'Learn more' }).first().press('Enter')
  await expect(sheet.getByRole('button', { name: 'Go to my account' })).toBeVisible()
})

test('a pasted link is completed, or rejected with a reason', async ({ openPage }) => {
  const page = await openPage('Kit: video')
  const example = page.getByTestId('example-A link to embed')
  const check = async (link: string) => {
    await example.getByLabel('Link').fill(link)
    await example.getByRole('button', { name: 'Check' }).tap()
  }
  await check('vimeo.com/76979871')
  await expect(example).toContainText('https://player.vimeo.com/video/76979871')
  // This host starts like the accepted one but belongs to another domain, so comparing only the
  // beginning would let it through.
  await check('https://vimeo.com.evil.example/76979871')
  await expect(example).toContainText('We can’t show this link')
})

/*
 * Taps an avatar and then presses Enter on it, and follows its picture from none to teal to
 * purple.
 */
import { expect, test } from './fixtures'

test('an avatar by touch and by keyboard, with a picture that loads late', async ({ openPage }) => {
  const page = await openPage('Avatar')
  const avatar = page.getByRole('button', { name: 'Change photo' })
  const picture = avatar.locator('img')
  await avatar.scrollIntoViewIfNeeded()
  await expect(picture).toHaveCount(0)

  // A tap slightly beside the small circle counts, too.
  const { x, y } = (await avatar.boundingBox())!
  await page.touchscreen.tap(x - 4, y - 4)
  await expect(picture).toHaveAttribute('src', /teal/)
  await avatar.press('Enter')
  // The teal picture may still be there while the purple one loads, so this looks at the last one.
  // The count then has to fall back to one.
  await expect(picture.last()).toHaveAttribute('src', /purple/)
  await expect(picture).toHaveCount(1)
})

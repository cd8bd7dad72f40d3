import { expect, signIn, test } from '../fixtures'

const shots = 'test-results/screens/cover'

test('an agent’s film plays in the viewer', async ({ open }) => {
  const page = await open('singapore')
  await signIn(page, 'few.sg')
  await page.getByTestId('test-dashboard-avatar').click()
  await page.getByTestId('test-account-edit-profile').click()
  await page.getByTestId('cover-media').click()
  const film = page.locator('video')
  await expect.poll(() => film.evaluate((video: HTMLVideoElement) => video.currentTime)).toBeGreaterThan(0)
  await page.screenshot({ path: `${shots}-film.png` })
  await page.getByTestId('cover-media-close-button').click()
  await expect(film).toHaveCount(0)
})

test('a slideshow that the package lacks leads to a larger one', async ({ open, sandbox }) => {
  sandbox.world.agentNamed('agent.sg@example.com').package.code = 'ADVANCE'
  const page = await open('singapore')
  await signIn(page, 'agent.sg')
  await page.getByTestId('test-dashboard-avatar').click()
  await page.getByTestId('test-account-edit-profile').click()
  await page.getByTestId('edit-cover').click()
  await page.screenshot({ path: `${shots}-menu.png` })
  await page.getByTestId('cover_edit_slideshow').click()
  await expect(page.getByTestId('upgrade-adviser')).toBeVisible()
})

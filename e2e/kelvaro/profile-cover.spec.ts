/*
 * Follows an agent's cover through viewing, replacing and abandoning it. Photos are painted in the
 * browser and handed to the file chooser, and their file names come back as captions in the
 * sandbox's media, which is how the tests tell which photos are stored and in what order. In the
 * test for each market every step starts from the cover that the previous one left, so the steps
 * can't be reordered. Media requests are made to fail through planned faults instead of routes.
 */
import { readFileSync } from 'node:fs'
import type { Page } from '@playwright/test'
import { agentMedia } from '@sandbox/data/agentMedia'
import { expect, kelvaroMarkets, signIn, test } from '../fixtures'

const shots = 'test-results/screens/cover'

test('an agent’s video plays in the viewer', async ({ open }) => {
  const page = await open('singapore')
  await signIn(page, 'few.sg')
  await page.getByTestId('test-dashboard-avatar').click()
  await page.getByTestId('test-account-edit-profile').click()
  await page.getByTestId('cover-media').click()
  const player = page.locator('video')
  // A visible player could still be standing still, so the test waits for the playing time to move
  // on.
  await expect.poll(() => player.evaluate((video: HTMLVideoElement) => video.currentTime)).toBeGreaterThan(0)
  await page.screenshot({ path: `${shots}-film.png` })
  await page.getByTestId('cover-media-close-button').click()
  await expect(player).toHaveCount(0)
})

test('a slideshow that isn’t in the package leads to an upgrade', async ({ open, sandbox }) => {
  // The package is changed before the page opens, so the app starts with it.
  sandbox.world.agentNamed('agent.sg@example.com').package.code = 'ADVANCE'
  const page = await open('singapore')
  await signIn(page, 'agent.sg')
  await page.getByTestId('test-dashboard-avatar').click()
  await page.getByTestId('test-account-edit-profile').click()
  await page.getByTestId('edit-cover').click()
  await page.screenshot({ path: `${shots}-menu.png` })
  await press(page, 'cover_edit_slideshow')
  await expect(page.getByTestId('upgrade-adviser')).toBeVisible()
})

/** Creates photos in different colours. */
const paint = async (page: Page, count: number) =>
  (
    await page.evaluate(
      count =>
        Array.from({ length: count }, (_, index) => {
          // This runs inside the page, which can't see the test's variables, so count is passed in
          // as an argument.
          const canvas = Object.assign(document.createElement('canvas'), { width: 800, height: 600 })
          const context = canvas.getContext('2d')!
          // Steps of 60 degrees give six different hues, 0 to 300. A seventh photo would be red
          // again.
          context.fillStyle = `hsl(${index * 60}, 60%, 50%)`
          context.fillRect(0, 0, 800, 600)
          context.fillStyle = 'white'
          context.font = '300px sans-serif'
          context.fillText(String(index + 1), 320, 400)
          // Drops the part of the data URL before the comma and leaves the bare base64.
          return canvas.toDataURL('image/png').split(',')[1]!
        }),
      count
    )
  ).map((content, index) => ({
    name: `${index + 1}.png`,
    mimeType: 'image/png',
    buffer: Buffer.from(content, 'base64')
  }))

/** Waits until the menu has opened, or the row would slip away from under the mouse. */
async function press(page: Page, row: string) {
  const button = page.getByTestId(row)
  await expect(button).toBeInViewport()
  // Compares the button's position with the one 100 ms earlier and tries again until both are the
  // same, which means that the menu has stopped sliding.
  await expect(async () => {
    const before = await button.boundingBox()
    await page.waitForTimeout(100)
    expect(await button.boundingBox()).toEqual(before)
  }).toPass()
  await button.click()
}

async function choose(page: Page, button: string, files: Awaited<ReturnType<typeof paint>>) {
  // The wait has to begin before the click, or the chooser could open unnoticed.
  const chooser = page.waitForEvent('filechooser')
  await press(page, button)
  await (await chooser).setFiles(files)
}

for (const [market, country, texts] of kelvaroMarkets) {
  test(`an agent in ${market} adds a photo, a slideshow, a video and a linked video`, async ({ open, sandbox }) => {
    test.slow()
    const page = await open(market)
    const shot = (name: string) => page.screenshot({ path: `${shots}-${market}-${name}.png`, animations: 'disabled' })
    const agent = sandbox.world.agentNamed(`agent.${country}@example.com`)
    // Reads the stored captions afresh on each call, in display order, so it can be polled and
    // compared before and after a save.
    const cover = () =>
      agentMedia(sandbox.world)
        .where(({ agentId, mediaClass }) => agentId === agent.id && /^ABGPH|ABVID$/.test(mediaClass))
        .sort((one, other) => one.sortOrder! - other.sortOrder!)
        .map(({ caption }) => caption)
    const save = page.getByTestId('save-cover-button')

    await signIn(page, `agent.${country}`, texts)
    const photos = await paint(page, 6)
    // Takes 6.png out of the array: photos keeps 1.png to 5.png for the slideshow, and single
    // becomes the first cover.
    const single = photos.splice(5)
    const old = cover()
    await page.getByTestId('test-dashboard-avatar').click()
    await page.getByTestId('test-account-edit-profile').click()
    const menu = page.getByTestId('edit-cover')

    await menu.click()
    await choose(page, 'cover_slideshow_to_photo', single)
    await page.getByTestId('crop-confirm-button').click()
    await expect(save).toBeEnabled()
    await shot('photo')
    // Choosing and cropping alone must leave the stored cover as it was. It's replaced after
    // saving and confirming.
    expect(cover()).toEqual(old)
    await save.click()
    await press(page, 'confirmation-modal-confirm-button')
    await expect(page.getByTestId('cover-media')).toBeInViewport()
    expect(cover()).toEqual(['6.png'])

    // Saves a slideshow while one media request fails. More than four captions, with the old 6.png
    // among them, means that at least four of the five new photos were stored and that the old
    // cover wasn't removed too early.
    const makeSlideshow = async (fault: string) => {
      await menu.click()
      await choose(page, 'cover_create_slideshow', photos)
      await expect(save).toBeEnabled()
      // Planned just before saving and for one request, so the other uploads go through.
      sandbox.faults.plan({ path: '*/v1/media', kind: fault, times: 1 })
      await save.click()
      await expect.poll(() => cover().length).toBeGreaterThan(4)
      await expect(page.getByTestId('loading-overlay')).toHaveCount(0)
      expect(cover()).toContain('6.png')
    }
    await makeSlideshow('500')
    await shot('slideshow')
    await page.getByTestId('nav-header-back-button').click()
    await page.getByTestId('confirmation-modal-confirm-button').click()
    // Giving up the half-saved slideshow takes its uploaded photos away again and leaves the old
    // cover.
    await expect.poll(cover).toEqual(['6.png'])

    await makeSlideshow('lost')
    // The second save has to complete the first one without storing a photo twice: the result is
    // exactly the five names in their order.
    await save.click()
    await expect(page.getByTestId('profile-carousel-container')).toBeInViewport()
    expect(cover()).toEqual(photos.map(({ name }) => name))

    await menu.click()
    await press(page, 'cover_slideshow_to_video')
    const buffer = readFileSync('src/design/video/sample.mp4')
    await choose(page, 'pick-video', [{ name: 'tour.mp4', mimeType: 'video/mp4', buffer }])
    await expect(page.locator('video')).toBeVisible()
    await shot('film')
    await save.click()
    await shot('replace')
    await press(page, 'confirmation-modal-confirm-button')
    await expect(page.getByTestId('cover-media')).toBeInViewport()
    expect(cover()).toEqual(['tour.mp4'])

    await menu.click()
    await press(page, 'cover_new_video')
    await page.getByTestId('video-link-input').fill('https://vimeo.com/76979871')
    await page.getByTestId('video-link-continue').click()
    await save.click()
    await expect(page.getByTestId('cover-embed')).toBeInViewport()
    // One entry means that the linked video has replaced tour.mp4 and wasn't added beside it.
    expect(cover()).toHaveLength(1)
  })
}

test('a cover abandoned during cropping doesn’t affect the next photo', async ({ open, sandbox }) => {
  test.slow()
  const page = await open('singapore')
  await signIn(page, 'agent.sg')
  const photos = await paint(page, 1)
  const covers = () => agentMedia(sandbox.world).where(({ mediaClass }) => mediaClass === 'ABGPH')
  const old = covers()
  await page.getByTestId('test-dashboard-avatar').click()
  await page.getByTestId('test-account-edit-profile').click()
  await page.getByTestId('edit-cover').click()
  await choose(page, 'cover_slideshow_to_photo', photos)
  // Waits until the photo has reached the cropping screen, so that going back really abandons a
  // chosen file.
  await expect(page.getByTestId('crop-picture')).toBeVisible()
  await page.getByTestId('nav-header-back-button').click()

  await page.getByTestId('posts-add-button').click()
  // The same photo now goes into a post. If the abandoned cover were still pending, it could end
  // up among the covers, which are compared at the end.
  await choose(page, 'post-type-modal-item-PHOTO', photos)
  await page.getByTestId('crop-confirm-button').click()
  await page.getByTestId('post-title-input').fill('Open on Sunday')
  await page.getByTestId('save-post-button').click()
  await expect(page.getByTestId('post-title').filter({ hasText: 'Open on Sunday' })).toHaveCount(1)
  expect(covers()).toEqual(old)
})

/*
 * Drives the media gallery of the listing creation feature in a browser, and compares what the
 * page shows with the listing object that the sandbox holds. A test first takes a live listing of
 * the sample agent and arranges its media if needed, then opens the Gallery screen with the
 * listing's ID. Presses go through the page, while the results are read straight from the same
 * listing object. That makes the order matter: counts are taken before an upload, and faults are
 * planned before the request that they hit.
 */
import type { Page } from '@playwright/test'
import type { Sandbox } from '@sandbox/createSandbox'
import { expect, test } from '../fixtures'

/** The smallest possible PNG. */
const pixel = Buffer.from(
  'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==',
  'base64'
)
/**
 * Builds the in-memory file that setFiles() accepts, so no image has to exist on disk. The
 * uploaded files differ in name but share the same bytes.
 */
const png = (name: string) => ({ name, mimeType: 'image/png', buffer: pixel })

/**
 * Returns the sandbox's own object, not a copy. The tests rely on this in both directions: they
 * change it before the page opens, and see in it what the page's requests have changed. It needs
 * an agent with at least one listing of status ACT.
 */
function liveListing(sandbox: Sandbox) {
  const { id } = sandbox.world.agentNamed('agent.sg@example.com')
  return sandbox.world.listingsOf(id).find(({ status }) => status === 'ACT')!
}
/**
 * Filters by kind and not by status, so a suspended photo counts here, although the page leaves it
 * out of its number of added photos.
 */
const photosOf = (listing: ReturnType<typeof liveListing>) => listing.media.filter(({ kind }) => kind === 'photo')

async function addPhotos(page: Page, ...names: string[]) {
  await page.getByTestId('test-gallery-tile-photo').click()
  // The wait has to start before the press and is awaited after it. A chooser that opened before
  // anyone listened would be missed, and the test would hang until its timeout.
  const chooser = page.waitForEvent('filechooser')
  await page.getByTestId('test-upload-media-button-0').click()
  await (await chooser).setFiles(names.map(png))
}

const pressMediaAction = (page: Page, action: string) =>
  page.getByTestId(`test-listing-images-viewer-action-option-${action}`).click()
/**
 * Deleting takes two presses, one on the action and one to confirm it. The photo has to be open in
 * the viewer already.
 */
const remove = async (page: Page) => {
  await pressMediaAction(page, 'delete')
  await page.getByTestId('test-listing-images-deletion-footer-primary-button').click()
}

test('a live listing gets photos; a suspended one is rotated, captioned, appealed and deleted', async ({
  openFeature,
  sandbox
}) => {
  const listing = liveListing(sandbox)
  const before = photosOf(listing).length
  const page = await openFeature('singapore', 'ListingCreation', { screen: 'Gallery', id: String(listing.id) })
  await addPhotos(page, 'hall.png', 'phone.png', 'garden.png')
  // Three files go in, and one of them gets suspended. With 6 photos before, the page says 8
  // photos added and, separately, 1 photo suspended.
  await expect(page.getByText(`${before + 2} photos added`)).toBeVisible()
  await expect(page.getByText('1 photo suspended')).toBeVisible()

  // Picks the first suspended photo, which is the new one as long as the listing had none before.
  // The object is kept, so the later polls see the caption and the appeal arrive on it.
  const suspended = photosOf(listing).find(({ status }) => status === 'SUSP')!
  const tile = page.getByTestId(`test-listing-images-item-${suspended.id}`)
  await tile
    .getByRole('button')
    .first()
    .click({ position: { x: 20, y: 100 } })
  await expect(page.getByText('It shows a phone number.')).toBeVisible()

  await pressMediaAction(page, 'rotate')
  await expect(page.getByText('Photo rotated').last()).toBeVisible()
  // Text that couldn't be sent is still in its form.
  const send = async (form: 'caption' | 'appeal', text: string) => {
    const field = page.getByTestId(`test-listing-images-${form}-input`)
    const button = page.getByTestId(`test-listing-images-${form}-footer-primary-button`)
    // Makes the next matching request fail, once. The first press of the button therefore fails
    // and the second gets through. The two forms post to different paths, so the pattern depends
    // on the form.
    sandbox.faults.plan({ path: form === 'appeal' ? '*/appeal' : `*/v0/media/${suspended.id}`, kind: '400', times: 1 })
    await pressMediaAction(page, form)
    await field.fill(text)
    await button.click()
    await expect(page.getByText(/wasn’t (saved|sent)/).last()).toBeVisible()
    // Opens the form again after the failure. The field isn't filled a second time, so the text
    // that finally reaches the sandbox must be the one that was kept.
    await pressMediaAction(page, form)
    await expect(field).toHaveValue(text)
    await button.click()
  }
  await send('caption', 'Front door')
  await expect.poll(() => suspended.caption).toBe('Front door')
  await send('appeal', 'It is the house number')
  await expect.poll(() => suspended.suspension?.appeal).toBe('It is the house number')
  await remove(page)
  // Counts photos of any status: three were added and the suspended one is gone, so 6 before
  // becomes 6 + 3 - 1 = 8.
  await expect.poll(() => photosOf(listing).length).toBe(before + 2)
  await expect(tile).toHaveCount(0)
})

test('without a connection nothing is lost, and the agent is told what failed', async ({
  openFeature,
  sandbox,
  context
}) => {
  const listing = liveListing(sandbox)
  const before = photosOf(listing).length
  const page = await openFeature('singapore', 'ListingCreation', { screen: 'Gallery', id: String(listing.id) })
  // Waits until the gallery has loaded, because the connection is cut next and the screen couldn't
  // load without it.
  await expect(page.getByText(`${before} photos added`)).toBeVisible()
  await context.setOffline(true)
  await addPhotos(page, 'hall.png')
  await expect(page.getByText('Nothing was uploaded.')).toBeVisible()
  await expect(page.getByText('Upload failed')).toBeVisible()

  // Opens the second photo, so the listing needs at least two. Offline, its deletion has to fail
  // with a message.
  await page
    .getByTestId(`test-listing-images-item-${photosOf(listing)[1]!.id}`)
    .getByRole('button')
    .first()
    .click()
  await remove(page)
  await expect(page.getByText('It wasn’t deleted.').last()).toBeVisible()
  await page.getByText('Done').click()

  await context.setOffline(false)
  await addPhotos(page, 'hall.png')
  await expect(page.getByText('1 photo added & 1 named')).toBeVisible()
  // One more than before proves two things at once: the offline upload left no photo behind, and
  // the offline deletion removed none. With 6 before, the result is 7.
  expect(photosOf(listing)).toHaveLength(before + 1)
})

test('floor plans are selected from the project, and a video is linked', async ({ openFeature, sandbox }) => {
  const listing = liveListing(sandbox)
  const page = await openFeature('singapore', 'ListingCreation', { screen: 'Gallery', id: String(listing.id) })
  await page.getByTestId('test-gallery-tile-floorplan').click()
  await page.getByText('Choose from our library').click()
  await page
    .getByTestId(/^test-project-library-pick/)
    .first()
    .click()
  await page.getByTestId('test-project-library-footer-primary-button').click()
  await expect(page.getByText('Floor plans changed')).toBeVisible()

  await page.getByTestId('test-gallery-tile-video').click()
  await page.getByTestId('test-upload-media-button-1').click()
  await expect(page.getByTestId('test-upload-media')).toHaveCount(0)
  await expect(page.getByLabel('Link or embed code')).toBeFocused()
  // A valid link with markup around it is refused as a whole, rather than having the link picked
  // out of it.
  await page
    .getByLabel('Link or embed code')
    .fill('<script>steal()</script>https://www.youtube.com/watch?v=aqz-KE-bpKQ')
  await page.getByRole('button', { name: 'Add', exact: true }).click()
  await expect(page.getByText('Paste a link to a video on YouTube, TikTok or Vimeo.')).toBeVisible()
  await page.getByLabel('Link or embed code').fill('https://www.youtube.com/watch?v=aqz-KE-bpKQ')
  await page.getByRole('button', { name: 'Add', exact: true }).click()
  await expect(page.getByText('1 video added')).toBeVisible()
  const video = listing.media.find(({ kind }) => kind === 'video')
  // The pattern is anchored at the start, so nothing may precede the frame. The ID after
  // "watch?v=" in the link has to turn up in the path after "/embed/".
  expect(video?.embedHtml).toMatch(/^<iframe src="https:\/\/www\.youtube\.com\/embed\/aqz-KE-bpKQ"/)
})

test('an empty gallery explains once that photos get captions', async ({ openFeature, sandbox }) => {
  const listing = liveListing(sandbox)
  // Has to happen before the page opens, since the explanation is expected for a gallery that
  // loads empty.
  listing.media = []
  const page = await openFeature('singapore', 'ListingCreation', { screen: 'Gallery', id: String(listing.id) })
  const close = page.getByTestId('test-auto-tagging-footer-primary-button')
  // Removes a handler registered for this button. Playwright would otherwise run it as soon as the
  // button appears, and the explanation could be gone before the test sees it.
  await page.removeLocatorHandler(close)
  await expect(page.getByText('We name your photos')).toBeVisible()
  await close.click()
  // Goes one step back and then forward again, to enter the gallery a second time.
  await page.getByTestId('test-footer-secondary-button').last().click()
  await expect(page.getByTestId('test-gallery-tile-photo')).toBeHidden()
  await page.getByTestId('test-footer-primary-button').last().click()
  await expect(page.getByTestId('test-gallery-tile-photo')).toBeVisible()
  // A count of 0 is already true before anything has appeared. The pause gives an unwanted second
  // explanation time to show up.
  await page.waitForTimeout(1000)
  await expect(page.getByText('We name your photos')).toHaveCount(0)
})

test('the agent is told that a cover on TikTok doesn’t autoplay', async ({ openFeature, sandbox }) => {
  const listing = liveListing(sandbox)
  // Borrows the address of the listing's first photo as the thumbnail, so the listing needs one.
  // The const assertion keeps the literal types that the media's fields ask for.
  const video = { kind: 'video', caption: '', status: 'ACT', url: '', thumbnailUrl: photosOf(listing)[0]!.url } as const
  const embedHtml = '<iframe src="https://www.tiktok.com/player/v1/7212345678901234567"></iframe>'
  listing.media.push({ ...video, id: 987_654, embedHtml })
  // Has to equal the ID of the video pushed above, which is what makes that video the cover.
  listing.coverId = 987_654
  const page = await openFeature('singapore', 'ListingCreation', { screen: 'Gallery', id: String(listing.id) })
  await expect(page.getByText('This cover may not play by itself')).toBeVisible()
})

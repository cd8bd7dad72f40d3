/*
 * Opens the gallery of a saved draft directly, and tests how photos and a video are uploaded,
 * ordered and reported. A test first empties the draft with bareListing and renders its photos in
 * a separate tab, then opens the gallery and adds the files to a card. Results are read from the
 * page and from the listing object of the sandbox, which changes while the uploads arrive.
 */
import { readFileSync } from 'node:fs'
import type { BrowserContext, Page } from '@playwright/test'
import type { Sandbox } from '@sandbox/createSandbox'
import type { Market } from '../../fixtures'
import { expect, test } from '../fixtures'

/** Creates photos that can be told apart. */
async function photos(context: BrowserContext, ...names: string[]) {
  const studio = await context.newPage()
  await studio.setViewportSize({ width: 400, height: 300 })
  const files: { name: string; mimeType: string; buffer: Buffer }[] = []
  for (const [index, name] of names.entries()) {
    // The hue advances by 70 degrees per photo, so the third one gets 140. Among ten photos no hue
    // repeats, and the name is written on each picture as well.
    await studio.setContent(`<body style="background:hsl(${index * 70} 60% 60%);font:60px sans-serif">${name}`)
    // The file name returns at the end of the media's URL, by which the tests recognize a photo.
    files.push({ name: `${name}.jpg`, mimeType: 'image/jpeg', buffer: await studio.screenshot({ type: 'jpeg' }) })
  }
  await studio.close()
  return files
}

/** Returns a saved listing of the market's agent that was never posted, without its media. */
function bareListing({ world }: Sandbox, ending: string) {
  const listing = world
    .listingsOf(world.agentNamed(`agent.${ending}@example.com`).id)
    .find(({ status }) => status === 'DRAFT')!
  // Changes the sandbox's own object, so the gallery opens empty. The cover has to go too, as its
  // ID would refer to a photo that is no longer there.
  listing.media = []
  delete listing.coverId
  return listing
}

/**
 * Parameters reads the last overload of test, which takes a title, details and a body. Index 2 is
 * therefore the body, and its first parameter holds the fixtures.
 */
type OpenFeature = Parameters<Parameters<typeof test>[2]>[0]['openFeature']

const endings: Record<Market, string> = { singapore: 'sg', malaysia: 'my', thailand: 'th', sembrio: 'sembrio' }

async function add(page: Page, card: string, files: Awaited<ReturnType<typeof photos>>) {
  await page.getByTestId(`test-gallery-tile-${card}`).click()
  // Set up before the press, since a file chooser that opened earlier would be missed.
  const chooser = page.waitForEvent('filechooser')
  await page.getByTestId('test-upload-media-button-0').click()
  await (await chooser).setFiles(files)
}

async function openGallery(openFeature: OpenFeature, market: Market, { id }: { id: number }) {
  // Goes straight to the gallery of the given listing, and waits for the photo card, which the
  // tests press next.
  const page = await openFeature(market, 'ListingCreation', { screen: 'Gallery', id: String(id) })
  await expect(page.getByTestId('test-gallery-tile-photo')).toBeVisible()
  return page
}

const pressNext = (page: Page) => page.getByTestId('test-footer-primary-button').last().click()
const photoTiles = (page: Page) => page.getByTestId(/^test-listing-images-item-/)

for (const [market, ending] of Object.entries(endings) as [Market, string][]) {
  test(`in ${market} photos are required, uploaded and captioned, and one is the cover`, async ({
    openFeature,
    sandbox,
    context
  }) => {
    const listing = bareListing(sandbox, ending)
    const files = await photos(context, 'phone', 'kitchen', 'pool', 'hall', 'study', 'garden')
    const page = await openGallery(openFeature, market, listing)
    await expect(page.getByTestId('test-gallery-validation')).toBeVisible()
    await add(page, 'photo', files)
    await expect(photoTiles(page)).toHaveCount(6)
    await expect(page.getByTestId('test-gallery-validation')).toBeHidden()
    // Captions come later than the tiles, and one captioned photo is enough here.
    await expect.poll(() => listing.media.some(({ caption }) => caption)).toBe(true)
    // The first photo is suspended.
    expect(listing.media.map(({ url }) => /(\w+)\.jpg$/.exec(url)?.[1])).toEqual([
      'kitchen',
      'phone',
      'pool',
      'hall',
      'study',
      'garden'
    ])
    // The cover is the first photo in the saved order, kitchen, and not the first file that was
    // chosen, phone.
    expect(listing.coverId).toBe(listing.media[0]!.id)

    await pressNext(page)
    // The suspended photo brings up a notice, which has to be confirmed before the gallery is
    // left.
    await page.getByTestId('test-suspended-images-footer-buttons-primary-button').click()
    await expect(page.getByTestId('test-gallery-tile-photo')).toBeHidden()
  })
}

test('a video joins photos that upload in the background, and the agent sees which one was rejected', async ({
  openFeature,
  sandbox,
  context
}) => {
  const listing = bareListing(sandbox, 'sg')
  const files = await photos(context, 'kitchen', 'pool', 'hall', 'study', 'garden')
  const page = await openGallery(openFeature, 'singapore', listing)
  const card = (name: string) => page.getByTestId(`test-gallery-tile-${name}-sub-heading`)
  // Slows the photos down, so that the card can be seen counting them and they are still under way
  // when the video is added.
  sandbox.faults.plan({ path: '*/original', kind: 'slow:4000' })
  await add(page, 'photo', files)
  await expect(card('photo')).toHaveText('Uploading 5…')
  await add(page, 'video', [
    { name: 'tour.mp4', mimeType: 'video/mp4', buffer: readFileSync('src/design/video/sample.mp4') }
  ])
  // One photo is rejected. The four others and the video make up the five media that are awaited
  // below.
  sandbox.faults.plan({ path: '*/original', kind: '503', times: 1 })
  // Leaves the gallery while files are still uploading, and expects them to arrive all the same.
  await page.getByTestId('test-footer-secondary-button').last().click()
  await expect(page.getByText('Let AI write for you')).toBeVisible()
  await expect.poll(() => listing.media.length).toBe(5)
  await pressNext(page)
  await expect(card('video')).toHaveText('1 video added')
  await expect(photoTiles(page)).toHaveCount(4)
  await expect(page.getByText(/^Some files weren’t uploaded/)).toBeVisible()
})

test('the page scrolls with a photo that is dragged to its edge', async ({ openFeature, sandbox, context }) => {
  const listing = bareListing(sandbox, 'sg')
  // Spreading the string gives ten names of one letter each, and so enough tiles to make the page
  // scroll.
  const files = await photos(context, ...'abcdefghij')
  const page = await openGallery(openFeature, 'singapore', listing)
  await add(page, 'photo', files)
  await expect(photoTiles(page)).toHaveCount(10)
  // The tiles are looked up by the saved IDs next, so the sandbox must have received the photos by
  // now.
  await expect.poll(() => listing.coverId).toBeDefined()

  // The second photo is skipped, which makes the dragged one the third, c.
  const [first, , dragged] = listing.media.map(({ id }) => page.getByTestId(`test-listing-images-item-${id}`))
  const handle = dragged!.getByTestId('test-listing-images-handle')
  // Wait until the tiles have stopped moving.
  await handle.hover()
  const { x, width } = (await handle.boundingBox())!
  await page.mouse.down()
  await page.waitForTimeout(500)
  // Moves straight down from the middle of the handle. The 15 steps give the page a series of
  // moves instead of a single jump.
  await page.mouse.move(x + width / 2, 730, { steps: 15 })
  // The button is still held, so the first tile can only have left the view because the page
  // scrolled.
  await expect(first!).not.toBeInViewport()
  await page.mouse.up()
  const name = (url: string) => /(\w+)\.jpg$/.exec(url)?.[1]
  // The photo started at index 2 and has to land at index 6 or later, which is out of reach
  // without scrolling.
  await expect.poll(() => listing.media.findIndex(({ url }) => name(url) === 'c')).toBeGreaterThan(5)
})

/*
 * Drives the listing flow from the choice of a sale to the posted listing, and compares the page
 * with the listing that the sandbox holds. The shared steps run in a fixed order: sale, location,
 * unit details up to the gallery, photos, posting. The later tests disturb that order with a
 * replaced project, a lost connection or a reload. The newest listing is looked up only after
 * photos have been added, because before the flow has saved its own listing, the newest one would
 * be an older one.
 */
import type { Market } from '../fixtures'
import * as steps from './createListing'
import { expect, test } from './fixtures'

// The whole flow takes a while on a busy machine.
test.describe.configure({ timeout: 180_000 })

for (const market of Object.keys(steps.markets) as Market[]) {
  const { project } = steps.markets[market]

  test(`in ${market} a listing in a known project is written, gets photos and goes live`, async ({
    openFeature,
    sandbox
  }) => {
    const page = await openFeature(market, 'ListingCreation')
    await steps.chooseSale(page, market)
    await steps.pickProject(page, project)
    await steps.pressNext(page)
    await steps.fillInUnitToGallery(page, market)
    await steps.addPhotos(page)

    // The polls below read this same object, and so see the changes that the sandbox makes to it.
    const listing = steps.newestListing(sandbox, market)
    const photo = (index: number) => page.getByTestId(`test-listing-images-item-${listing.media[index]!.id}`)
    // The photo is followed by its ID, because becoming the cover moves it from the third place to
    // the first.
    const wanted = listing.media[2]!.id
    await photo(2).getByRole('button').first().click()
    await steps.actOnPhoto(page, 'caption')
    await page.getByTestId('test-listing-images-caption-input').fill('Balcony')
    await page.getByTestId('test-listing-images-caption-footer-primary-button').click()
    await expect.poll(() => listing.media.find(({ id }) => id === wanted)?.caption).toBe('Balcony')
    // The viewer is still open after the caption was saved, so this action applies to the same
    // photo.
    await steps.actOnPhoto(page, 'cover')
    await expect.poll(() => listing.coverId).toBe(wanted)
    await page.getByTestId(/viewerdone-button-primary-button/).click()
    const shown = await steps.shownPhotos(page)
    expect(shown[0]).toBe(wanted)

    await steps.post(page, market)
    expect(listing.status).toBe('ACT')
    // The saved order has to be the one that the agent saw after the cover had moved to the front.
    expect(listing.media.map(({ id }) => id)).toEqual(shown)
    // One photo isn't recognized as a room. Uploads run in parallel, so it may be the one with the caption.
    expect(listing.media.filter(({ caption }) => caption === '').length).toBeLessThanOrEqual(1)
    expect(listing.coverId).toBe(wanted)
    // A project's name holds a text per language, and one of them has to equal the name that was
    // searched for.
    expect(Object.values(sandbox.world.projects.get(listing.projectId)!.name)).toContain(project)
  })

  test(`in ${market} a listing with an address typed by hand goes live`, async ({ openFeature, sandbox }) => {
    const page = await openFeature(market, 'ListingCreation')
    await steps.chooseSale(page, market)
    await steps.typeAddress(page, market, 'Elm House (North)')
    await steps.pressNext(page)
    await steps.fillInUnitToGallery(page, market)
    await steps.addPhotos(page)
    await steps.post(page, market)
    const listing = steps.newestListing(sandbox, market)
    expect(listing.status).toBe('ACT')
    expect(listing.media).toHaveLength(5)
    // The typed name is expected under English in every market, Thailand included. Properties that
    // aren't listed here are ignored by the comparison.
    expect(sandbox.world.projects.get(listing.projectId)).toMatchObject({
      name: { en: 'Elm House (North)' },
      isUnverified: true
    })
  })
}

test('no data of a project is sent once another one has replaced it', async ({ openFeature, sandbox }) => {
  const page = await openFeature('malaysia', 'ListingCreation')
  await steps.chooseSale(page, 'malaysia')
  await steps.pickProject(page, 'Menara Selasih')
  // The postal code and the title type are changed by hand for the first project, so that the
  // request can be searched for leftovers of both.
  await page.getByTestId('test-postal-code-input').click()
  await page
    .getByTestId(/^test-postal-code-option/)
    .filter({ hasText: '50451' })
    .click()
  await page.getByTestId('test-title-type-option-M').click()
  await steps.pickProject(page, 'Kiara Cempaka')
  await steps.pressNext(page)
  await steps.fillInUnitToGallery(page, 'malaysia')
  // The gallery appears after the listing has been sent, so the request can be found from here on.
  await expect(page.getByTestId('test-gallery-tile-photo')).toBeVisible()

  const { method, body } = sandbox.requests.find(({ path }) => path.endsWith('/v1/listings'))!
  expect(method).toBe('POST')
  const first = sandbox.world.projects.find(({ name }) => name.en === 'Menara Selasih')!
  expect(JSON.stringify(body)).toContain('50480')
  // The pattern 5045 catches the chosen 50451 but not the expected 50480. The quotes around M keep
  // it from matching a letter within another word.
  expect(JSON.stringify(body)).not.toMatch(new RegExp(`Selasih|5045|${first.id}|"M"`))
})

test('losing the connection halfway loses nothing that was entered', async ({ openFeature, sandbox, context }) => {
  const page = await openFeature('singapore', 'ListingCreation')
  await steps.chooseSale(page, 'singapore')
  await page.getByTestId('test-location-search-open').click()
  // The connection is cut only once the search is open, so it is the search itself that fails and
  // offers a retry.
  await context.setOffline(true)
  await page.getByTestId('test-location-search-text').fill('Marlowe Quays')
  const retry = page.getByRole('button', { name: 'Retry' })
  await expect(retry).toBeVisible()
  await context.setOffline(false)
  await retry.click()
  // This click needs exactly one result, as Playwright refuses to click a locator that matches
  // several elements.
  await page.getByTestId(/^test-location-search-result/).click()
  await page.getByTestId('test-property-unit-type-option-CORNER').click()
  await steps.pressNext(page)
  await steps.fillInUnitToGallery(page, 'singapore')

  // The first two photos are uploaded.
  let sent = 0
  // Requests 1 and 2 fall through to the handlers registered before this one. From the third on,
  // sent is above 2 and the request is aborted.
  await page.route('**/media/original', route => (++sent > 2 ? route.abort('internetdisconnected') : route.fallback()))
  await steps.pickPhotos(page, 5)
  await expect(page.getByText(/^Some files weren’t uploaded/)).toBeVisible()
  await expect.poll(() => steps.shownPhotos(page)).toHaveLength(2)
  await page.unroute('**/media/original')
  // Of the same five photos, the uploaded ones appear only once.
  await steps.pickPhotos(page, 5)
  // Adding the same files again without recognizing them would give 2 + 5 = 7 tiles instead of 5.
  await expect.poll(() => steps.shownPhotos(page)).toHaveLength(5)
  await steps.post(page, 'singapore')
  const listing = steps.newestListing(sandbox, 'singapore')
  expect(listing.status).toBe('ACT')
  expect(listing.media).toHaveLength(5)
})

test('the browser asks before it closes a page with unsaved changes', async ({ openFeature }) => {
  const page = await openFeature('singapore', 'ListingCreation')
  await steps.chooseSale(page, 'singapore')
  await steps.pickProject(page, 'Marlowe Quays')
  // Neither promise is awaited at once. The wait for the dialog must be in place before the reload
  // starts, and an open dialog blocks the page, so awaiting the reload first could hang.
  const question = page.waitForEvent('dialog')
  const reload = page.evaluate(() => location.reload())
  await (await question).dismiss()
  await reload
  // Dismissing the question keeps the page, so the flow goes on with the project that was picked
  // before.
  await steps.pressNext(page)
  await steps.fillInUnitToGallery(page, 'singapore')
  await expect(page.getByTestId('test-gallery-tile-photo')).toBeVisible()
})

test('after a reload in the gallery the listing is opened again, gets more photos and goes live', async ({
  openFeature,
  sandbox
}) => {
  const page = await openFeature('singapore', 'ListingCreation')
  await steps.chooseSale(page, 'singapore')
  await steps.pickProject(page, 'Marlowe Quays')
  await steps.pressNext(page)
  await steps.fillInUnitToGallery(page, 'singapore')
  await steps.addPhotos(page)
  const listing = steps.newestListing(sandbox, 'singapore')
  // The IDs are copied now, because the media of the listing grow later in the test.
  const before = listing.media.map(({ id }) => id)

  await page.reload()
  await openFeature('singapore', 'ListingCreation', { id: String(listing.id), screen: 'Gallery' })
  await expect.poll(() => steps.shownPhotos(page)).toEqual(before)
  await steps.pickPhotos(page, 2)
  await expect.poll(() => steps.shownPhotos(page)).toHaveLength(7)
  await steps.post(page, 'singapore')
  // Compares identity: if the reopened flow had saved a second listing, the newest one would be
  // another object.
  expect(steps.newestListing(sandbox, 'singapore')).toBe(listing)
  expect(listing.status).toBe('ACT')
  // The two new photos have to come after the five old ones, whose order stays as it was.
  expect(listing.media.map(({ id }) => id).slice(0, 5)).toEqual(before)
  expect(listing.media).toHaveLength(7)
})

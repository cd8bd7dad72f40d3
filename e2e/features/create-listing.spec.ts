import type { Market } from '../fixtures'
import * as steps from './createListing'
import { expect, test } from './fixtures'

// The whole way through the app takes a busy machine a while.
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
    await steps.next(page)
    await steps.describe(page, market)
    await steps.addPhotos(page)

    const listing = steps.newestListing(sandbox, market)
    const photo = (index: number) => page.getByTestId(`test-listing-images-item-${listing.media[index]!.id}`)
    const wanted = listing.media[2]!.id
    await photo(2).getByRole('button').first().click()
    await steps.actOnPhoto(page, 'caption')
    await page.getByTestId('test-listing-images-caption-input').fill('Balcony')
    await page.getByTestId('test-listing-images-caption-footer-primary-button').click()
    await expect.poll(() => listing.media.find(({ id }) => id === wanted)?.caption).toBe('Balcony')
    await steps.actOnPhoto(page, 'cover')
    await expect.poll(() => listing.coverId).toBe(wanted)
    await page.getByTestId(/viewerdone-button-primary-button/).click()
    const shown = await steps.shownPhotos(page)
    expect(shown[0]).toBe(wanted)

    await steps.post(page, market)
    expect(listing.status).toBe('ACT')
    expect(listing.media.map(({ id }) => id)).toEqual(shown)
    expect(listing.media.filter(({ caption }) => caption !== '')).toHaveLength(4)
    expect(listing.coverId).toBe(wanted)
    expect(sandbox.world.projects.get(listing.projectId)?.name.en).toBe(project)
  })

  test(`in ${market} a listing with an address typed by hand goes live`, async ({ openFeature, sandbox }) => {
    const page = await openFeature(market, 'ListingCreation')
    await steps.chooseSale(page, market)
    await steps.typeAddress(page, market, 'Elm House (North)')
    await steps.next(page)
    await steps.describe(page, market)
    await steps.addPhotos(page)
    await steps.post(page, market)
    const listing = steps.newestListing(sandbox, market)
    expect(listing.status).toBe('ACT')
    expect(listing.media).toHaveLength(5)
    expect(sandbox.world.projects.get(listing.projectId)).toMatchObject({
      name: { en: 'Elm House (North)' },
      isUnverified: true
    })
  })
}

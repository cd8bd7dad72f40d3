/*
 * Edits listings in the older editor and compares the page with the sandbox's listing objects,
 * which change in place as requests arrive. Photos are stored at once, while a typed price stays
 * in the page until it is saved, and the tests check that neither disturbs the other. They also
 * interrupt the work by leaving during an upload, going offline, letting the session expire and
 * reloading the app. Values to compare with later must therefore be copied before the first
 * change.
 */
import type { Page } from '@playwright/test'
import type { Sandbox } from '@sandbox/createSandbox'
import type { Listing } from '@sandbox/data/types'
import { expect, signIn, signOut, test } from '../fixtures'
import { chooseAction, findCard } from './cards'
import { addPhotos, agentOf, dragPhoto, field, goTo, openByLink } from './listingEditor'

test.slow()
test.use({ actionTimeout: 15_000 })

/** Returns homes for sale that open in the older editor. */
const homesOf = (sandbox: Sandbox, name?: string) =>
  sandbox.world
    .listingsOf(agentOf(sandbox, 'sg', name).id)
    .filter(({ version, status, type, bedrooms, isMisplaced }) => {
      return version === 1 && status === 'ACT' && type === 'SALE' && bedrooms > 0 && !isMisplaced
    })
const price = (page: Page) => field(page, 'price-input')
/**
 * Several elements may match, which would make a plain click fail, so the last one is taken.
 */
const save = (page: Page) => page.getByTestId('test-footer-left-button').last().click()
const message = (page: Page) => page.getByTestId('test-global-snackbar')

/** Holds back uploads until the returned function is called. */
async function holdUploads(page: Page) {
  // The empty function only satisfies the compiler. A promise runs its callback immediately, so
  // `release` is the real resolver before it is returned.
  let release = () => {}
  const released = new Promise<void>(resolve => {
    release = resolve
  })
  await page.route(/\/bff\/v1\/media(\?|$)/, async route => {
    // All held requests wait for the same promise. Once it is resolved, later uploads pass without
    // delay.
    await released
    await route.fallback()
  })
  return release
}

/**
 * Contains refused attempts too, so callers have to filter by status.
 */
const uploads = ({ requests }: Sandbox) =>
  requests.filter(({ method, path }) => method === 'POST' && path.endsWith('/bff/v1/media'))

test('buyers see changes of photos at once, and a price that was typed before only when it is saved', async ({
  open,
  sandbox
}) => {
  const listing = homesOf(sandbox)[0]!
  const former = listing.price
  // Keeps the photo object itself, so that `toBe` can recognise it at its new position.
  const last = listing.media[3]!
  const page = await open('singapore')
  await signIn(page, 'agent.sg')
  await openByLink(page, listing)
  await goTo(page, 'details')
  await price(page).fill('1234500')

  await goTo(page, 'media')
  await expect(page.getByTestId('test-photo').nth(3)).toBeVisible()
  await dragPhoto(page, 3, 0)
  await expect.poll(() => listing.media[0]).toBe(last)
  const library = page.getByTestId('test-property-photo')
  const shown = await library.count()
  await page.getByTestId('test-property-photo-delete-cta').first().click()
  await expect(library).toHaveCount(shown - 1)
  await expect.poll(() => listing.details?.media?.excludedProjectPhotos).toHaveLength(1)
  // Storing the photos must not have sent the typed price along.
  expect(listing.price).toBe(former)

  await goTo(page, 'details')
  await expect(price(page)).toHaveValue('1,234,500')
  await save(page)
  await expect.poll(() => listing.price).toBe(1_234_500)
  // Saving the price must not bring back the old order or the removed photo.
  expect(listing.media[0]).toBe(last)
  expect(listing.details?.media?.excludedProjectPhotos).toHaveLength(1)
})

test('leaving a listing during an upload affects neither the next listing nor the next agent', async ({
  open,
  sandbox
}) => {
  const [left, next] = homesOf(sandbox)
  const other = homesOf(sandbox, 'corporate')[0]!
  const photosOf = ({ media }: Listing) => media.filter(({ kind }) => kind === 'photo').length
  const former = photosOf(left!)
  // Turned into text at once, because the listings are live objects and a kept reference would
  // change along with them.
  const others = () => JSON.stringify([next!, other].map(({ price, title, media }) => [price, title, media]))
  const before = others()
  const page = await open('singapore')
  await signIn(page, 'agent.sg')
  await openByLink(page, left!)
  await goTo(page, 'details')
  await price(page).fill('1234500')
  await goTo(page, 'media')
  // The hold has to be in place before photos are added, or the uploads could finish before the
  // agent leaves.
  const release = await holdUploads(page)
  await addPhotos(page, 'balcony', 'hall')
  await expect(page.getByTestId('test-photo-placeholder')).toHaveCount(2)
  await page.getByTestId('test-back-button').last().click()
  await page.getByTestId('alert-dialog').getByRole('button').last().click()

  const card = await findCard(page, next!)
  await chooseAction(card, 'edit')
  await goTo(page, 'media')
  await expect(page.getByTestId('test-photo')).toHaveCount(photosOf(next!))
  // The uploads are still held, so the listing that was left has no new photos yet. After the
  // release it must get both, although another listing is open by then.
  expect(photosOf(left!)).toBe(former)
  release()
  await expect.poll(() => photosOf(left!)).toBe(former + 2)
  await expect(page.getByTestId('test-photo-placeholder')).toHaveCount(0)
  // The finished uploads must not appear among the photos of the listing that is open now.
  await expect(page.getByTestId('test-photo')).toHaveCount(photosOf(next!))
  await goTo(page, 'details')
  // The price typed for the first listing was never saved, and must not turn up here.
  await expect(price(page)).toHaveValue(next!.price.toLocaleString('en'))
  await page.getByTestId('test-back-button').last().click()

  await signOut(page)
  await signIn(page, 'corporate.sg')
  await openByLink(page, other)
  await goTo(page, 'details')
  await expect(price(page)).toHaveValue(other.price.toLocaleString('en'))
  await goTo(page, 'media')
  await expect(page.getByTestId('test-photo')).toHaveCount(photosOf(other))
  expect(others()).toBe(before)
})

test('input survives a lost network, an expired session and an error, and a photo is uploaded once', async ({
  open,
  context,
  sandbox
}) => {
  const listing = homesOf(sandbox)[0]!
  // Plain numbers are copied, because `listing` itself changes.
  const former = { price: listing.price, photos: listing.media.length }
  const page = await open('singapore')
  await signIn(page, 'agent.sg')
  await openByLink(page, listing)
  // Browsers load the script of each step when it is first opened.
  await goTo(page, 'media')
  await expect(page.getByTestId('test-add-photos-cta')).toBeVisible()
  await goTo(page, 'details')
  await price(page).fill('1234500')
  const expectUnsavedPrice = async () => {
    await expect(price(page)).toHaveValue('1,234,500')
    expect(listing.price).toBe(former.price)
  }

  await context.setOffline(true)
  await save(page)
  // Either message will do. `first()` is needed because both may show at once, and an assertion on
  // two matches would fail.
  await expect(message(page).or(page.getByTestId('test-netinfo-snackbar')).first()).toBeVisible()
  await expectUnsavedPrice()
  await goTo(page, 'media')
  await addPhotos(page, 'balcony')
  const again = page.getByTestId('test-netinfo-snackbar').getByRole('button')
  await expect(again).toBeVisible()
  await context.setOffline(false)
  // The clock moves on before the retry, so the upload meets a session that has expired in the
  // meantime.
  sandbox.clock.forward(3601)
  await again.click()
  await expect.poll(() => listing.media.length).toBe(former.photos + 1)
  await expect(page.getByTestId('test-photo-placeholder')).toHaveCount(0)
  // Only successful uploads count, as an attempt may be refused before the session is renewed. Two
  // successes would mean a duplicate photo.
  expect(uploads(sandbox).filter(({ status }) => status < 300)).toHaveLength(1)

  await goTo(page, 'details')
  sandbox.faults.plan({ path: `/sf2/v1/listings/${listing.id}`, kind: '422', times: 1 })
  await save(page)
  await expect(message(page)).toBeVisible()
  await expectUnsavedPrice()
  // The session expires once more, so that saving a price is tested in the same way as the upload.
  sandbox.clock.forward(3601)
  await save(page)
  await expect.poll(() => listing.price).toBe(1_234_500)
  await expect(message(page)).toContainText('saved')

  await price(page).fill('999000')
  // Leaving for a blank page and coming back drops the unsaved 999000. The app may return to the
  // editor or to its home screen, and both are accepted.
  await page.goto('about:blank')
  await page.goBack()
  await expect(price(page).or(page.getByTestId('test-home')).first()).toBeVisible()
  // A link that was handled before is opened again if someone enters it again.
  if (await page.getByTestId('test-home').isVisible())
    await page.goto(new URL(`/editlisting/${listing.id}`, page.url()).href)
  await goTo(page, 'details')
  await expect(price(page)).toHaveValue('1,234,500')
  // The photo that was uploaded after the lost connection is still there, and still only once.
  expect(listing.media).toHaveLength(former.photos + 1)
})

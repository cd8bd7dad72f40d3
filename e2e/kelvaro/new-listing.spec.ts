/*
 * Walks through creating and posting a listing, then checks what happens to unfinished or running
 * work when the agent changes. Two pages of one browser context share their storage, so signing
 * out on one also ends the session on the other. Requests that matter for timing are held back
 * with a route until the test releases them. The sandbox's request log shows what was really sent,
 * and for whom.
 */
import type { Listing } from '@sandbox/data/types'
import { expect, openHome, signIn, signOut, test } from '../fixtures'
import { english } from '../texts'
import { openByLink } from './listingEditor'

test.slow()

/** The smallest possible PNG. */
const pixel = Buffer.from(
  'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==',
  'base64'
)
/**
 * Five files that differ only in their names. They are passed from memory, so nothing has to exist
 * on disk.
 */
const photos = ['hall', 'kitchen', 'garden', 'pool', 'study'].map(name => ({
  name: `${name}.png`,
  mimeType: 'image/png',
  buffer: pixel
}))

test('an agent writes a listing from nothing, posts it, and finds it among the others', async ({ open, sandbox }) => {
  const page = await open('singapore')
  await signIn(page, 'agent.sg')
  // Loads the list before the new listing exists, so the check at the end fails if the app keeps
  // showing the old list.
  await page.getByRole('tab', { name: 'Listings' }).click()
  await expect(page.getByText('Petra on Kinta').first()).toBeVisible()
  await openHome(page)
  await page.getByTestId('test-home-create-listing').click()
  // Takes the last button, in case earlier steps of the editor still have theirs in the page.
  const pressNext = () => page.getByTestId('test-footer-primary-button').last().click()

  await page.getByText('Residential').click()
  await page.getByText('For sale', { exact: true }).click()
  await page.getByTestId('test-available-now').click()
  await pressNext()

  await page.getByTestId('test-location-search-open').click()
  await page.getByTestId('test-location-search-text').fill('Marlowe Quays')
  await page.getByTestId(/^test-location-search-result/).click()
  await page.getByTestId('test-property-unit-type-option-CORNER').click()
  await pressNext()

  // Three quick presses in one call, each of which has to count.
  await page.getByTestId('test-bedrooms-stepper-plus-button').click({ clickCount: 3 })
  await page.getByTestId('test-bathrooms-stepper-plus-button').click()
  await page.getByTestId('test-floor-size-input-input').fill('980')
  await page.getByText('Partially furnished', { exact: true }).click()
  await pressNext()

  await page.getByTestId('test-price-input-input').fill('1880000')
  await pressNext()

  await page.getByTestId('test-ai-generation-auto-fill-button').click()
  // The texts arrive some time after the press, so the next step has to wait for them.
  await expect(page.getByTestId('test-description-primary-headline-input')).not.toHaveValue('')
  await pressNext()

  await page.getByRole('button', { name: 'Got it' }).click()
  await page.getByTestId('test-gallery-tile-photo').click()
  // Listening starts before the press, because the event would otherwise be missed.
  const chooser = page.waitForEvent('filechooser')
  await page.getByTestId('test-upload-media-button-0').click()
  await (await chooser).setFiles(photos)
  await expect(page.getByText('5 photos added')).toBeVisible()
  await pressNext()

  await page.getByText('Post', { exact: true }).last().click()
  await page.getByTestId('test-confirm-posting-primary-button').click()
  // Decline the offers for the listing.
  await page.getByTestId('upsell-not-now').click()
  await expect(page.getByText('Get more views')).toBeVisible()
  await page.getByTestId('upsell-not-now').click()
  await expect(page.getByTestId('test-zephra-summary')).toBeVisible()
  const posted = (path: string) =>
    sandbox.requests.filter(({ method, path: requestPath }) => method === 'POST' && requestPath.endsWith(path))
  // One request creates the listing and one publishes it; a repeated one would give 2.
  expect([posted('/v1/listings'), posted('/publish')].map(({ length }) => length)).toEqual([1, 1])

  await page.getByText('Go to my listings').click()
  await expect(page.getByText('Marlowe Quays').first()).toBeVisible()
  await expect(page.getByText(/S\$ ?1,880,000/)).toBeVisible()
})

test('the next agent on the phone sees nothing of an unfinished listing', async ({ open, context, sandbox }) => {
  const page = await open('singapore')
  await signIn(page, 'agent.sg')
  // A second page in the same context has the same session, as the visible home screen confirms.
  const other = await context.newPage()
  await other.goto(page.url())
  await expect(other.getByTestId('test-home')).toBeVisible()
  const pressNext = () => page.getByTestId('test-footer-primary-button').last().click()

  await page.getByTestId('test-home-create-listing').click()
  await page.getByText('Residential').click()
  await page.getByText('For sale', { exact: true }).click()
  await page.getByTestId('test-available-now').click()
  await pressNext()
  await page.getByTestId('test-location-search-open').click()
  await page.getByTestId('test-location-search-text').fill('Marlowe Quays')

  await signOut(other)
  // The unfinished listing has to close here although the agent signed out on the other page.
  await expect(page.getByTestId('test-location-search-text')).toBeHidden()
  await signIn(other, 'corporate.sg')
  await expect(page.getByTestId('test-home')).toBeVisible()
  // Remembers how long the log is now. With 40 requests so far, slice(40) below leaves only those
  // the second agent caused.
  const { length } = sandbox.requests
  await page.getByTestId('test-home-create-listing').click()
  // Companies have to name the listing's agent.
  await expect(page.getByTestId('test-lister-license-input-input')).toHaveValue('')
  await pressNext()
  // The first agent had chosen a category. Being asked for one proves that the choice is gone.
  await expect(page.getByText('Property category is required')).toBeVisible()
  const { id } = sandbox.world.agentNamed('agent.sg@example.com')
  expect(sandbox.requests.slice(length).filter(({ path }) => path.includes(String(id)))).toEqual([])
})

test('an agent who is signed out after posting leaves nothing to the next one', async ({ open, context, sandbox }) => {
  const { world, requests } = sandbox
  const own = world.listingsOf(world.agentNamed('agent.sg@example.com').id)
  const hasPhotos = ({ media }: Listing) => media.filter(({ status }) => status === 'ACT').length > 5
  // Needs a listing that was saved before and has at least six active photos, so that the editor
  // has what posting requires.
  const draft = own.find(each => each.version > 1 && hasPhotos(each))!
  draft.status = 'DRAFT'
  const page = await open('singapore')
  await signIn(page, 'agent.sg')
  const other = await context.newPage()
  await other.goto(page.url())
  await expect(other.getByTestId('test-home')).toBeVisible()

  await openByLink(page, draft)
  const post = page.getByText('Post', { exact: true }).last()
  // How many steps come before posting isn't fixed here. Each round presses on only while the post
  // button is missing, so it can't go past it.
  await expect(async () => {
    if (!(await post.isVisible())) await page.getByTestId('test-footer-primary-button').last().click()
    await expect(post).toBeVisible({ timeout: 1000 })
  }).toPass()
  await post.click()
  // The promise runs its function at once, so release already is the real one when the route is
  // set up. The empty function only gives it a first value.
  let release = () => {}
  const released = new Promise<void>(resolve => {
    release = resolve
  })
  // Holds the publish request until release() is called, then passes it on to be handled as usual.
  await page.route('**/publish*', async route => {
    await released
    await route.fallback()
  })
  await page.getByTestId('test-confirm-posting-primary-button').click()
  await expect(page.getByText('Posting…')).toBeVisible()
  // Going back must not leave the screen while the listing is being posted.
  await page.goBack()
  await expect(page.getByText('Posting…')).toBeVisible()

  await signOut(other)
  await signIn(page, 'corporate.sg')
  const { length } = requests
  // Only now does the request go out, with another agent already signed in. The listing still has
  // to be posted.
  release()
  await expect.poll(() => draft.status).toBe('ACT')
  // Leaves time for a late message about the posting, which the new agent must not see.
  await page.waitForTimeout(1000)
  await expect(page.getByRole('alert').or(page.getByRole('dialog'))).toHaveCount(0)
  const requestsForDraft = requests.slice(length).filter(({ path }) => path.includes(String(draft.id)))
  // The held request is logged only after its release, so it falls into this slice. Any other
  // request for the draft would add a second entry.
  expect(requestsForDraft.map(({ path }) => path.split('/').at(-1))).toEqual(['publish'])
})

test('a new listing waits for the feature flags to open the right editor', async ({ open, context }) => {
  let release = () => {}
  const released = new Promise<void>(resolve => {
    release = resolve
  })
  // Set up before the app opens, so that not even the first request for the flags gets through
  // early.
  await context.route(/\/agent\/\d+\/features/, async route => {
    await released
    await route.fallback()
  })
  const page = await open('singapore')
  await signIn(page, 'agent.sg')
  await page.getByTestId('test-home-create-listing').click()
  // While the flags are held back, only the general header may show, not an editor that could turn
  // out to be the wrong one.
  await expect(page.getByRole('heading', { name: english['edit_listings.create_header'] })).toBeVisible()
  release()
  await expect(page.getByRole('heading', { name: 'New listing' })).toBeVisible()
})

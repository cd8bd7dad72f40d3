/*
 * Posts a listing from start to finish in one long test, each step filling in what the next button
 * needs. The upload step delays a request to observe the page while photos are still on their way.
 * At the end, the sandbox's request log shows whether the listing was created and activated
 * exactly once.
 */
import { expect, signIn, test } from '../fixtures'

test.slow()

/** The smallest possible PNG. */
const pixel = Buffer.from(
  'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==',
  'base64'
)
/**
 * The three photos share the same bytes and differ only in name.
 */
const photos = ['hall', 'kitchen', 'garden'].map(name => ({
  name: `${name}.png`,
  mimeType: 'image/png',
  buffer: pixel
}))

test('an agent who chooses the new editor posts a flat in seven steps, pays once and finds it', async ({
  open,
  sandbox
}) => {
  const page = await open('singapore')
  await signIn(page, 'new.sg')
  await page.getByTestId('test-home-create-listing').click()
  await page.getByText('Use the new editor').click()
  const pressNext = () => page.getByRole('button', { name: 'Next' }).click()

  await page.getByText('Residential').click()
  await page.getByText('For sale', { exact: true }).click()
  await pressNext()

  await page.getByTestId('test-location-search-input').fill('Marlowe Quays')
  // The pattern has to match exactly one suggestion, since a click on several would throw.
  await page.getByTestId(/^test-location-search-suggestion/).click()
  await expect(page.getByText('018972 (8 Marlowe Quay)')).toBeVisible()
  await pressNext()

  await page.getByTestId('test-bedrooms-plus-button').click()
  // The first press on plus gives a studio, not one bedroom.
  await expect(page.getByText('Studio', { exact: true })).toBeVisible()
  await page.getByTestId('test-bathrooms-plus-button').click()
  await page.getByTestId('test-floor-area-input').fill('980')
  await page.getByText('Partially furnished').click()
  await pressNext()

  await page.getByTestId('test-price-input').fill('1880000')
  await pressNext()

  await page.getByTestId('test-ai-description-generator-button').click()
  await expect(page.getByTestId('test-description-headline-input')).not.toHaveValue('')
  await pressNext()

  // Starts listening before the press and is awaited only later, as the event could otherwise be
  // missed.
  const chooser = page.waitForEvent('filechooser')
  await page.getByTestId('test-gallery-tile-photo').click()
  // Holds back one upload for four seconds, which leaves time to press Leave while the upload is
  // unfinished.
  sandbox.faults.plan({ path: '*/media', kind: 'slow:4000', times: 1 })
  await (await chooser).setFiles(photos)
  // Until everything is uploaded, leaving needs a confirmation.
  await expect(page.getByText('Uploading 3…')).toBeVisible()
  await page.getByRole('button', { name: 'Leave' }).click()
  await expect(page.getByText('Leave without saving?')).toBeVisible()
  await expect(page.getByText('Photos (3)')).toBeVisible()
  // Nobody answers the question: it has to close by itself once the photos are uploaded.
  await expect(page.getByText('Leave without saving?')).toBeHidden()

  // The page scrolls when a photo is held at its edge.
  const handle = page.getByTestId('test-listing-images-handle').last()
  await handle.hover()
  await page.mouse.down()
  await page.waitForTimeout(500)
  // Moves in 15 small steps, so the page gets a series of pointer events as in a real drag, and
  // stops near the lower edge, where scrolling should begin.
  await page.mouse.move(100, 690, { steps: 15 })
  await expect(page.getByText('Add photos, videos and more')).not.toBeInViewport()
  await page.mouse.up()
  await pressNext()

  await page.getByRole('button', { name: 'Post listing' }).click()
  await expect(page.getByText('Get more leads')).toBeVisible()
  await page.getByTestId('upsell-not-now').click()
  await expect(page.getByText('Get more views')).toBeVisible()
  await page.getByTestId('upsell-not-now').click()
  await page.getByText('Go to my listings').click()
  await expect(page.getByTestId('test-my-listings').getByText('Marlowe Quays')).toBeVisible()
  await expect(page.getByText(/S\$ ?1,880,000/)).toBeVisible()

  // Uploads end in other paths and are left out. A path such as /listings/7/activate is reduced to
  // "activate", so the list shows one creation followed by one activation, and a repeated request
  // would make it longer.
  const changes = sandbox.requests.filter(
    ({ method, path }) => method === 'POST' && /\/(listings|activate)$/.test(path)
  )
  expect(changes.map(({ path }) => path.split('/').at(-1))).toEqual(['listings', 'activate'])
})

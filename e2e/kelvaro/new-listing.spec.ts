import { expect, signIn, signOut, test } from '../fixtures'

test.slow()

/** The smallest picture there is. */
const pixel = Buffer.from(
  'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==',
  'base64'
)
const photos = ['hall', 'kitchen', 'garden', 'pool', 'study'].map(name => ({
  name: `${name}.png`,
  mimeType: 'image/png',
  buffer: pixel
}))

test('an agent writes a listing from nothing, posts it, and finds it among the others', async ({ open, sandbox }) => {
  const page = await open('singapore')
  await signIn(page, 'agent.sg')
  await page.getByRole('tab', { name: 'Listings' }).click()
  await expect(page.getByText('Petra on Kinta').first()).toBeVisible()
  await page.getByRole('tab', { name: 'Home' }).click()
  await page.getByTestId('test-home-create-listing').click()
  const next = () => page.getByTestId('test-footer-primary-button').last().click()

  await page.getByText('Residential').click()
  await page.getByText('For sale', { exact: true }).click()
  await page.getByTestId('test-available-now').click()
  await next()

  await page.getByTestId('test-location-search-open').click()
  await page.getByTestId('test-location-search-text').fill('Marlowe Quays')
  await page.getByTestId(/^test-location-search-result/).click()
  await page.getByTestId('test-property-unit-type-option-CORNER').click()
  await next()

  await page.getByTestId('test-bedrooms-stepper-plus-button').click({ clickCount: 3 })
  await page.getByTestId('test-bathrooms-stepper-plus-button').click()
  await page.getByTestId('test-floor-size-input-input').fill('980')
  await page.getByText('Partially furnished', { exact: true }).click()
  await next()

  await page.getByTestId('test-price-input-input').fill('1880000')
  await next()

  await page.getByTestId('test-ai-generation-auto-fill-button').click()
  await expect(page.getByTestId('test-description-primary-headline-input')).not.toHaveValue('')
  await next()

  await page.getByRole('button', { name: 'Got it' }).click()
  await page.getByTestId('test-gallery-tile-photo').click()
  const chooser = page.waitForEvent('filechooser')
  await page.getByTestId('test-upload-media-button-0').click()
  await (await chooser).setFiles(photos)
  await expect(page.getByText('5 photos added')).toBeVisible()
  await next()

  await page.getByText('Post', { exact: true }).last().click()
  await page.getByTestId('test-confirm-posting-primary-button').click()
  // There is more to be had for the listing, but it does without.
  await page.getByTestId('upsell-not-now').click()
  await expect(page.getByText('Get more views')).toBeVisible()
  await page.getByTestId('upsell-not-now').click()
  await expect(page.getByTestId('test-zephra-summary')).toBeVisible()
  const posted = (path: string) =>
    sandbox.requests.filter(({ method, path: asked }) => method === 'POST' && asked.endsWith(path))
  expect([posted('/v1/listings'), posted('/publish')].map(({ length }) => length)).toEqual([1, 1])

  await page.getByText('Go to my listings').click()
  await expect(page.getByText('Marlowe Quays').first()).toBeVisible()
  await expect(page.getByText(/S\$ ?1,880,000/)).toBeVisible()
})

test('the next agent on the phone meets nothing of a listing that was being written', async ({
  open,
  context,
  sandbox
}) => {
  const page = await open('singapore')
  await signIn(page, 'agent.sg')
  const other = await context.newPage()
  await other.goto(page.url())
  await expect(other.getByTestId('test-home')).toBeVisible()
  const next = () => page.getByTestId('test-footer-primary-button').last().click()

  await page.getByTestId('test-home-create-listing').click()
  await page.getByText('Residential').click()
  await page.getByText('For sale', { exact: true }).click()
  await page.getByTestId('test-available-now').click()
  await next()
  await page.getByTestId('test-location-search-open').click()
  await page.getByTestId('test-location-search-text').fill('Marlowe Quays')

  await signOut(other)
  await expect(page.getByTestId('test-location-search-text')).toBeHidden()
  await signIn(other, 'corporate.sg')
  await expect(page.getByTestId('test-home')).toBeVisible()
  const { length } = sandbox.requests
  await page.getByTestId('test-home-create-listing').click()
  // Companies name the agent who has the listing.
  await expect(page.getByTestId('test-lister-license-input-input')).toHaveValue('')
  await next()
  await expect(page.getByText('Kind of property is required')).toBeVisible()
  const { id } = sandbox.world.agentNamed('agent.sg@example.com')
  expect(sandbox.requests.slice(length).filter(({ path }) => path.includes(String(id)))).toEqual([])
})

/*
 * Follows a draft from the Gallery or Description screen to being posted, saved or left, and
 * checks the sandbox's request log as well as the page. The draft is prepared in the sandbox
 * before the page opens, then the footer buttons move through the steps. The log shows what the
 * page alone can't: that publishing happened once, that an unchanged listing wasn't saved, and
 * which attempts to save were refused.
 */
import type { Page } from '@playwright/test'
import type { Sandbox } from '@sandbox/createSandbox'
import type { Market } from '../../fixtures'
import { expect, test } from '../fixtures'

/** Returns a saved listing that was never posted, with the photos of a live one. */
function draftWithPhotos({ world }: Sandbox, ending: string) {
  const listings = world.listingsOf(world.agentNamed(`agent.${ending}@example.com`).id)
  const photosOf = (listing: (typeof listings)[number]) =>
    listing.media.filter(({ kind, status }) => kind === 'photo' && status === 'ACT')
  const draft = listings.find(({ status }) => status === 'DRAFT')!
  // Copies the photos, so that the draft and the listing they come from don't share media objects.
  // Without the clone, a change to a photo of one would show up in the other.
  draft.media = structuredClone(photosOf(listings.find(listing => photosOf(listing).length >= 5)!))
  // The old cover may have gone with the replaced media, so the cover is set to a photo that the
  // draft now has. The first one exists because the source has at least five.
  draft.coverId = draft.media[0]!.id
  return draft
}

/**
 * Steps are stacked on top of each other and each brings its own footer. The last one belongs to
 * the step on top.
 */
const next = (page: Page) => page.getByTestId('test-footer-primary-button').last()
const alert = (page: Page) => page.getByRole('alert').last()
/**
 * Compares the end of the path, so "/publish" finds the request for whichever listing, while "/"
 * and an ID leaves out the longer paths below that listing.
 */
const requestsTo = (sandbox: Sandbox, method: string, ending: string) =>
  sandbox.requests.filter(request => request.method === method && request.path.endsWith(ending))

/**
 * Holds the market, the ending of its sample agent's name, and whether the agent is asked where to
 * post.
 */
const markets: [Market, string, boolean][] = [
  ['singapore', 'sg', false],
  ['malaysia', 'my', true],
  ['thailand', 'th', false],
  ['sembrio', 'sembrio', true]
]
for (const [market, ending, hasTwoPlatforms] of markets) {
  test(`a draft goes live in ${market}, and is paid once`, async ({ openFeature, sandbox }) => {
    const listing = draftWithPhotos(sandbox, ending)
    const page = await openFeature(market, 'ListingCreation', {
      id: String(listing.id),
      screen: 'Gallery',
      language: 'en',
      unifiedAdProductAppEnabled: String(market === 'malaysia')
    })
    await next(page).click()
    if (hasTwoPlatforms) {
      await expect(page.getByText('Choose where to post')).toBeVisible()
      // With two platforms there is one more step before the preview, and its preselected choice
      // is accepted as it is.
      await next(page).click()
    }
    await next(page).getByText('Post').click()
    // The double click tests that one confirmation leads to one publish request.
    await page.getByTestId('test-confirm-posting-primary-button').dblclick()
    await expect(page.getByText('How was posting this listing?')).toBeVisible()
    expect(listing.status).toBe('ACT')
    // A market with a single platform has no other brand to go live, so the expected status is
    // undefined.
    expect(listing.otherBrand?.status).toBe(hasTwoPlatforms ? 'ACT' : undefined)
    expect(requestsTo(sandbox, 'POST', '/publish')).toHaveLength(1)
    // Nothing was changed, so nothing is saved.
    expect(requestsTo(sandbox, 'PATCH', `/${listing.id}`)).toHaveLength(0)
  })
}

test('unsaved changes are kept offline, after an error, and with an expired session', async ({
  openFeature,
  sandbox,
  context
}) => {
  const listing = draftWithPhotos(sandbox, 'sg')
  const page = await openFeature('singapore', 'ListingCreation', { id: String(listing.id), screen: 'Description' })
  const description = page.getByTestId('test-description-primary-description-input')
  const gallery = page.getByText('Add photos, videos and more')
  const words =
    'Bright corner shop with a wide front, next to the station and two schools, with its own loading bay at the back.'
  // The sandbox refuses this description with status 422, while the same words without the phone
  // number are accepted later.
  await description.fill(`${words} Call 9123 4567.`)
  await next(page).click()
  await expect(gallery).toBeVisible()

  // Next in the gallery is what saves. It is pressed three times in this test: offline, with the
  // refused text, and with the corrected text.
  await context.setOffline(true)
  await next(page).click()
  await expect(alert(page)).toContainText('There seems to be a problem with your connection.')
  await context.setOffline(false)
  await page.getByRole('button', { name: 'Close' }).last().click()
  await next(page).click()
  await expect(alert(page)).toContainText('The description wasn’t accepted.')
  await page.getByRole('button', { name: 'Close' }).last().click()

  await page.getByTestId('test-footer-secondary-button').last().click()
  await description.fill(words)
  await next(page).click()
  await expect(gallery).toBeVisible()
  // Lets the session expire just before the corrected text is saved. The 401 checked below proves
  // that it had, and the save must succeed nevertheless.
  sandbox.clock.forward(3601)
  await next(page).click()
  await expect(page.getByText('What buyers will see')).toBeVisible()
  // The offline attempt never reached the sandbox, so the log has two entries for three presses:
  // refused, then saved.
  expect(requestsTo(sandbox, 'PATCH', `/${listing.id}`).map(({ status }) => status)).toEqual([422, 200])
  // The listing is loaded before it is saved.
  expect(requestsTo(sandbox, 'GET', `/${listing.id}`).map(({ status }) => status)).toContain(401)

  // After a reload the text can no longer come from the form's memory, so this checks what was
  // stored.
  await page.reload()
  await expect(description).toHaveValue(words)
})

test('leaving with changes needs a confirmation, also by browser Back', async ({ openFeature, sandbox }) => {
  const listing = draftWithPhotos(sandbox, 'sg')
  const page = await openFeature('singapore', 'ListingCreation', { id: String(listing.id), screen: 'Description' })
  const headline = page.getByTestId('test-description-primary-headline-input')
  await headline.fill('Corner shop by the station')
  // Browser Back has to be held up by the unsaved headline. Closing the question must leave the
  // agent on the screen with the text intact.
  await page.goBack()
  await expect(page.getByText('Leave without saving?')).toBeVisible()
  await page.getByRole('button', { name: 'Close' }).last().click()
  await expect(headline).toHaveValue('Corner shop by the station')

  await page.getByRole('button', { name: 'Leave' }).last().click()
  await page.getByTestId('test-exit-primary-button').click()
  await expect(page.getByTestId('feature-page')).toBeVisible()
  // The primary button of the exit dialog saves before it leaves, which is why exactly one
  // successful PATCH is expected.
  expect(requestsTo(sandbox, 'PATCH', `/${listing.id}`).map(({ status }) => status)).toEqual([200])
})

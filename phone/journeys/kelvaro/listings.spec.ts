/*
 * Changes a saved listing in the newest editor, posts a new one, and opens the list after a
 * damaged response. Both editor journeys move on with `next`, which presses a button with the same
 * test id at each step. That is why they wait for a sign of the new step where nothing else on it
 * is used. Prices are typed as plain digits, shown with commas and compared as numbers in the
 * service.
 */
import { expect, test } from '../../fixtures'
import { next, writeListing } from '../newestEditor'
import { agentOf, signIn } from '../signIn'

test.skip(({ market }) => market !== 'singapore', 'Other markets require more fields')

test('an agent changes a saved listing’s price and adds a floor plan', async ({ phone }) => {
  const texts = await signIn(phone)
  await phone.press({ text: texts['listings.tab'] })
  await phone.press('test-listing-card-more')
  await phone.press('test-option-edit')

  // Waits for this step to appear, because an early press on the shared button could still hit the
  // step before.
  await phone.see('test-floor-size-input-input')
  await next(phone)
  await phone.type('test-price-input-input', '1234500')
  await next(phone)
  await phone.see('test-description-primary-headline-input')
  await next(phone)
  await phone.press('test-gallery-tile-floorplan')
  await phone.press({ text: 'Choose from our library' })
  await phone.press(/^test-project-library-pick/)
  await phone.press('test-project-library-footer-primary-button')
  await phone.see({ text: 'Floor plans changed' })
  await next(phone)
  await phone.see('test-preview-page')
  await next(phone)
  await phone.see({ text: /1,234,500/ })
  const listings = phone.sandbox.world.listingsOf(agentOf(phone).id)
  expect(listings.map(({ price }) => price)).toContain(1_234_500)
})

test('a new listing with photos goes online', async ({ phone }) => {
  const texts = await signIn(phone)
  await phone.press('test-home-create-listing')
  await writeListing(phone, '1880000')
  await phone.press('upsell-not-now')
  // Two offers follow each other with the same button to decline them. This text tells that the
  // second has arrived.
  await phone.see({ text: 'Get more views' })
  await phone.press('upsell-not-now')
  await phone.press({ text: 'Go to my listings' })
  await phone.see({ text: /1,880,000/ })
  const [posted] = phone.sandbox.world.listingsOf(agentOf(phone).id).filter(({ price }) => price === 1_880_000)
  expect(posted?.status).toBe('ACT')
  // As many as the photos that `writeListing` chooses.
  expect(posted?.media).toHaveLength(5)
  await phone.see({ text: texts['listings.tab'] })
})

test('a truncated response doesn’t show an empty list of listings', async ({ phone }) => {
  const texts = await signIn(phone)
  // The fault must be planned before the tab is pressed, as that press requests the list.
  phone.sandbox.faults.plan({ path: '/bff/v1/listingManagement', kind: 'cut' })
  phone.expected = /Listings\.fetchListing/
  await phone.press({ text: texts['listings.tab'] })
  // The button to refresh is the sign that the app treats the cut response as a failure and not as
  // an agent without listings.
  await phone.see({ text: texts['common.refresh'] })
  // Lifts the fault first, so that the request after the next press can succeed.
  phone.sandbox.faults.clear()
  await phone.press({ text: texts['common.refresh'] })
  await phone.see('test-listing-card-more')
})

/*
 * Repeats central journeys on a phone without free space: saving a listing, opening the profile
 * and signing out. The hook fills the phone before a test signs in, so the app meets failing
 * writes from the start.
 */
import { test } from '../../fixtures'
import { photos } from '../newestEditor'
import { agentOf, expectNoAgentData, signIn, signOut } from '../signIn'

// The pattern covers the different wordings in which a failed write is reported, as these errors
// belong to the scenario.
test.beforeEach(({ phone }) => {
  phone.fill()
  phone.expected = /Failed to set value|disk is full|no room|no space/
})

test('on a full phone, the older editor opens and saves', async ({ phone }) => {
  const texts = await signIn(phone)
  const listings = phone.sandbox.world.listingsOf(agentOf(phone).id)
  // The older editor only opens listings of version 1.
  for (const listing of listings) listing.version = 1
  await phone.press({ text: texts['listings.tab'] })
  await phone.press('test-listing-card-more')
  await phone.press('test-option-edit')
  await phone.press('test-edit-listing-tab-details')
  await phone.type('test-field-price-input', '1234500')
  await phone.press('test-save-cta')
  await phone.until('the price in the service', () => listings.some(({ price }) => price === 1_234_500))
})

test('on a full phone, the profile shows all areas, and a message if a photo doesn’t fit', async ({ phone }) => {
  await signIn(phone)
  await phone.press('test-dashboard-avatar')
  await phone.press('test-account-edit-profile')
  await phone.press('edit-areas-200')
  await phone.see('checkbox-A')
  // The header has a button to close or to go back, and either will do.
  await phone.press(/^nav-header-(close|back)-button/)
  phone.files.chosen = photos(1)
  await phone.press('profile-photo')
  await phone.press('photo-option-upload')
  await phone.see({ text: /went wrong/ })
})

test('on a full phone, signing out leaves no trace of the agent', async ({ phone }) => {
  const texts = await signIn(phone)
  await signOut(phone, texts)
  await expectNoAgentData(phone)
  // Signing in once more shows that the clean-up has left the app usable, though the phone is
  // still full.
  await signIn(phone)
})

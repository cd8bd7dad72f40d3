/*
 * Adds a photo from an album to a listing in the older editor, moves it, deletes one and changes
 * the price. Each change is awaited in the service before the next begins, so that a late save
 * can't be mistaken for the following one. The closures read the listings anew, as these are the
 * service's own objects.
 */
import { test } from '../../fixtures'
import { photos } from '../newestEditor'
import { agentOf, signIn } from '../signIn'

test('the older editor adds photos from the phone’s albums, reorders and removes them; the list shows the new price', async ({
  phone
}) => {
  const texts = await signIn(phone)
  const listings = phone.sandbox.world.listingsOf(agentOf(phone).id)
  // The older editor only opens listings created in it.
  for (const listing of listings) listing.version = 1
  // Gives one array of photo ids for each listing, in their current order.
  const ids = () => listings.map(({ media }) => media.map(({ id }) => id))
  const count = () => ids().flat().length
  // The count covers all listings, so the test needn't know which of them the first card shows.
  const before = count()
  phone.files.library = photos(2)
  await phone.press({ text: texts['listings.tab'] })
  await phone.press('test-listing-card-more')
  await phone.press('test-option-edit')
  await phone.press('test-edit-listing-tab-media')
  await phone.press('test-add-photos-cta')
  await phone.press(/^test-album-0/)
  await phone.press(/^test-gallery-item/)
  await phone.until('the photo in the service', () => count() === before + 1)

  // Turns the nested ids into text, which compares by content where arrays would compare by
  // identity: [[1, 2], [3]] gives "1,2,3", and after a swap "2,1,3".
  const order = String(ids())
  await phone.drag('test-photo', 1)
  await phone.until('the new order in the service', () => String(ids()) !== order)
  await phone.press('test-photo-delete-cta')
  await phone.press({ text: texts['common.delete'] })
  await phone.until('fewer photos in the service', () => count() === before)

  await phone.press('test-edit-listing-tab-details')
  await phone.type('test-field-price-input', '1234500')
  await phone.press('test-save-cta')
  await phone.until('the price in the service', () => listings.some(({ price }) => price === 1_234_500))
  await phone.press('test-back-button')
  // The price must be found in the list, so the editor has to be gone first.
  await phone.gone('test-edit-listing-tab-details')
  await phone.see({ text: /1,234,500/ })
})

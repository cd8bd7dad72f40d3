/*
 * Changes a saved listing and publishes two new ones through the app's screens, then checks the
 * outcome in the sandbox's records instead of on the screen. The tests sign in first, and look up
 * the agent's listings by the id from `agentOf`. The last one signs in as another kind of agent,
 * so both helpers must get the same kind.
 */
import { fileFlags } from '@sandbox/sembrio/switches'
import { test } from '../../fixtures'
import { photos, writeListing } from '../newestEditor'
import { agentOf, logIn } from '../signIn'

test('an agent changes the price of a saved listing', async ({ phone }) => {
  await logIn(phone)
  await phone.press({ text: 'Listings' })
  await phone.press({ text: /^RM/ })
  await phone.press({ text: 'Edit' }, { text: 'Property' })
  await phone.type({ text: /^Price \(RM\)/ }, '812000')
  await phone.press({ button: 'Save' })
  // Asks for the listings again at each call, so that a price saved some time after the press is
  // still found.
  const prices = () => phone.sandbox.world.listingsOf(agentOf(phone).id).map(({ price }) => price)
  await phone.until('the new price in the service', () => prices().includes(812_000))
})

test('a new listing with photos goes online in four steps', async ({ phone }) => {
  await logIn(phone)
  await phone.press({ text: 'Listings' })
  await phone.press({ label: 'Add a listing' })
  await phone.press({ button: /^Search for the location/ })
  await phone.type({ label: 'Search for the location' }, 'Menara Selasih')
  await phone.press({ button: /Menara Selasih/ })
  await phone.press({ button: 'Next' })

  await phone.press({ radio: 'Sale' })
  await phone.type({ text: /^Price \(RM\)/ }, '823000')
  await phone.type({ text: /^Built-up \(sq.ft\)/ }, '1200')
  // A number alone doesn't tell bedrooms, bathrooms and car parks apart, so each press also names
  // its group.
  await phone.press({ radio: '3' }, { text: /^Bedrooms/ })
  await phone.press({ radio: '2' }, { text: /^Bathrooms/ })
  await phone.press({ radio: '1' }, { text: /^Car parks/ })
  await phone.press({ button: 'Next' })

  await phone.type({ text: /^Headline/ }, 'Corner unit with a view')
  await phone.type({ text: /^Description in English/ }, 'A quiet home near the park.')
  phone.files.chosen = photos(5)
  await phone.press({ text: 'Add photos' })
  // The delete button of photo 5 shows that the last of the five photos has arrived, so the form
  // isn't left too early.
  await phone.see({ button: /^Delete: Photo 5/ })
  await phone.press({ button: 'Next' })
  await phone.press({ text: 'Go Standard' })
  await phone.press({ button: 'Publish' })
  const listings = phone.sandbox.world.listingsOf(agentOf(phone).id)
  await phone.until('the listing online', () =>
    listings.some(({ price, status }) => price === 823_000 && status === 'ACT')
  )
})

test('a new listing with photos goes online in the newest editor', async ({ phone }) => {
  fileFlags(phone.sandbox.world).listingCreationV3 = true
  await logIn(phone, 'codes')
  await phone.press({ text: 'Listings' })
  await phone.press({ label: 'Add a listing' })
  await writeListing(phone, '1880000')
  // Without `codes`, this would look up the default `agent` account, which isn't the one signed in
  // here.
  const listings = phone.sandbox.world.listingsOf(agentOf(phone, 'codes').id)
  await phone.until('the listing online', () =>
    listings.some(({ price, status }) => price === 1_880_000 && status === 'ACT')
  )
})

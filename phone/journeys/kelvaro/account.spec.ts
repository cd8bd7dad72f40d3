/*
 * Takes a signed-in agent through the account screens: editing the public profile, uploading and
 * framing a photo, buying ad credits and signing out. The tests steer the app by test ids, then
 * look for the result in the sandbox's data or its web page, so a screen that merely claims
 * success doesn't pass. What the phone should offer, such as a chosen file, is set before the
 * press that asks for it.
 */
import { agentMedia } from '@sandbox/data/agentMedia'
import { expect, test } from '../../fixtures'
import { pictures } from '../../native/files'
import { agentOf, expectNoAgentData, signIn, signOut } from '../signIn'

test('an agent changes the description in their public profile', async ({ phone }) => {
  await signIn(phone)
  await phone.press('test-dashboard-avatar')
  await phone.press('test-account-edit-profile')
  await phone.press('edit-button', 'about-attributes')
  await phone.type('description-input', 'At home in this quarter for 12 years')
  await phone.press('save-about-details')
  await phone.see({ text: /At home in this quarter/ })
  const { id } = agentOf(phone)
  // Reading the public page shows that the service stored the text, while the screen above could
  // show what the app still holds.
  const page = await phone.sandbox.fetch(new Request(`http://localhost:4010/marketplace-web/agent/${id}`))
  expect(await page.text()).toContain('At home in this quarter')
})

test('an agent uploads a photo in the camera’s own format, and puts a frame around it', async ({ phone }) => {
  await signIn(phone)
  const agent = agentOf(phone)
  // Looks the photo up again at each call, because `until` needs the current state. Without a
  // match, `[0]` is undefined, hence the `?.` below.
  const photo = () =>
    agentMedia(phone.sandbox.world).where(each => each.agentId === agent.id && each.mediaClass === 'APPHO')[0]
  await phone.press('test-dashboard-avatar')
  await phone.press('test-account-edit-profile')
  await phone.press('profile-photo')
  const content = new Uint8Array(9)
  phone.files.chosen = [{ name: 'IMG_1.heic', type: 'image/heic', content, width: 4032, height: 3024 }]
  await phone.press('photo-option-upload')
  await phone.see('crop-picture')
  await phone.press('crop-confirm-button')
  // The picked file ended in .heic, so the new ending shows that it was converted before it was
  // stored.
  await phone.until('the photo', () => photo()?.url.endsWith('IMG_1.jpg'))
  // The crop is a square with the shorter side of the picture: 4032 × 3024 becomes 3024 × 3024.
  expect([...phone.files.stored.values()]).toContainEqual(expect.objectContaining({ width: 3024, height: 3024 }))

  await phone.press('profile-photo')
  await phone.press('photo-option-frame')
  await phone.press('edit-profile-frame-option-callNow')
  await phone.press('apply-frame-button')
  await phone.until('the framed photo', () => photo()?.modifiedUrl)
})

test('an agent buys ad credits in the phone’s store', async ({ phone }) => {
  await signIn(phone)
  const { credits } = agentOf(phone)
  // Copies the number, since `credits` is the service's own object, whose balance changes with the
  // purchase.
  const before = credits.adCredit
  await phone.press('test-dashboard-avatar')
  await phone.press('test-more-buy-ad-credits')
  await phone.press('test-ad-credit-buy')
  await phone.until('the credits', () => credits.adCredit > before)
})

test('an agent signs out', async ({ phone }) => {
  const texts = await signIn(phone)
  // The id must be found before signing out. Otherwise, its absence afterwards would prove
  // nothing.
  expect(phone.memory.text).toContain(String(agentOf(phone).id))
  // Libraries leave an opened document and pictures behind.
  phone.files.store('', 'pdf', new Uint8Array(1))
  phone.files.store(pictures, 'png', new Uint8Array(1))
  // On iPhones, the next web view deletes what pages have stored.
  if (phone.platform === 'android') phone.memory.pages.set('token', 'eyJ')
  await signOut(phone, texts)
  await expectNoAgentData(phone)
})

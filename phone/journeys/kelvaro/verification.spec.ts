/*
 * Sends a document from the phone to verify a listing, and waits until the listing's badge says
 * that it is in review.
 */
import { test } from '../../fixtures'
import { signIn } from '../signIn'

test('a listing is verified with a document from the phone', async ({ phone }) => {
  const texts = await signIn(phone)
  await phone.press({ text: texts['listings.tab'] })
  await phone.press('test-vl-badge-button')
  await phone.press('test-vl-next-button')
  await phone.press('test-vl-upload-block')
  // Has to be set before "Choose document" is pressed. The content is no more than the header of a
  // PDF.
  phone.files.chosen = [{ name: 'deed.pdf', type: 'application/pdf', content: Buffer.from('%PDF-1.4') }]
  await phone.press({ text: 'Choose document' })
  await phone.see({ text: 'deed.pdf' })
  await phone.press('test-vl-send-button')
  await phone.press('test-vl-done-button')
  await phone.see({ text: texts['vl.badge.in_review'] })
})

/*
 * Logs in and opens the listings on a phone without free storage, expecting errors about failed
 * writes.
 */
import { test } from '../../fixtures'
import { logIn } from '../signIn'

test('on a full phone, an agent logs in, and sees their listings', async ({ phone }) => {
  phone.fill()
  phone.expected = /Failed to set value|disk is full/
  await logIn(phone)
  await phone.press({ text: 'Listings' })
  await phone.see({ text: /^RM/ })
})

/*
 * Opens five deep links one after another in the same signed-in app, and recognizes each screen by
 * a text on it.
 */
import { test } from '../../fixtures'
import { logIn } from '../signIn'

test('links from other apps open their screens', async ({ phone }) => {
  await logIn(phone)
  for (const [path, title] of [
    ['profile', 'Log out'],
    ['creditConsumptionReport', 'Credit usage'],
    ['notifications', 'Notifications'],
    ['subscription', 'Subscription'],
    ['listings', 'Newest first']
  ] as const) {
    phone.open(`sembriomy-pro://app/${path}`)
    await phone.see({ text: title })
  }
})

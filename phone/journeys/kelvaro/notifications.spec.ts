/*
 * Checks that a notification opens its lead while the agent is signed in, and that signing out
 * withdraws the push token.
 */
import { test } from '../../fixtures'
import { expectLeadsToOpen, unregistered } from '../notifications'
import { signIn, signOut } from '../signIn'

test('notifications about new leads open these leads, until the agent signs out', async ({ phone }) => {
  const texts = await signIn(phone)
  await expectLeadsToOpen(phone, 'test-home', 'test-lead-details-name')
  await signOut(phone, texts)
  await unregistered(phone)
})

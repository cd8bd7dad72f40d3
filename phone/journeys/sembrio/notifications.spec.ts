/*
 * Signs out while offline and waits for the login button, and only then reconnects to check that
 * the phone gets unregistered.
 */
import { test } from '../../fixtures'
import { expectLeadsToOpen, unregistered } from '../notifications'
import { logIn, logOut } from '../signIn'

test('notifications about new leads open these leads, until the agent signs out, even offline', async ({ phone }) => {
  await logIn(phone)
  await expectLeadsToOpen(phone, { text: 'Dashboard' }, 'lead-details-call')
  phone.connection.turn(false)
  await logOut(phone)
  await phone.see('login-button')
  phone.connection.turn(true)
  await unregistered(phone)
})

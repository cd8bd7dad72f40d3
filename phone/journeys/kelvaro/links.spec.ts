/*
 * Checks that an address opened from outside the app leads a signed-in agent to its screen.
 */
import { test } from '../../fixtures'
import { signIn } from '../signIn'

test('a link from another app opens its screen', async ({ phone }) => {
  await signIn(phone)
  phone.open('http://localhost:4010/market-watch')
  await phone.see('test-market-watch-add-primary-button')
})

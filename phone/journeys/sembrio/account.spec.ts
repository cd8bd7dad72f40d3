import { test } from '../../fixtures'
import { logIn } from '../signIn'

test('a lead is read, and answered by a call', async ({ phone }) => {
  await logIn(phone)
  await phone.press({ text: 'Leads' })
  await phone.press(/^lead-card-/)
  await phone.press('lead-details-call')
  await phone.until('the call', () => phone.otherApps.opened.some(address => address.startsWith('tel:')))
})

test('an agent signs out', async ({ phone }) => {
  await logIn(phone)
  await phone.press('navigation-menu-button')
  await phone.press({ text: 'My profile' })
  await phone.press({ text: 'Log out' })
  await phone.answer('YES')
  await phone.see('login-button')
})

import { expect, test } from '../../fixtures'
import { agentOf, expectNoAgentData, logIn, logOut } from '../signIn'

test('an agent opens a lead, and calls the enquirer', async ({ phone }) => {
  await logIn(phone)
  await phone.press({ text: 'Leads' })
  await phone.press(/^lead-card-/)
  await phone.press('lead-details-call')
  await phone.until('the call', () => phone.otherApps.opened.some(address => address.startsWith('tel:')))
})

test('an agent starts a listing, and signs out', async ({ phone }) => {
  await logIn(phone)
  await phone.press({ text: 'Listings' })
  await phone.press({ label: 'Add a listing' })
  await phone.see({ button: /^Search for the location/ })
  await phone.start()
  await phone.see({ text: 'Dashboard' })
  expect(phone.memory.text).toContain(String(agentOf(phone).id))
  await logOut(phone)
  await phone.see('login-button')
  await expectNoAgentData(phone)
})

test('the app notices a restored connection even after a sign-out', async ({ phone }) => {
  await logIn(phone)
  await logOut(phone)
  await logIn(phone)
  phone.expected = /offline|No internet connection/
  phone.connection.turn(false)
  await phone.press({ text: 'Listings' })
  await phone.see({ text: 'We couldn’t load this page' })
  phone.connection.turn(true)
  await phone.gone({ text: 'We couldn’t load this page' })
  await phone.see({ text: /^RM/ })
})

/*
 * Covers leads, signing out, a lost connection and interrupted purchases in the Sembrio app, which
 * has its own `logIn` and `logOut`. The tests change the phone's connection or the service's
 * faults between presses, and announce the errors this causes through `phone.expected` beforehand.
 * Several of them sign in more than once, because what they check is the state that survives a
 * sign-out.
 */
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
  // Starting the app again leaves the unfinished listing, and the agent must still be signed in.
  await phone.start()
  await phone.see({ text: 'Dashboard' })
  // Makes sure that there is something to remove, so that the check after signing out has a
  // meaning.
  expect(phone.memory.text).toContain(String(agentOf(phone).id))
  await logOut(phone)
  await phone.see('login-button')
  await expectNoAgentData(phone)
})

test('the app notices a restored connection even after a sign-out', async ({ phone }) => {
  await logIn(phone)
  // The second session is the point of this test: whatever watches the connection must still work
  // after a sign-out.
  await logOut(phone)
  await logIn(phone)
  phone.expected = /offline|No internet connection/
  phone.connection.turn(false)
  await phone.press({ text: 'Listings' })
  await phone.see({ text: 'We couldn’t load this page' })
  phone.connection.turn(true)
  // No button is pressed here. The app has to load the page again by itself once the connection is
  // back.
  await phone.gone({ text: 'We couldn’t load this page' })
  await phone.see({ text: /^RM/ })
})

test('a pack of credits that was paid while the service was down reaches the agent who paid', async ({ phone }) => {
  const { credits } = agentOf(phone)
  const other = agentOf(phone, 'few').credits
  // Keeps both balances as numbers, because the service changes the `credits` objects themselves.
  const before = [credits.adCredit, other.adCredit]
  const openSubscription = async () => {
    await phone.press('navigation-menu-button')
    await phone.press({ text: 'Subscription' })
    await phone.see({ text: 'Buy credits' })
  }
  await logIn(phone)
  await openSubscription()
  phone.expected = /503/
  // Planned once the subscription page is open, so that the order for the credits meets the fault.
  phone.sandbox.faults.plan({ body: 'orderCreditPack', kind: '503' })
  await phone.press({ label: 'Buy 20 Ad Credits for $98.00' })
  await phone.see({ text: 'Your order is being processed' })
  await phone.press('subscription-close-button')
  await logOut(phone)

  phone.sandbox.faults.clear()
  await logIn(phone, 'few')
  await openSubscription()
  expect(phone.shows({ text: 'Your order is being processed' })).toBe(false)
  // One purchase is still open, and neither agent has received credits. The second agent uses the
  // same phone, so this would reveal credits given to whoever is signed in.
  expect([phone.openPurchases.size, credits.adCredit, other.adCredit]).toEqual([1, ...before])
  await phone.press('subscription-close-button')
  await logOut(phone)

  await logIn(phone)
  // The pack holds 20 credits, so a balance of 5 must become exactly 25. Crediting the order twice
  // would give 45.
  await phone.until('the credits', () => credits.adCredit === before[0]! + 20)
  // The purchase may only be finished after the credits have arrived, or a failed order could no
  // longer be repeated.
  await phone.until('the purchase to be finished', () => phone.openPurchases.size === 0)
  expect(other.adCredit).toBe(before[1])
})

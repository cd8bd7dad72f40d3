/*
 * Guards against needless traffic by counting the requests that reach the sandbox at a start and
 * during quick returns to the app. `requestsOf` empties the shared log first, so measurements must
 * follow one another and never overlap.
 */
import { expect, test } from '../../fixtures'
import type { Phone } from '../../Phone'
import { signIn } from '../signIn'

/** Counts the requests during `work`, and until none has followed for two seconds. */
async function requestsOf(phone: Phone, work: () => Promise<unknown>): Promise<number> {
  const { requests } = phone.sandbox
  // Empties the array in place, because the sandbox goes on adding to this same one.
  requests.length = 0
  await work()
  let [count, attempts] = [0, 0]
  await phone.until('the last request', () => {
    // A new request sets the counter back to zero, so only an unbroken run of 41 quiet polls ends
    // the wait.
    attempts = requests.length === count ? attempts + 1 : 0
    count = requests.length
    return attempts > 40
  })
  return count
}

test('starting the app and quickly returning to the listings take few requests', async ({ phone }) => {
  const texts = await signIn(phone)
  const start = await requestsOf(phone, async () => {
    await phone.start()
    await phone.see('test-home')
  })
  // The result is ignored. This call lets the requests for the listings finish, so that they don't
  // count as returns.
  await requestsOf(phone, async () => {
    await phone.press({ text: texts['listings.tab'] })
    await phone.see('test-listing-card-more')
  })
  const returns = await requestsOf(phone, async () => {
    for (let count = 0; count < 10; count += 1) {
      phone.leaveAndReturn()
      await new Promise(resolve => setTimeout(resolve, 200))
    }
  })
  expect(start).toBeLessThan(30)
  // Ten returns with fewer than 50 requests means fewer than five for each on average.
  expect(returns).toBeLessThan(50)
})

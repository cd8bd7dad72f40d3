import { expectConsoleMessage } from '../testing/complaints'
import { freshSandbox } from '../testing/freshSandbox'
import { signedInStore } from '../testing/signedInStore'

const sandbox = freshSandbox()
const username = 'new.sg@example.com'
const configure = (body: object) =>
  fetch('http://localhost:4010/_sandbox/identity-checks', { method: 'POST', body: JSON.stringify(body) })

async function signIn() {
  const store = await signedInStore(username)
  store.features.data = { 'verified-agents-apps': true }
  return store.agentVerification
}

test('an identity check can only be completed once, and not be started without a free slot', async () => {
  expectConsoleMessage('"status":409')
  const verification = await signIn()
  await configure({ remainingSlots: 0 })
  expect([(await verification.fetchAgentKyc())?.remainingSlots, await verification.initiateKyc()]).toEqual([0, null])

  await configure({ remainingSlots: 1 })
  const address = (await verification.initiateKyc())!
  const headers = { 'Content-Type': 'application/x-www-form-urlencoded' }
  const submitOutcome = (outcome: string) => fetch(address, { method: 'POST', headers, body: `outcome=${outcome}` })
  expect((await verification.fetchAgentKyc())?.status).toBe('kyc_in_progress')
  expect(await (await fetch(address)).text()).toContain(sandbox().world.agentNamed(username).fullName)
  expect([(await submitOutcome('passed')).status, (await submitOutcome('failed')).status]).toEqual([200, 404])
  expect((await verification.fetchAgentKyc())?.status).toBe('verification_in_progress')
})

test('a verification can be set to any status', async () => {
  const verification = await signIn()
  expect((await configure({ agent: 'nobody@example.com', status: 'removed' })).status).toBe(400)
  await configure({ agent: username, status: 'removed' })
  expect((await verification.fetchAgentKyc())?.status).toBe('removed')
})

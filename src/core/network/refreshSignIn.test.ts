import { waitForPageUnload } from '@platform/navigation/waitForPageUnload'
import { openPlainStore } from '@platform/storage/plainStore'
import { AuthTokenRecord } from './AuthTokenRecord'
import { isSameAgent, refreshSignIn, SignInEndedError } from './refreshSignIn'

jest.mock('@platform/navigation/waitForPageUnload', () => ({ waitForPageUnload: jest.fn(async () => {}) }))

const tokenOf = (agentId: number, number: number) => `.${btoa(JSON.stringify({ agentId, number }))}.`
const old = { accessToken: tokenOf(1, 1), refreshToken: 'r1' }
const record = new AuthTokenRecord(openPlainStore('test'))
beforeEach(() => record.set(old))

test('does not refresh the tokens while the page is being left, since the response would be lost', async () => {
  let stay = () => {}
  jest.mocked(waitForPageUnload).mockReturnValueOnce(new Promise(resolve => (stay = resolve)))
  const send = jest.fn(async () => ({ accessToken: tokenOf(1, 2) }))
  const refreshed = refreshSignIn(record, old, send)
  await new Promise(resolve => setTimeout(resolve, 5))
  expect(send).not.toHaveBeenCalled()
  stay()
  expect(await refreshed).toEqual({ accessToken: tokenOf(1, 2), refreshToken: 'r1' })
})

test.each([
  ['the same agent, who continues with it', 1],
  ['another agent, who stays signed in', 2]
])('the refusal of an old token does not end the newer sign-in of %s', async (_, agentId) => {
  const newer = { accessToken: tokenOf(agentId, 2), refreshToken: 'r2' }
  const refreshed = await refreshSignIn(record, old, async () => {
    record.set(newer)
    throw new SignInEndedError('withdrawn')
  })
  expect(refreshed).toEqual(agentId === 1 ? newer : undefined)
  expect(record.get()).toEqual(newer)
})

test('signs the agent out when the newest token is refused', async () => {
  const refuse = () => Promise.reject(new SignInEndedError('withdrawn'))
  await expect(refreshSignIn(record, old, refuse)).rejects.toThrow(SignInEndedError)
  expect(record.exist()).toBe(false)
})

test('a refresh that returns the same token does not mix up two agents', async () => {
  await refreshSignIn(record, old, async () => ({ accessToken: old.accessToken }))
  expect(isSameAgent(old, { accessToken: tokenOf(2, 1), refreshToken: 'r2' })).toBe(false)
})

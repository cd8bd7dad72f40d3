import { sampleCode } from '../auth/SignInAttempts'
import { createSandbox } from '../createSandbox'
import { freshSandbox } from '../testing/freshSandbox'
import { sampleClient } from './authentication'

const sandbox = freshSandbox()
const client = { 'X-CLIENTID': sampleClient.id, 'X-CLIENTSECRET': sampleClient.secret }

async function post(path: string, form: Record<string, string>, headers: Record<string, string> = client) {
  const body = new URLSearchParams(form).toString()
  const response = await fetch(`http://localhost:4010/authentication/v1/${path}`, {
    method: 'POST',
    headers: { ...headers, 'Content-Type': 'application/x-www-form-urlencoded' },
    body
  })
  return { status: response.status, body: await response.json() }
}

const login = (username: string, password = 'Dorvelle1') =>
  post('jwt/login', { grant_type: 'password', username, password })

test.each([
  ['agent.sg', 200, { user: { fullName: 'Grace Tan', roles: ['AGENT'] } }],
  ['agent.sembrio', 200, { idToken: expect.any(String) }],
  ['consumer.th', 200, { user: { roles: ['CONSUMER'] } }],
  ['locked.my', 403, { error: { name: 'ACCOUNT_LOCKOUT' } }],
  ['nobody.sg', 401, { error: { name: 'INVALID_CREDENTIAL' } }]
])('%s gets status %i', async (name, status, body) => {
  expect(await login(`${name}@example.com`)).toMatchObject({ status, body })
})

test('only a known client may sign agents in', async () => {
  expect(await post('jwt/login', {}, {})).toMatchObject({ status: 401, body: { error: { name: 'INVALID_CLIENT' } } })
})

test('the fifth wrong password locks the account', async () => {
  for (let attempt = 0; attempt < 5; attempt++) await login('agent.my@example.com', 'wrong')
  expect((await login('agent.my@example.com')).status).toBe(403)
})

describe('a sign-in that needs a code', () => {
  const begin = async () => (await login('codes.th@example.com')).body.errors[0]
  const verify = (token: string, otp = sampleCode) => post('mfa/verify', { grant_type: 'mfa_login', token, otp })

  test('succeeds on any channel, once', async () => {
    const { name, whatsapp } = await begin()
    expect(name).toBe('MFA_REQUIRED')
    expect((await post(`mfa/resend?client_id=${sampleClient.id}`, { token: whatsapp.token }, {})).status).toBe(200)
    expect(sandbox().messages.map(({ channel }) => channel)).toEqual(['sms', 'whatsapp'])
    expect(await verify(whatsapp.token)).toMatchObject({ status: 200, body: { accessToken: expect.any(String) } })
    expect((await verify(whatsapp.token)).status).toBe(400)
  })

  test('counts wrong codes, and rejects expired ones', async () => {
    const { sms } = await begin()
    expect((await verify(sms.token, '000000')).body.error).toMatchObject({
      name: 'INVALID_GRANT',
      failedLoginAttemptInfo: { failedCount: 1 }
    })
    sandbox().clock.forward(301)
    expect((await verify(sms.token)).body.error.name).toBe('OTP_EXPIRED')
  })
})

test('refresh tokens can be limited to a single use', async () => {
  const refreshTwice = async (withdrawsRefreshTokens: boolean) => {
    const own = createSandbox({ withdrawsRefreshTokens })
    const { refreshToken } = own.signIn('agent.sg@example.com')
    globalThis.fetch = (input, init) => own.fetch(new Request(input, init))
    const refresh = (refresh_token: string) => post('jwt/refresh-token', { grant_type: 'refresh_token', refresh_token })
    const first = await refresh(refreshToken)
    return [first.status, (await refresh(refreshToken)).status, (await refresh(first.body.refreshToken)).status]
  }
  expect(await refreshTwice(false)).toEqual([200, 200, 200])
  expect(await refreshTwice(true)).toEqual([200, 400, 200])
})

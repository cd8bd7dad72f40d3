import { createAuthenticator } from './Authenticator'

test.each([
  [401, '{}', 'ERR_INVALID_CREDENTIAL'],
  [400, '{"errors":[{"name":"INVALID_GRANT","message":"No"}]}', 'ERR_INVALID_CREDENTIAL'],
  [401, '{"error":{"name":"MIGRATED_USER"}}', 'ERR_MIGRATED_USER'],
  [403, '{}', 'ERR_UNKNOWN']
])('a sign-in that is refused with %s and %s fails with %s', async (status, body, code) => {
  const fetching = jest.spyOn(globalThis, 'fetch').mockResolvedValue(new Response(body, { status }))
  const authenticator = createAuthenticator()
  await authenticator.initialize({ environment: 'PROD' } as never)
  await expect(authenticator.emailLogin('a@example.com', 'secret')).rejects.toMatchObject({ code })
  fetching.mockRestore()
})

test.each([
  [200, '{"success":false}', 'ERR_USER_NOT_FOUND'],
  [429, '{"success":false}', 'ERR_NETWORK'],
  [503, '{"error":{"name":"DOWN"}}', 'ERR_NETWORK'],
  [403, '<html>', 'ERR_NETWORK']
])('a password reset answered with %s fails with the matching code', async (status, body, code) => {
  const fetching = jest.spyOn(globalThis, 'fetch').mockResolvedValue(new Response(body, { status }))
  const authenticator = createAuthenticator()
  await authenticator.initialize({ environment: 'PROD' } as never)
  await expect(authenticator.resetPassword('a@example.com')).rejects.toMatchObject({ code })
  fetching.mockRestore()
})

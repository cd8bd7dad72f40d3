import { asyncStore } from '@platform/storage/asyncStore'
import { copyRefreshedTokens } from './copyRefreshedTokens'

const old = { accessToken: 'old', refreshToken: 'r1' }

/** Returns the stored record after a renewal. `meanwhile` runs during the request. */
async function renew(before: string | null, renewal: object, meanwhile = async () => {}) {
  if (before === null) await asyncStore.removeItem('auth')
  else await asyncStore.setItem('auth', before)
  const takeOver = await copyRefreshedTokens()
  await meanwhile()
  await takeOver({ accessToken: 'new', refreshToken: 'r1', ...renewal }).catch(() => undefined)
  return asyncStore.getItem('auth')
}

test.each([
  [
    { refreshToken: 'r2', refreshTokenExpiresAt: 'July' },
    { refreshToken: 'r2', refreshTokenExpiresAt: 'July' }
  ],
  [{ refreshToken: 'r2' }, { refreshToken: 'r2' }],
  [{}, { refreshToken: 'r1', refreshTokenExpiresAt: 'June' }]
])('after the renewal %j, the tokens and expiry dates are right', async (renewal, kept) => {
  const before = { data: { user: 'Mei', ...old, refreshTokenExpiresAt: 'June' }, mfaData: null }
  const after = await renew(JSON.stringify(before), renewal)
  expect(JSON.parse(after!)).toEqual({ data: { user: 'Mei', accessToken: 'new', ...kept } })
})

test.each([
  ['is missing', null],
  ['holds no data', '{"data":null}'],
  ['cannot be read', '{']
])('a record that %s stays unchanged', async (_, before) => {
  expect(await renew(before, {})).toBe(before)
})

test('a record that changes during the renewal isn’t overwritten', async () => {
  const changed = '{"data":{"accessToken":"newer"}}'
  const before = JSON.stringify({ data: old })
  expect(await renew(before, {}, () => asyncStore.setItem('auth', changed))).toBe(changed)
})

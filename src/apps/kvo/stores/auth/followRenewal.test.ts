import { asyncStore } from '@platform/asyncStore'
import { followRenewal } from './followRenewal'

const old = { accessToken: 'old', refreshToken: 'r1' }

/** What is in the record after a renewal; `meanwhile` happens while the service works. */
async function renew(before: string | null, renewal: object, meanwhile = async () => {}) {
  if (before === null) await asyncStore.removeItem('auth')
  else await asyncStore.setItem('auth', before)
  const takeOver = await followRenewal()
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
])('of %j the record keeps the tokens, and the day on which they end', async (renewal, kept) => {
  const before = { data: { user: 'Mei', ...old, refreshTokenExpiresAt: 'June' }, mfaData: null }
  const after = await renew(JSON.stringify(before), renewal)
  expect(JSON.parse(after!)).toEqual({ data: { user: 'Mei', accessToken: 'new', ...kept } })
})

test.each([
  ['is missing', null],
  ['holds no data', '{"data":null}'],
  ['cannot be read', '{']
])('a record that %s stays as it is', async (_, before) => {
  expect(await renew(before, {})).toBe(before)
})

test('a record that changes meanwhile wins', async () => {
  const changed = '{"data":{"accessToken":"newer"}}'
  const before = JSON.stringify({ data: old })
  expect(await renew(before, {}, () => asyncStore.setItem('auth', changed))).toBe(changed)
})

import type { CopyRefreshedTokens } from '@core/network/copyRefreshedTokens'
import { asyncStore } from '@platform/asyncStore'

/** Copies new tokens into the flavour's own sign-in record, unless that has changed meanwhile. */
export const copyRefreshedTokens: CopyRefreshedTokens = async () => {
  const before = await asyncStore.getItem('auth')
  return async ({ accessToken, refreshToken, accessTokenExpiresAt, refreshTokenExpiresAt }) => {
    if (!before || (await asyncStore.getItem('auth')) !== before) return
    const { data } = JSON.parse(before)
    if (typeof data !== 'object' || data === null) return
    // With the old token's expiry date, the flavour would sign the agent out while the new token is still valid.
    const end = refreshToken === data.refreshToken ? data.refreshTokenExpiresAt : refreshTokenExpiresAt
    const renewed = { ...data, accessToken, refreshToken, accessTokenExpiresAt, refreshTokenExpiresAt: end }
    await asyncStore.setItem('auth', JSON.stringify({ data: renewed }))
  }
}

import type { CopyRefreshedTokens } from '@core/network/copyRefreshedTokens'
import { asyncStore } from '@platform/storage/asyncStore'

/**
 * Copies tokens that the shared HTTP client has refreshed to Kelvaro's own stored session, unless that session has
 * changed in the meantime.
 */
export const copyRefreshedTokens: CopyRefreshedTokens = async () => {
  const before = await asyncStore.getItem('auth')
  return async ({ accessToken, refreshToken, accessTokenExpiresAt, refreshTokenExpiresAt }) => {
    if (!before || (await asyncStore.getItem('auth')) !== before) return
    const { data } = JSON.parse(before)
    if (typeof data !== 'object' || data === null) return
    // Copy the new expiry date, too. With the old one, Kelvaro would sign the agent out while the new token is still
    // valid.
    const end = refreshToken === data.refreshToken ? data.refreshTokenExpiresAt : refreshTokenExpiresAt
    const renewed = { ...data, accessToken, refreshToken, accessTokenExpiresAt, refreshTokenExpiresAt: end }
    await asyncStore.setItem('auth', JSON.stringify({ data: renewed }))
  }
}

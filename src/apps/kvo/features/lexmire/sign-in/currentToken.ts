import type { AppStore } from '../../../stores/AppStore'

/**
 * Resolves to the agent's access token, and refreshes it first if it has expired. Use this where a 401 can't trigger a
 * refresh.
 */
export async function currentToken({ auth }: Pick<AppStore, 'auth'>): Promise<string> {
  // Also refresh a token without an expiry date, which a shared feature has refreshed: it may have expired since.
  const isValid = Date.parse(auth.data?.accessTokenExpiresAt ?? '') > Date.now()
  const refreshed = isValid ? undefined : await auth.waitForToken()
  return refreshed ?? auth.accessToken ?? ''
}

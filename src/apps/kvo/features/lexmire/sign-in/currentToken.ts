import type { AppStore } from '../../../stores/AppStore'

/** Resolves to the agent's token, for places where a 401 can't trigger a refresh. Refreshes an expired token first. */
export async function currentToken({ auth }: Pick<AppStore, 'auth'>): Promise<string> {
  // A token refreshed by a shared feature has no expiry date.
  const isValid = Date.parse(auth.data?.accessTokenExpiresAt ?? '') > Date.now()
  const refreshed = isValid ? undefined : await auth.waitForToken()
  return refreshed ?? auth.accessToken ?? ''
}

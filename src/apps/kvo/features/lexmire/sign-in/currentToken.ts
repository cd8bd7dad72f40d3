import type { AppStore } from '../../../stores/AppStore'

/** The agent's token for places that no renewal reaches: one that has expired is renewed first. */
export async function currentToken({ auth }: Pick<AppStore, 'auth'>): Promise<string> {
  const expiry = Date.parse(auth.data?.accessTokenExpiresAt ?? '')
  const renewed = expiry <= Date.now() ? await auth.waitForToken() : undefined
  return renewed ?? auth.accessToken ?? ''
}

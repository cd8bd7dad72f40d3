import type { AppStore } from '../../../stores/AppStore'

/** The agent's token for places that no renewal reaches: one that has expired is renewed first. */
export async function currentToken({ auth }: Pick<AppStore, 'auth'>): Promise<string> {
  // What a shared feature has renewed comes without its date.
  const isValid = Date.parse(auth.data?.accessTokenExpiresAt ?? '') > Date.now()
  const renewed = isValid ? undefined : await auth.waitForToken()
  return renewed ?? auth.accessToken ?? ''
}

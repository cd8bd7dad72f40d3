import { reaction } from 'mobx'
import { NOOP } from '../constants/common'
import type { AppStore } from '../stores/AppStore'

/** The ends of the two tokens, as far as they are known. */
export interface Expiry {
  accessTokenExpiresAt?: string
  refreshTokenExpiresAt?: string
}

/**
 * Renews the sign-in when a request finds it expired, once for all requests that wait. An agent whose
 * sign-in cannot be renewed any more is signed out. Gives a function that ends this.
 */
export function keepSignedIn(
  { auth, clearStore }: Pick<AppStore, 'auth' | 'clearStore'>,
  onAutoLogout: (expiry: Expiry) => void
): () => void {
  const renew = () => {
    const { accessTokenExpiresAt, refreshTokenExpiresAt } = auth.data ?? {}
    const signOut = () => {
      onAutoLogout({ accessTokenExpiresAt, refreshTokenExpiresAt })
      clearStore()
    }
    if (refreshTokenExpiresAt && Date.parse(refreshTokenExpiresAt) < Date.now()) signOut()
    else void auth.refresh(undefined, NOOP, (_, isRefused) => isRefused && signOut())
  }

  const endings = [
    reaction(
      () => auth.isAccessTokenExpired,
      isExpired => isExpired && renew(),
      { fireImmediately: true }
    ),
    reaction(
      () => !auth.isAccessTokenExpired && auth.accessToken,
      token => token && auth.answerWaiting(token),
      { fireImmediately: true }
    )
  ]
  return () => {
    for (const end of endings) end()
  }
}

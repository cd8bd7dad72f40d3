import { reaction } from 'mobx'
import { OthersAnalyticsMapper } from '../../base/analytics/OthersAnalyticsMapper'
import { NOOP } from '../../base/constants/common'
import type { AppStore } from '../AppStore'
import { watchSharedSignIn } from './watchSharedSignIn'

/**
 * Refreshes expired tokens, once for all waiting requests, and signs the agent out if that is no longer possible.
 * Returns a function that stops this.
 */
export function keepSignedIn(
  { auth, appState, clearStore }: Pick<AppStore, 'auth' | 'appState' | 'clearStore'>,
  onAutoLogout: (payload: object) => void
): () => void {
  const signOut = () => {
    onAutoLogout(OthersAnalyticsMapper(auth.data ?? {}))
    clearStore()
    appState.hasSignInEnded = true
  }
  const refresh = () => {
    const { refreshTokenExpiresAt } = auth.data ?? {}
    if (refreshTokenExpiresAt && Date.parse(refreshTokenExpiresAt) < Date.now()) signOut()
    else void auth.refresh(undefined, NOOP, (_, isRefused) => isRefused && signOut())
  }

  const cleanups = [
    // If another browser tab signed the agent out, it has already shown the reason, so only clear the stores here.
    watchSharedSignIn(auth, isFromAnotherTab => (isFromAnotherTab ? clearStore() : signOut())),
    reaction(
      () => auth.isAccessTokenExpired,
      isExpired => isExpired && refresh(),
      { fireImmediately: true }
    ),
    reaction(
      () => !auth.isAccessTokenExpired && auth.accessToken,
      token => token && auth.resolveWaitingRequests(token),
      { fireImmediately: true }
    )
  ]
  return () => {
    for (const cleanup of cleanups) cleanup()
  }
}

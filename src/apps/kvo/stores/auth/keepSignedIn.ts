import { reaction } from 'mobx'
import { OthersAnalyticsMapper } from '../../base/analytics/OthersAnalyticsMapper'
import { NOOP } from '../../base/constants/common'
import type { AppStore } from '../AppStore'
import { followSharedSignIn } from './followSharedSignIn'

/**
 * Renews the sign-in when a request finds it expired, once for all requests that wait. An agent whose
 * sign-in cannot be renewed any more is signed out. Gives a function that ends this.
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
  const renew = () => {
    const { refreshTokenExpiresAt } = auth.data ?? {}
    if (refreshTokenExpiresAt && Date.parse(refreshTokenExpiresAt) < Date.now()) signOut()
    else void auth.refresh(undefined, NOOP, (_, isRefused) => isRefused && signOut())
  }

  const endings = [
    // The tab in which the agent was signed out has told why.
    followSharedSignIn(auth, isElsewhere => (isElsewhere ? clearStore() : signOut())),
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

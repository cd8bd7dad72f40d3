import type { AuthToken } from '@core/network/AuthTokenRecord'
import { isSameAgent } from '@core/network/refreshSignIn'
import { succeededOr } from '@core/results/Result'
import type { Invoke } from '@core/results/rootContainer'
import { map, type Observable } from 'rxjs'
import { LoadAuthTokenUseCase } from './LoadAuthTokenUseCase'

/** Emits the current auth token and each change to it, for `inSession`. */
export const observeAuthToken = (invoke: Invoke) =>
  invoke(LoadAuthTokenUseCase).pipe(map(token => succeededOr(token, undefined)))

/**
 * Runs a task for the agent who is signed in now. `isOver` becomes true when they sign out. After that, the task must
 * not send any requests or show any messages.
 */
export async function inSession<T>(
  signIn: Observable<AuthToken | undefined>,
  task: (session: { readonly isOver: boolean }) => Promise<T>
): Promise<T> {
  const session = { isOver: false }
  let initialToken: AuthToken | undefined
  const subscription = signIn.subscribe(token => {
    initialToken ??= token
    // Another agent may sign in without a sign-out in between.
    session.isOver ||= !token || !isSameAgent(initialToken!, token)
  })
  try {
    return await task(session)
  } finally {
    subscription.unsubscribe()
  }
}

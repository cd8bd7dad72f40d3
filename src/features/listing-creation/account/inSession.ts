import type { AuthToken } from '@core/network/AuthTokenRecord'
import { isSameAgent } from '@core/network/renewSignIn'
import { succeededOr } from '@core/results/Result'
import type { Invoke } from '@core/results/rootContainer'
import { map, type Observable } from 'rxjs'
import { LoadAuthTokenUseCase } from './LoadAuthTokenUseCase'

/** The sign-in, and every change of it, for `inSession`. */
export const signInOf = (invoke: Invoke) =>
  invoke(LoadAuthTokenUseCase).pipe(map(token => succeededOr(token, undefined)))

/** Runs what belongs to the agent who is signed in now. Once they have left, `isOver`: it tells and asks nothing more. */
export async function inSession<T>(
  signIn: Observable<AuthToken | undefined>,
  task: (session: { readonly isOver: boolean }) => Promise<T>
): Promise<T> {
  const session = { isOver: false }
  let first: AuthToken | undefined
  const watching = signIn.subscribe(token => {
    first ??= token
    // Another agent may follow without a moment between.
    session.isOver ||= !token || !isSameAgent(first!, token)
  })
  try {
    return await task(session)
  } finally {
    watching.unsubscribe()
  }
}

import { succeededOr } from '@core/results/Result'
import type { Invoke } from '@core/results/rootContainer'
import { map, type Observable } from 'rxjs'
import { LoadAuthTokenUseCase } from './LoadAuthTokenUseCase'

/** The sign-in, and every change of it, for `inSession`. */
export const signInOf = (invoke: Invoke) =>
  invoke(LoadAuthTokenUseCase).pipe(map(token => succeededOr(token, undefined)))

/** Runs what belongs to the agent who is signed in now. After a sign-out, `isOver`: it tells and asks nothing more. */
export async function inSession<T>(
  signIn: Observable<unknown>,
  task: (session: { readonly isOver: boolean }) => Promise<T>
): Promise<T> {
  const session = { isOver: false }
  const watching = signIn.subscribe(token => {
    session.isOver ||= !token
  })
  try {
    return await task(session)
  } finally {
    watching.unsubscribe()
  }
}

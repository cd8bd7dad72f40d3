import { succeededOr } from '@core/results/Result'
import type { Invoke } from '@core/results/rootContainer'
import { LoadAuthTokenUseCase } from './LoadAuthTokenUseCase'

/** Runs what belongs to the agent who is signed in now. After a sign-out, `isOver`: it tells and asks nothing more. */
export async function inSession<T>(invoke: Invoke, task: (session: { readonly isOver: boolean }) => Promise<T>) {
  const session = { isOver: false }
  const watching = invoke(LoadAuthTokenUseCase).subscribe(token => {
    session.isOver ||= !succeededOr(token, undefined)
  })
  try {
    return await task(session)
  } finally {
    watching.unsubscribe()
  }
}

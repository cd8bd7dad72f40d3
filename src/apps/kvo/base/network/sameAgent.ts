import { stores } from './stores'

/** Tells at every call whether the agent of now is still signed in. Whoever has signed out and in again counts as gone. */
export function sameAgent(): () => boolean {
  const { auth } = stores()
  const { turn } = auth
  return () => auth.turn === turn
}

import { stores } from './stores'

/** Returns a function that returns false as soon as anybody has signed in or out since this call. */
export function createAgentCheck(): () => boolean {
  const { auth } = stores()
  const { signInCount } = auth
  return () => auth.signInCount === signInCount
}

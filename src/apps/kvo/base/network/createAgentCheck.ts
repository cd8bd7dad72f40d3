import { stores } from './stores'

/** Returns a function that tells whether the agent is still in the same session. */
export function createAgentCheck(): () => boolean {
  const { auth } = stores()
  const { signInCount } = auth
  return () => auth.signInCount === signInCount
}

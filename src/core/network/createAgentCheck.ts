import type { AuthTokenRecord } from './AuthTokenRecord'
import { NotDoneError } from './errors'
import { isSameAgent } from './refreshSignIn'

/** Returns a function that returns false once the agent has signed out. Call it before each further request. */
export function createAgentCheck(record: AuthTokenRecord): () => boolean {
  const before = record.get()
  return () => {
    const now = record.get()
    return !before || (now !== undefined && isSameAgent(before, now))
  }
}

/** Thrown instead of sending a request that would be in the name of the next agent. */
export class AgentSignedOutError extends NotDoneError {
  override message = 'The agent has signed out'
}

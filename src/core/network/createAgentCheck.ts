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

/** Thrown if the agent has signed out before a request, which would otherwise be sent in the next agent's name. */
export class AgentSignedOutError extends NotDoneError {
  override message = 'The agent has signed out'
}

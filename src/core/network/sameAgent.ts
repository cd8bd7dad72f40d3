import type { AuthTokenRecord } from './AuthTokenRecord'
import { NothingDone } from './errors'
import { isSameAgent } from './renewSignIn'

/** To be asked before each further request of an action: false once its agent has signed out. */
export function sameAgent(record: AuthTokenRecord): () => boolean {
  const before = record.get()
  return () => {
    const now = record.get()
    return !before || (now !== undefined && isSameAgent(before, now))
  }
}

/** What would follow is not sent: it would go out in the name of whoever has signed in meanwhile. */
export class AgentHasLeft extends NothingDone {
  override message = 'The agent has signed out'
}

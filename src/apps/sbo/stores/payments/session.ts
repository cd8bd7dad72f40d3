/** The agent who pays. `signInCount` changes with each sign-in and sign-out. */
export const session = { agentId: undefined as number | undefined, signInCount: 0 }

export const isSignedIn = () => session.agentId !== undefined

/** Lets the agent pay until the returned function is called. */
export function beginSession(agentId: number): () => void {
  session.agentId = agentId
  session.signInCount += 1
  return () => {
    session.agentId = undefined
    session.signInCount += 1
  }
}

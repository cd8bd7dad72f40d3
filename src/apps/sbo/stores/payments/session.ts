/** The agent who pays. `turn` changes with each sign-in and sign-out. */
export const session = { agentId: undefined as number | undefined, turn: 0 }

export const isSignedIn = () => session.agentId !== undefined

/** Lets the agent pay until the returned function is called. */
export function beginSession(agentId: number): () => void {
  session.agentId = agentId
  session.turn += 1
  return () => {
    session.agentId = undefined
    session.turn += 1
  }
}

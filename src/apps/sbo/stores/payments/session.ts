/** The signed-in agent, who pays for listings. `signInCount` changes with each sign-in and sign-out. */
export const session = { agentId: undefined as number | undefined, signInCount: 0 }

export const isSignedIn = () => session.agentId !== undefined

/** Starts the session of a signed-in agent. Returns a function that ends it. */
export function beginSession(agentId: number): () => void {
  session.agentId = agentId
  session.signInCount += 1
  return () => {
    session.agentId = undefined
    session.signInCount += 1
  }
}

import type { Lcv3Store } from '../../store/Lcv3Store'

/** Tells at every call whether the agent of now is still signed in. Nobody uploads in the name of another. */
export function sameAgent(store: Lcv3Store): () => boolean {
  const { agentId } = store.globals
  return () => store.globals.agentId === agentId
}

import type { AuthToken } from './AuthTokenRecord'
import { readTokenClaims } from './readTokenClaims'

/** The ID of the signed-in agent: from the token or, if it has none, as set by the flavour. */
export function agentOf({ accessToken, agentId: storedId }: AuthToken): string | undefined {
  const id = agentIdIn(accessToken) ?? storedId
  return id === undefined ? undefined : String(id)
}

function agentIdIn(token: string): unknown {
  try {
    const { agentId, userId } = readTokenClaims(token)
    return agentId ?? userId ?? undefined
  } catch {
    return undefined
  }
}

import type { AuthToken } from './AuthTokenRecord'
import { readTokenClaims } from './readTokenClaims'

/** Returns the agent's ID from the access token or, if the token contains none, the ID stored with the tokens. */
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

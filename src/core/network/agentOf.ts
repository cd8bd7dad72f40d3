import type { AuthToken } from './AuthTokenRecord'
import { readTokenClaims } from './readTokenClaims'

/** The agent whose sign-in that is: whom the token names, or else whom the flavour has named. */
export function agentOf({ accessToken, agentId: told }: AuthToken): string | undefined {
  const id = namedBy(accessToken) ?? told
  return id === undefined ? undefined : String(id)
}

function namedBy(token: string): unknown {
  try {
    const { agentId, userId } = readTokenClaims(token)
    return agentId ?? userId ?? undefined
  } catch {
    return undefined
  }
}

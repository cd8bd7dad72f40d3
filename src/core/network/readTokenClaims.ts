import { fromBase64 } from '@platform/files/fromBase64'

/** Returns the claims of a JSON Web Token without verifying the token. Only the services do that. */
export function readTokenClaims(token: string): Record<string, unknown> {
  const payload = token.split('.')[1]
  if (!payload) throw new Error('The access token is not a JSON Web Token')
  const bytes = fromBase64(payload.replace(/-/g, '+').replace(/_/g, '/'))
  return JSON.parse(new TextDecoder().decode(bytes))
}

import type { XClientAuth } from '@core/environment/XClientAuth'
import { asyncStore } from '@platform/asyncStore'
import type { AuthEndpoint } from './AuthEndpoint'
import type { AuthToken, AuthTokenRecord } from './AuthTokenRecord'
import { HTTPError, isBlockPage } from './errors'
import type { HttpClient } from './HttpClient'

interface RefreshAnswer {
  idToken?: string | null
  accessToken?: string | null
  refreshToken?: string | null
  refreshTokenExpiresAt?: string
}

/**
 * Exchanges the stored refresh token for a new access token and stores that. Gives nothing when the
 * agent signed out, or another one signed in, while the service was answering.
 */
export async function refreshToken(
  client: HttpClient,
  record: AuthTokenRecord,
  endpoint: AuthEndpoint,
  clientAuth: XClientAuth
): Promise<string | undefined> {
  const sent = record.get()?.refreshToken
  const isStillSignedIn = () => record.exist() && record.get()?.refreshToken === sent
  const before = await asyncStore.getItem('auth').catch(() => null)

  let answer: RefreshAnswer | undefined
  try {
    answer = await client.extend({ prefix: endpoint.domain() }).post<RefreshAnswer>('v1/jwt/refresh-token', {
      headers: clientAuth.headers(),
      form: { grant_type: 'refresh_token', refresh_token: String(sent) }
    })
  } catch (error) {
    if (isRefusal(error) && isStillSignedIn()) record.delete()
    throw error
  }

  const accessToken = answer?.idToken ?? answer?.accessToken
  if (typeof accessToken !== 'string' || accessToken === '') throw new Error('The new sign-in holds no token')
  if (!isStillSignedIn()) return undefined

  record.set({ ...(record.get() as AuthToken), accessToken })
  backportSetAuthToken(before, answer, accessToken).catch(() => undefined)
  return accessToken
}

/** Only the service itself ends a sign-in: not a lost connection, nor the gateway in front of it. */
function isRefusal(error: unknown): boolean {
  return error instanceof HTTPError && [400, 401, 403].includes(error.response.status) && !isBlockPage(error.response)
}

/** Copies the new tokens into the Kelvaro flavour's own sign-in record, unless that has changed meanwhile. */
async function backportSetAuthToken(
  before: string | null,
  { refreshToken, refreshTokenExpiresAt }: RefreshAnswer,
  accessToken: string
): Promise<void> {
  if (!before || (await asyncStore.getItem('auth')) !== before) return
  const { data } = JSON.parse(before)
  if (typeof data !== 'object' || data === null) return
  // By the old date, the flavour would sign the agent out while the new token is still good.
  const renewed = { ...data, accessToken, ...(refreshToken && { refreshToken, refreshTokenExpiresAt }) }
  await asyncStore.setItem('auth', JSON.stringify({ data: renewed }))
}

import type { XClientAuth } from '@core/environment/XClientAuth'
import { asyncStore } from '@platform/asyncStore'
import type { AuthEndpoint } from './AuthEndpoint'
import type { AuthToken, AuthTokenRecord } from './AuthTokenRecord'
import { HTTPError, isBlockPage } from './errors'
import type { HttpClient } from './HttpClient'
import { type Renewal, type RenewalAnswer, renewSignIn, SignInEnded } from './renewSignIn'

/** Renews the sign-in for the shared packages, and gives the token that follows on the expired one. */
export async function refreshToken(
  client: HttpClient,
  record: AuthTokenRecord,
  endpoint: AuthEndpoint,
  clientAuth: XClientAuth,
  expired = record.get() as AuthToken
): Promise<string | undefined> {
  const before = await asyncStore.getItem('auth').catch(() => null)
  const renewal = await renewSignIn(record, expired, async refresh_token => {
    const request = { headers: clientAuth.headers(), form: { grant_type: 'refresh_token', refresh_token } }
    try {
      const service = client.extend({ prefix: endpoint.domain() })
      const answer = await service.post<RenewalAnswer & { idToken?: string }>('v1/jwt/refresh-token', request)
      return { ...answer, accessToken: answer?.idToken ?? answer?.accessToken }
    } catch (error) {
      throw isRefusal(error) ? new SignInEnded('The sign-in was refused', { cause: error }) : error
    }
  })
  if (renewal) backportSetAuthToken(before, renewal).catch(() => undefined)
  return renewal?.accessToken
}

function isRefusal(error: unknown): boolean {
  return error instanceof HTTPError && [400, 401, 403].includes(error.response.status) && !isBlockPage(error.response)
}

/** Copies the new tokens into the Kelvaro flavour's own sign-in record, unless that has changed meanwhile. */
async function backportSetAuthToken(
  before: string | null,
  { accessToken, refreshToken, refreshTokenExpiresAt }: Renewal
): Promise<void> {
  if (!before || (await asyncStore.getItem('auth')) !== before) return
  const { data } = JSON.parse(before)
  if (typeof data !== 'object' || data === null) return
  // By the date of the old token, the flavour would sign the agent out while the new one is still good.
  const end = refreshToken === data.refreshToken ? data.refreshTokenExpiresAt : refreshTokenExpiresAt
  const renewed = { ...data, accessToken, refreshToken, refreshTokenExpiresAt: end }
  await asyncStore.setItem('auth', JSON.stringify({ data: renewed }))
}

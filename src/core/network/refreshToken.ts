import type { XClientAuth } from '@core/environment/XClientAuth'
import type { AuthEndpoint } from './AuthEndpoint'
import type { AuthToken, AuthTokenRecord } from './AuthTokenRecord'
import { HTTPError, isBlockPage } from './errors'
import type { FollowRenewal, WholeRenewalAnswer } from './followRenewal'
import type { HttpClient } from './HttpClient'
import { renewSignIn, SignInEnded } from './renewSignIn'

/** Renews the sign-in for the shared packages, and gives the token that follows on the expired one. */
export async function refreshToken(
  client: HttpClient,
  record: AuthTokenRecord,
  endpoint: AuthEndpoint,
  clientAuth: XClientAuth,
  expired = record.get() as AuthToken,
  followRenewal?: FollowRenewal
): Promise<string | undefined> {
  const takeOver = await followRenewal?.().catch(() => undefined)
  let answer: WholeRenewalAnswer | undefined
  const renewal = await renewSignIn(record, expired, async refresh_token => {
    const request = { headers: clientAuth.headers(), form: { grant_type: 'refresh_token', refresh_token } }
    try {
      const service = client.extend({ prefix: endpoint.domain() })
      answer = await service.post<WholeRenewalAnswer>('v1/jwt/refresh-token', request)
      return { ...answer, accessToken: tokenOf(answer) }
    } catch (error) {
      throw isRefusal(error) ? new SignInEnded('The sign-in was refused', { cause: error }) : error
    }
  })
  if (renewal) {
    // The agent may have signed in once more while the service worked; then its answer counts no longer.
    const isNewest = tokenOf(answer) === renewal.accessToken
    takeOver?.(renewal, isNewest ? answer : undefined).catch(() => undefined)
  }
  return renewal?.accessToken
}

const tokenOf = (answer?: WholeRenewalAnswer) => answer?.idToken ?? answer?.accessToken

function isRefusal(error: unknown): boolean {
  return error instanceof HTTPError && [400, 401, 403].includes(error.response.status) && !isBlockPage(error.response)
}

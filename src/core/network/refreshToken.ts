import type { XClientAuth } from '@core/environment/XClientAuth'
import type { AuthEndpoint } from './AuthEndpoint'
import type { AuthToken, AuthTokenRecord } from './AuthTokenRecord'
import { HTTPError } from './errors'
import type { FollowRenewal, WholeRenewalAnswer } from './followRenewal'
import type { HttpClient } from './HttpClient'
import { isVerdict } from './isVerdict'
import { renewSignIn, SignInEnded } from './renewSignIn'

const underWay = new Set<Promise<unknown>>()

/** Completes when the renewals that are under way have come to their end, and the flavour has heard of it. */
export const untilRenewed = () => Promise.allSettled(underWay)

/** Renews the sign-in for the shared packages, and gives the token that follows on the expired one. */
export function refreshToken(...request: Parameters<typeof renew>): Promise<string | undefined> {
  const renewing = renew(...request).finally(() => underWay.delete(renewing))
  underWay.add(renewing)
  return renewing
}

async function renew(
  client: HttpClient,
  record: AuthTokenRecord,
  endpoint: AuthEndpoint,
  clientAuth: XClientAuth,
  expired = record.get() as AuthToken,
  followRenewal?: FollowRenewal
): Promise<string | undefined> {
  // Where the flavour cannot follow, nothing is renewed: its own tokens would be good no more.
  const takeOver = await followRenewal?.()
  let answer: WholeRenewalAnswer | undefined
  const renewal = await renewSignIn(record, expired, async refresh_token => {
    const request = { headers: clientAuth.headers(), form: { grant_type: 'refresh_token', refresh_token } }
    try {
      const service = client.extend({ prefix: endpoint.domain() })
      answer = await service.post<WholeRenewalAnswer>('v1/jwt/refresh-token', request)
      return { ...answer, accessToken: tokenOf(answer) }
    } catch (error) {
      if (!isRefusal(error)) throw error
      await followRenewal?.untilAnswered?.()
      throw new SignInEnded('The sign-in was refused', { cause: error })
    }
  })
  if (renewal) {
    // The agent may have signed in once more while the service worked; then its answer counts no longer.
    const isNewest = tokenOf(answer) === renewal.accessToken
    await takeOver?.(renewal, isNewest ? answer : undefined).catch(() => undefined)
  }
  return renewal?.accessToken
}

const tokenOf = (answer?: WholeRenewalAnswer) => answer?.idToken ?? answer?.accessToken

function isRefusal(error: unknown): boolean {
  if (!(error instanceof HTTPError)) return false
  const { status } = error.response
  return status === 401 || ([400, 403].includes(status) && isVerdict(error))
}

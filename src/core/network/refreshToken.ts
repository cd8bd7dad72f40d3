import type { XClientAuth } from '@core/environment/XClientAuth'
import type { AuthEndpoint } from './AuthEndpoint'
import type { AuthToken, AuthTokenRecord } from './AuthTokenRecord'
import type { CopyRefreshedTokens, WholeRenewalResponse } from './copyRefreshedTokens'
import { HTTPError } from './errors'
import type { HttpClient } from './HttpClient'
import { isDefinitiveFailure } from './isDefinitiveFailure'
import { refreshSignIn, SignInEnded } from './refreshSignIn'

const pending = new Set<Promise<unknown>>()

/** Resolves when all pending renewals have finished, and the flavour knows their outcome. */
export const waitForTokenRefresh = () => Promise.allSettled(pending)

/** Renews the sign-in for the shared packages, and resolves to the new access token. */
export function refreshToken(...request: Parameters<typeof renew>): Promise<string | undefined> {
  const renewing = renew(...request).finally(() => pending.delete(renewing))
  pending.add(renewing)
  return renewing
}

async function renew(
  client: HttpClient,
  record: AuthTokenRecord,
  endpoint: AuthEndpoint,
  clientAuth: XClientAuth,
  expired = record.get() as AuthToken,
  copyRefreshedTokens?: CopyRefreshedTokens
): Promise<string | undefined> {
  // If the flavour can't follow, don't renew: its own tokens would become invalid.
  const takeOver = await copyRefreshedTokens?.()
  let answer: WholeRenewalResponse | undefined
  const renewal = await refreshSignIn(record, expired, async refresh_token => {
    const request = { headers: clientAuth.headers(), form: { grant_type: 'refresh_token', refresh_token } }
    try {
      const service = client.extend({ prefix: endpoint.domain() })
      answer = await service.post<WholeRenewalResponse>('v1/jwt/refresh-token', request)
      return { ...answer, accessToken: tokenOf(answer) }
    } catch (error) {
      if (!isRefusal(error)) throw error
      await copyRefreshedTokens?.untilAnswered?.()
      throw new SignInEnded('The sign-in was refused', { cause: error })
    }
  })
  if (renewal) {
    // If the agent has signed in again in the meantime, this response is outdated.
    const isNewest = tokenOf(answer) === renewal.accessToken
    await takeOver?.(renewal, isNewest ? answer : undefined).catch(() => undefined)
  }
  return renewal?.accessToken
}

const tokenOf = (answer?: WholeRenewalResponse) => answer?.idToken ?? answer?.accessToken

function isRefusal(error: unknown): boolean {
  if (!(error instanceof HTTPError)) return false
  const { status } = error.response
  return status === 401 || ([400, 403].includes(status) && isDefinitiveFailure(error))
}

import type { XClientAuth } from '@core/environment/XClientAuth'
import type { AuthEndpoint } from './AuthEndpoint'
import type { AuthToken, AuthTokenRecord } from './AuthTokenRecord'
import type { CopyRefreshedTokens, FullRefreshResponse } from './copyRefreshedTokens'
import { HTTPError } from './errors'
import type { HttpClient } from './HttpClient'
import { isDefinitiveFailure } from './isDefinitiveFailure'
import { refreshSignIn, SignInEndedError } from './refreshSignIn'

const pending = new Set<Promise<unknown>>()

/** Resolves when all pending refreshes have finished, and the Kelvaro or Sembrio app has received any new tokens. */
export const waitForTokenRefresh = () => Promise.allSettled(pending)

/** Refreshes the tokens of the shared HTTP client, and resolves to the new access token. */
export function refreshToken(...request: Parameters<typeof refresh>): Promise<string | undefined> {
  const refreshing = refresh(...request).finally(() => pending.delete(refreshing))
  pending.add(refreshing)
  return refreshing
}

async function refresh(
  client: HttpClient,
  record: AuthTokenRecord,
  endpoint: AuthEndpoint,
  clientAuth: XClientAuth,
  expired = record.get() as AuthToken,
  copyRefreshedTokens?: CopyRefreshedTokens
): Promise<string | undefined> {
  // Don't refresh if the Kelvaro or Sembrio app can't store the new tokens, since its old ones would become invalid.
  const copyTokens = await copyRefreshedTokens?.()
  let fullResponse: FullRefreshResponse | undefined
  const refreshed = await refreshSignIn(record, expired, async refresh_token => {
    const request = { headers: clientAuth.headers(), form: { grant_type: 'refresh_token', refresh_token } }
    try {
      const service = client.extend({ prefix: endpoint.domain() })
      fullResponse = await service.post<FullRefreshResponse>('v1/jwt/refresh-token', request)
      return { ...fullResponse, accessToken: tokenOf(fullResponse) }
    } catch (error) {
      if (!isRejection(error)) throw error
      await copyRefreshedTokens?.untilAnswered?.()
      throw new SignInEndedError('The sign-in was refused', { cause: error })
    }
  })
  if (refreshed) {
    // If the agent has signed in again in the meantime, this response is outdated.
    const isNewest = tokenOf(fullResponse) === refreshed.accessToken
    await copyTokens?.(refreshed, isNewest ? fullResponse : undefined).catch(() => undefined)
  }
  return refreshed?.accessToken
}

const tokenOf = (fullResponse?: FullRefreshResponse) => fullResponse?.idToken ?? fullResponse?.accessToken

function isRejection(error: unknown): boolean {
  if (!(error instanceof HTTPError)) return false
  const { status } = error.response
  return status === 401 || ([400, 403].includes(status) && isDefinitiveFailure(error))
}

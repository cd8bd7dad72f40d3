import { XClientAuth } from '@core/environment/XClientAuth'
import { UserAgent } from '@platform/UserAgent'
import { ContainerModule } from 'inversify'
import { AuthEndpoint } from './AuthEndpoint'
import { type AuthToken, AuthTokenRecord } from './AuthTokenRecord'
import { HttpClient, type Send } from './HttpClient'
import { readTokenClaims } from './readTokenClaims'
import { refreshToken } from './refreshToken'
import { sendOnline } from './sendOnline'

const identified: Send = request => {
  request.headers.set('User-Agent', UserAgent)
  return sendOnline(request)
}

/** Signs requests; a 401 renews the sign-in, once for all that wait, and sends the request again. */
function createHttpClient(record: AuthTokenRecord, endpoint: AuthEndpoint, clientAuth: XClientAuth): HttpClient {
  const inner = new HttpClient(identified)
  let pending: Promise<string | undefined> | undefined

  return new HttpClient(async request => {
    if (request.isAnonymous) return identified(request)

    const signIn = record.get()
    if (signIn) request.headers.set('Authorization', `Bearer ${signIn.accessToken}`)

    const response = await identified(request)
    const current = record.get()
    if (response.status !== 401 || !current || (signIn && !isSameAgent(signIn, current))) return response

    pending ??= refreshToken(inner, record, endpoint, clientAuth)
    const awaited = pending
    const accessToken = (await awaited.catch(() => undefined)) ?? newerToken(signIn, record.get())
    if (pending === awaited) pending = undefined
    if (!accessToken) return response

    request.headers.set('Authorization', `Bearer ${accessToken}`)
    return identified(request)
  })
}

/** The token of a flavour that has renewed the same agent's sign-in meanwhile. */
function newerToken(before: AuthToken | undefined, now: AuthToken | undefined): string | undefined {
  if (!before || !now || before.accessToken === now.accessToken) return undefined
  return isSameAgent(before, now) ? now.accessToken : undefined
}

/** Nothing that one agent has asked for may be done in the name of another. */
function isSameAgent(before: AuthToken, now: AuthToken): boolean {
  if (before.refreshToken === now.refreshToken) return true
  const agent = agentOf(before)
  return !!agent && agent === agentOf(now)
}

function agentOf({ accessToken }: AuthToken): unknown {
  try {
    const { agentId, userId, sub } = readTokenClaims(accessToken)
    return agentId ?? userId ?? sub
  } catch {
    // Not every token names its agent.
    return undefined
  }
}

export const NetworkModule = new ContainerModule(({ bind }) => {
  bind(HttpClient)
    .toResolvedValue(createHttpClient, [AuthTokenRecord, AuthEndpoint, XClientAuth])
    .inSingletonScope()
    .whenDefault()
})

import { XClientAuth } from '@core/environment/XClientAuth'
import { UserAgent } from '@platform/UserAgent'
import { ContainerModule } from 'inversify'
import { AuthEndpoint } from './AuthEndpoint'
import { AuthTokenRecord } from './AuthTokenRecord'
import { isOwnerSignedInId } from './agentContainer'
import { type CopyRefreshedTokens, copyRefreshedTokensId } from './copyRefreshedTokens'
import { AgentSignedOutError } from './createAgentCheck'
import { HttpClient, type Send } from './HttpClient'
import { refreshToken } from './refreshToken'
import { sendOnline } from './sendOnline'

const identified: Send = request => {
  request.headers.set('User-Agent', UserAgent)
  return sendOnline(request)
}

/** Signs requests. A 401 renews the sign-in, once for all waiting requests, and the request is sent again. */
function createHttpClient(
  record: AuthTokenRecord,
  endpoint: AuthEndpoint,
  clientAuth: XClientAuth,
  copyRefreshedTokens?: CopyRefreshedTokens,
  isOwners = () => true
): HttpClient {
  const inner = new HttpClient(identified)

  return new HttpClient(async request => {
    if (!isOwners()) throw new AgentSignedOutError()
    const signIn = request.isAnonymous ? undefined : record.get()
    if (!signIn) return identified(request)

    request.headers.set('Authorization', `Bearer ${signIn.accessToken}`)
    const response = await identified(request)
    if (response.status !== 401) return response

    const renewing = refreshToken(inner, record, endpoint, clientAuth, signIn, copyRefreshedTokens)
    const accessToken = await renewing.catch(() => undefined)
    if (!accessToken) return response

    request.headers.set('Authorization', `Bearer ${accessToken}`)
    return identified(request)
  })
}

export const NetworkModule = new ContainerModule(({ bind }) => {
  bind(HttpClient)
    .toResolvedValue(createHttpClient, [
      AuthTokenRecord,
      AuthEndpoint,
      XClientAuth,
      { serviceIdentifier: copyRefreshedTokensId, optional: true },
      { serviceIdentifier: isOwnerSignedInId, optional: true }
    ])
    .inSingletonScope()
    .whenDefault()
})

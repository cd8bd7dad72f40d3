import { XClientAuth } from '@core/environment/XClientAuth'
import { AuthEndpoint } from '@core/network/AuthEndpoint'
import { type AuthToken, AuthTokenRecord } from '@core/network/AuthTokenRecord'
import { HttpClient } from '@core/network/HttpClient'
import { openPlainStore } from '@platform/storage/plainStore'
import type { Container } from 'inversify'

export interface SampleAgent {
  id: number
  umstid: string
  username: string
}

interface LoginResponse extends AuthToken {
  idToken?: string
  user?: { agentId: number; umstid: string; username: string }
}

const store = openPlainStore('feature-page')

/**
 * Signs in a sample agent of the sandbox. If the agent is already signed in, nothing changes, as after a restart of the
 * app.
 */
export async function signInSample(container: Container, username: string): Promise<SampleAgent> {
  const record = container.get(AuthTokenRecord)
  const current: SampleAgent | undefined = JSON.parse(store.get('agent') ?? 'null') ?? undefined
  if (current?.username === username && record.exist()) return current

  record.delete()
  const response = await container
    .get(HttpClient)
    .post<LoginResponse>(`${container.get(AuthEndpoint).domain()}/v1/jwt/login`, {
      headers: container.get(XClientAuth).headers(),
      form: { grant_type: 'password', username, password: 'Dorvelle1' }
    })
  if (!response.user) throw new Error(`${username} cannot sign in with a password alone`)
  const agent = { id: response.user.agentId, umstid: response.user.umstid, username }
  // Sembrio's requests are signed with the ID token, which doesn't contain the agent's ID.
  record.set({
    accessToken: response.idToken ?? response.accessToken,
    refreshToken: response.refreshToken,
    agentId: String(agent.id)
  })
  store.set('agent', JSON.stringify(agent))
  return agent
}

import { key, singleton } from '@core/container/container'
import { DebugApiEnvironmentRecord } from '@core/environment/DebugApiEnvironmentRecord'
import { XClientAuth } from '@core/environment/XClientAuth'
import { AuthEndpoint } from '@core/network/AuthEndpoint'
import type { HttpClient } from '@core/network/HttpClient'
import { internalModule, serviceModule } from '../serviceClient'

const authApiClientId = key<HttpClient>('authApiClient')

/** Endpoint for token refreshes in internal builds, which can switch the API environment. */
@singleton(DebugApiEnvironmentRecord)
export class InternalAuthEndpoint extends AuthEndpoint {
  constructor(private record: DebugApiEnvironmentRecord) {
    super()
  }

  override environment() {
    return this.record.get()
  }
}

export const AuthApiModule = serviceModule(authApiClientId, AuthEndpoint, ({ get }) => ({
  headers: get(XClientAuth).headers()
}))
export const InternalAuthApiModule = internalModule(AuthEndpoint, InternalAuthEndpoint)

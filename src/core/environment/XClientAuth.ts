import { transient } from '@core/container/container'
import { AuthEndpoint } from '@core/network/AuthEndpoint'
import { BuildProfile } from '@platform/build/BuildProfile'
import { settings } from '@platform/build/settings'

/** Client credentials for the authentication service, which differ between environments. */
@transient(AuthEndpoint)
export class XClientAuth {
  constructor(private endpoint: AuthEndpoint) {}

  headers(): Record<string, string> {
    const isProduction = this.endpoint.environment() === 'production'
    const pairs = settings.clientIdentification[isProduction ? 'production' : 'nonProduction']
    const client = pairs[BuildProfile.current] ?? pairs.all
    return client ? { 'X-CLIENTID': client.id, 'X-CLIENTSECRET': client.secret } : {}
  }
}

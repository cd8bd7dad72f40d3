import { transient } from '@core/container/container'
import { BuildProfile } from '@platform/BuildProfile'
import { settings } from '@platform/settings'
import { DebugApiEnvironment, DebugApiEnvironmentRecord } from './DebugApiEnvironmentRecord'

/** How the app introduces itself to the authentication service. */
@transient(DebugApiEnvironmentRecord)
export class XClientAuth {
  constructor(private environment: DebugApiEnvironmentRecord) {}

  headers(): Record<string, string> {
    const isProduction = this.environment.get() === DebugApiEnvironment.Production
    const pairs = settings.clientIdentification[isProduction ? 'production' : 'nonProduction']
    const client = pairs[BuildProfile.current] ?? pairs.all
    return client ? { 'X-CLIENTID': client.id, 'X-CLIENTSECRET': client.secret } : {}
  }
}

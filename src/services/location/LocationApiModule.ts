import { key, transient } from '@core/container/container'
import type { HttpClient } from '@core/network/HttpClient'
import { BuildProfile } from '@platform/build/BuildProfile'
import type { Environment } from '@platform/build/settings'
import { languageHeader } from '../defaults'
import { CountryEndpoint, internalEndpoint, internalModule, serviceModule } from '../serviceClient'

export const locationApiClientId = key<HttpClient>('locationApiClient')

@transient()
export class LocationApiEndpoint extends CountryEndpoint {
  override service = 'locations'

  override addressIn(environment: Environment) {
    // The location service has no staging deployment for Thailand.
    const isMissing = environment === 'staging' && BuildProfile.current === BuildProfile.Thailand
    return super.addressIn(isMissing ? 'integration' : environment)
  }
}
export const InternalLocationApiEndpoint = internalEndpoint(LocationApiEndpoint)

export const LocationApiModule = serviceModule(locationApiClientId, LocationApiEndpoint, context => ({
  headers: languageHeader(context)
}))
export const InternalLocationApiModule = internalModule(LocationApiEndpoint, InternalLocationApiEndpoint)

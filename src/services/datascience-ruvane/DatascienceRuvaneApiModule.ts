import { key, singleton } from '@core/container/container'
import type { HttpClient } from '@core/network/HttpClient'
import { BuildProfile } from '@platform/build/BuildProfile'
import type { Environment } from '@platform/build/settings'
import { fixedInternalEndpoint, internalModule, ServiceEndpoint, serviceModule } from '../serviceClient'

export const datascienceRuvaneApiClientId = key<HttpClient>('datascienceRuvaneApiClient')

@singleton()
export class DatascienceRuvaneEndpoint extends ServiceEndpoint {
  override service = 'datascience-ruvane'

  override market(environment: Environment) {
    // Sembrio uses Malaysia's deployment in production, and Singapore's in other environments.
    const sembrio = environment === 'production' ? 'my' : 'sg'
    return BuildProfile.select({ singapore: 'sg', malaysia: 'my', thailand: 'th', sembrio })
  }
}
export const InternalDatascienceRuvaneEndpoint = fixedInternalEndpoint(DatascienceRuvaneEndpoint)

export const DatascienceRuvaneApiModule = serviceModule(datascienceRuvaneApiClientId, DatascienceRuvaneEndpoint)
export const InternalDatascienceRuvaneApiModule = internalModule(
  DatascienceRuvaneEndpoint,
  InternalDatascienceRuvaneEndpoint
)

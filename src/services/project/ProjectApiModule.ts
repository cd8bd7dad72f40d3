import { key, transient } from '@core/container/container'
import type { HttpClient } from '@core/network/HttpClient'
import type { Environment } from '@platform/build/settings'
import { marketHeaders } from '../defaults'
import { internalEndpoint, internalModule, ServiceEndpoint, serviceModule } from '../serviceClient'

export const projectApiClientId = key<HttpClient>('projectApiClient')

@transient()
export class ProjectApiEndpoint extends ServiceEndpoint {
  override service = 'autocomplete'

  override addressIn(environment: Environment) {
    // The project search has no staging deployment.
    return super.addressIn(environment === 'staging' ? 'production' : environment)
  }
}
export const InternalProjectApiEndpoint = internalEndpoint(ProjectApiEndpoint)

export const ProjectApiModule = serviceModule(projectApiClientId, ProjectApiEndpoint, marketHeaders)
export const InternalProjectApiModule = internalModule(ProjectApiEndpoint, InternalProjectApiEndpoint)

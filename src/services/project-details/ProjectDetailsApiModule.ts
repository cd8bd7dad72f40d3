import { key, transient } from '@core/container/container'
import { buildProfileId } from '@core/environment/EnvModule'
import type { HttpClient } from '@core/network/HttpClient'
import type { BuildProfile } from '@platform/build/BuildProfile'
import type { ResolutionContext } from 'inversify'
import { brandOf } from '../defaults'
import { internalEndpoint, internalModule, ServiceEndpoint, serviceModule } from '../serviceClient'

export const projectDetailsApiClientId = key<HttpClient>('projectDetailsApiClient')

@transient()
export class ProjectDetailsApiEndpoint extends ServiceEndpoint {
  override service = 'project-details'
}
export const InternalProjectDetailsApiEndpoint = internalEndpoint(ProjectDetailsApiEndpoint)

const countries: Record<BuildProfile, string> = {
  sg: 'singapore',
  my: 'malaysia',
  th: 'thailand',
  sembrio: 'malaysia'
}

function countryQuery({ get }: ResolutionContext) {
  const profile = get(buildProfileId)
  const country = countries[profile]
  if (!country) throw new Error(`Unsupported country: ${profile}`)
  return { query: { country, brand: brandOf(profile) } }
}

export const ProjectDetailsApiModule = serviceModule(projectDetailsApiClientId, ProjectDetailsApiEndpoint, countryQuery)
export const InternalProjectDetailsApiModule = internalModule(
  ProjectDetailsApiEndpoint,
  InternalProjectDetailsApiEndpoint
)

import { transient } from '@core/container/container'
import type { HttpClient } from '@core/network/HttpClient'
import { fullPostalCode } from './fullPostalCode'
import type { ProjectDetails } from './ProjectDetails'
import { projectDetailsApiClientId } from './ProjectDetailsApiModule'

@transient(projectDetailsApiClientId)
export class ProjectDetailsApi {
  constructor(private client: HttpClient) {}

  async getProjectDetails(projectId: number | string, language = 'en'): Promise<ProjectDetails> {
    const query = { property_id: projectId, language }
    const project = await this.client.get<ProjectDetails>('v1/project', { query })
    const addresses = project.addresses?.map(address => ({
      ...address,
      latitude: address.latitude ?? project.location?.lat,
      longitude: address.longitude ?? project.location?.lon,
      postal_code: fullPostalCode(address.postal_code)
    }))
    return { ...project, addresses }
  }
}

import { transient } from '@core/container/container'
import { convertMediaIds } from '@core/network/convertMediaIds'
import type { HttpClient } from '@core/network/HttpClient'
import { fullPostalCode } from './fullPostalCode'
import type { ProjectDetails } from './ProjectDetails'
import { projectDetailsApiClientId } from './ProjectDetailsApiModule'

@transient(projectDetailsApiClientId)
export class ProjectDetailsApi {
  constructor(private client: HttpClient) {}

  /** Throws on an empty response, which would otherwise replace the listing's building. */
  async getProjectDetails(projectId: number | string, language = 'en'): Promise<ProjectDetails> {
    const query = { property_id: projectId, language }
    const project = await this.client.get<ProjectDetails | undefined>('v1/project', { query })
    if (!project?.property_id && !project?.name) throw new Error('The response contains no project')
    for (const { media } of [project, ...(project.unit_types ?? [])]) convertMediaIds(media)
    const addresses = project.addresses?.map(address => ({
      ...address,
      latitude: address.latitude ?? project.location?.lat,
      longitude: address.longitude ?? project.location?.lon,
      postal_code: fullPostalCode(address.postal_code)
    }))
    return { ...project, addresses }
  }
}

import { transient } from '@core/container/container'
import type { HttpClient } from '@core/network/HttpClient'
import type { ProjectDetails } from './ProjectDetails'
import { projectDetailsApiClientId } from './ProjectDetailsApiModule'

@transient(projectDetailsApiClientId)
export class ProjectDetailsApi {
  constructor(private client: HttpClient) {}

  getProjectDetails(projectId: number | string, language = 'en'): Promise<ProjectDetails> {
    return this.client.get('v1/project', { query: { property_id: projectId, language } })
  }
}

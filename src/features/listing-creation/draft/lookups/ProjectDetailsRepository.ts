import { transient } from '@core/container/container'
import type { ProjectDetails } from '@service/project-details/ProjectDetails'
import { ProjectDetailsApi } from '@service/project-details/ProjectDetailsApi'

@transient(ProjectDetailsApi)
export class ProjectDetailsRepository {
  constructor(private projects: ProjectDetailsApi) {}

  getProjectDetails(projectId: number | string, locale?: string | null): Promise<ProjectDetails> {
    return this.projects.getProjectDetails(projectId, locale || 'en')
  }
}

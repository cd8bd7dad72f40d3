import { transient } from '@core/container/container'
import { ObservableUseCase } from '@core/results/ObservableUseCase'
import { success } from '@core/results/Result'
import type { ProjectDetails } from '@service/project-details/ProjectDetails'
import { defer, map } from 'rxjs'
import { ProjectDetailsRepository } from './ProjectDetailsRepository'

interface Params {
  projectId: number | string
  locale?: string | null
}

@transient(ProjectDetailsRepository)
export class LoadProjectDetailsUseCase extends ObservableUseCase<[Params], ProjectDetails> {
  constructor(private projects: ProjectDetailsRepository) {
    super()
  }

  execute({ projectId, locale }: Params) {
    return defer(() => this.projects.getProjectDetails(projectId, locale)).pipe(map(details => success(details)))
  }

  onException() {}
}

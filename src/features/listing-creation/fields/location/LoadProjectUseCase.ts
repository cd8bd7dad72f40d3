import { transient } from '@core/container/container'
import { ObservableUseCase } from '@core/results/ObservableUseCase'
import { success } from '@core/results/Result'
import type { ExcludeStateGroup } from '@service/project/ExcludeStateGroup'
import type { ProjectHint } from '@service/project/ProjectApi'
import { defer, map } from 'rxjs'
import { ProjectRepository } from '../../draft/lookups/ProjectRepository'

interface Params {
  /** Text that the agent has entered in the search. */
  location: string
  projectTypeGroupExclude: readonly string[]
  excludeStateGroup?: ExcludeStateGroup
}

@transient(ProjectRepository)
export class LoadProjectUseCase extends ObservableUseCase<[Params], ProjectHint[]> {
  constructor(private projects: ProjectRepository) {
    super()
  }

  execute({ location, projectTypeGroupExclude: groups, excludeStateGroup }: Params) {
    return defer(() =>
      excludeStateGroup
        ? this.projects.getPropertyListDataWithExcludeStateGroup(location, groups, excludeStateGroup)
        : this.projects.getPropertyListData(location, groups)
    ).pipe(map(hints => success(Array.isArray(hints) ? hints : [])))
  }

  onException() {}
}

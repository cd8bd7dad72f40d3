import { transient } from '@core/container/container'
import { ObservableUseCase } from '@core/results/ObservableUseCase'
import { success } from '@core/results/Result'
import type { ExcludeStateGroup } from '@service/project/ExcludeStateGroup'
import type { ProjectHint } from '@service/project/ProjectApi'
import { defer, map } from 'rxjs'
import { ProjectRepository } from '../../draft/lookups/ProjectRepository'

interface Params {
  searchText: string
  excludeStateGroup?: ExcludeStateGroup
}

/** Loads a few places that match the search text. */
@transient(ProjectRepository)
export class LoadLocationSuggestionsUseCase extends ObservableUseCase<[Params], ProjectHint[]> {
  constructor(private projects: ProjectRepository) {
    super()
  }

  execute({ searchText, excludeStateGroup }: Params) {
    return defer(() =>
      excludeStateGroup
        ? this.projects.getLocationSuggestionsWithExcludeStateGroup(searchText, excludeStateGroup)
        : this.projects.getLocationSuggestions(searchText)
    ).pipe(map(places => success(Array.isArray(places) ? places : [])))
  }

  onException() {}
}

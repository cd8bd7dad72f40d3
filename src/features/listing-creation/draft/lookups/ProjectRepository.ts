import { transient } from '@core/container/container'
import type { ExcludeStateGroup } from '@service/project/ExcludeStateGroup'
import { ProjectApi, type ProjectHint } from '@service/project/ProjectApi'

/** Searches for projects and places. */
@transient(ProjectApi)
export class ProjectRepository {
  constructor(private projects: ProjectApi) {}

  getPropertyListData(text?: string, excludedGroups?: readonly string[]): Promise<ProjectHint[]> {
    return this.projects.getProjectList(text, excludedGroups)
  }

  getPropertyListDataWithExcludeStateGroup(
    text: string | undefined,
    excludedGroups: readonly string[] | undefined,
    stateGroup: ExcludeStateGroup
  ): Promise<ProjectHint[]> {
    return this.projects.getProjectListWithExcludeStateGroup(text, excludedGroups, stateGroup)
  }

  getLocationSuggestions(text?: string): Promise<ProjectHint[]> {
    return this.projects.getLocationSuggestions(text)
  }

  getLocationSuggestionsWithExcludeStateGroup(
    text: string | undefined,
    stateGroup: ExcludeStateGroup
  ): Promise<ProjectHint[]> {
    return this.projects.getLocationSuggestionsWithExcludeStateGroup(text, stateGroup)
  }
}

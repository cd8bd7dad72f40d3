import { transient } from '@core/container/container'
import { buildProfileId } from '@core/environment/EnvModule'
import type { HttpClient } from '@core/network/HttpClient'
import { BuildProfile } from '@platform/build/BuildProfile'
import type { ExcludeStateGroup } from './ExcludeStateGroup'
import { projectApiClientId } from './ProjectApiModule'

/** A project or place that matches the typed text. */
export interface ProjectHint {
  id: string
  displayText?: { en?: string; th?: string }
  displayDescription?: { en?: string; th?: string }
  /** The type of the project or place, in words. */
  displayType: string
}

const defaultExcludedGroups: readonly string[] = ['COMMERCIAL', 'OTHERS']

@transient(projectApiClientId, buildProfileId)
export class ProjectApi {
  constructor(
    private client: HttpClient,
    private profile: BuildProfile
  ) {}

  getMarketplace(): string {
    return this.profile === BuildProfile.Sembrio ? 'sbomy' : `kvo${this.profile.toLowerCase()}`
  }

  getProjectList(text?: string, excludedGroups?: readonly string[]): Promise<ProjectHint[]> {
    return this.getProjectListData(text, excludedGroups)
  }

  getProjectListWithExcludeStateGroup(
    text: string | undefined,
    excludedGroups: readonly string[] | undefined,
    stateGroup: ExcludeStateGroup
  ): Promise<ProjectHint[]> {
    return this.getProjectListData(text, excludedGroups, stateGroup)
  }

  getProjectListData(
    text?: string,
    excludedGroups = defaultExcludedGroups,
    stateGroup?: ExcludeStateGroup
  ): Promise<ProjectHint[]> {
    const propertyTypeGroupExclude = excludedGroups.join(',')
    return this.search(text, { objectType: 'PROPERTY', limit: '20', propertyTypeGroupExclude }, stateGroup)
  }

  getLocationSuggestions(text?: string): Promise<ProjectHint[]> {
    return this.getLocationSuggestionsData(text)
  }

  getLocationSuggestionsWithExcludeStateGroup(
    text: string | undefined,
    stateGroup: ExcludeStateGroup
  ): Promise<ProjectHint[]> {
    return this.getLocationSuggestionsData(text, stateGroup)
  }

  getLocationSuggestionsData(text?: string, stateGroup?: ExcludeStateGroup): Promise<ProjectHint[]> {
    return this.search(text, { objectType: 'state,city,township', limit: '3' }, stateGroup)
  }

  private search(query = '', criteria: Record<string, string>, excludeStateGroup?: ExcludeStateGroup) {
    return this.client.get<ProjectHint[]>('v2/search', {
      query: {
        query,
        marketplace: this.getMarketplace(),
        projectSource: 'allProjects',
        t: Date.now(),
        ...criteria,
        excludeStateGroup: excludeStateGroup || undefined
      }
    })
  }
}

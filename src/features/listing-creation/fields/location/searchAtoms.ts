import { atomWithLastOutcome } from '@core/results/atomWithLastOutcome'
import { createActionAtoms } from '@core/results/createActionAtoms'
import { succeededOr } from '@core/results/Result'
import { BuildProfile } from '@platform/build/BuildProfile'
import type { ExcludeStateGroup } from '@service/project/ExcludeStateGroup'
import { atom } from 'jotai'
import { buildProfileAtom } from '../../flow/accountAtoms'
import { draftFieldFamily } from '../../flow/draftAtoms'
import { excludeStateGroupAtom } from './groupAtoms'
import { LoadLocationSuggestionsUseCase } from './LoadLocationSuggestionsUseCase'
import { LoadProjectUseCase } from './LoadProjectUseCase'

interface ProjectRequest {
  searchText: string
  projectTypeGroupExclude: readonly string[]
  excludeStateGroup?: ExcludeStateGroup
}

/** Text in the search field. Kept when the search is closed. */
export const searchTextAtom = atom('')

export const [setProjectActionAtom, projectSearchResultAtom] = createActionAtoms(
  (invoke, _get, { searchText: location, ...criteria }: ProjectRequest) =>
    invoke(LoadProjectUseCase, { location, ...criteria })
)
export const [setLocationSuggestionsActionAtom, locationSuggestionsResultAtom] = createActionAtoms(
  (invoke, _get, request: Omit<ProjectRequest, 'projectTypeGroupExclude'>) =>
    invoke(LoadLocationSuggestionsUseCase, request)
)

const homes = ['CONDO', 'SEMI', 'TERRACED', 'BUNGALOW', 'LANDED', 'HDB', 'APARTMENT']
const others = ['COMMERCIAL', 'OTHERS']

// Keep the last results while a newer search is running.
const lastProjectsAtom = atomWithLastOutcome(projectSearchResultAtom)
const lastSuggestionsAtom = atomWithLastOutcome(locationSuggestionsResultAtom)

export const locationSearchModalUIAtom = atom(get => {
  const profile = get(buildProfileAtom)
  return {
    projectResults: succeededOr(get(lastProjectsAtom), []),
    projectSearchState: get(projectSearchResultAtom),
    locationSuggestions: succeededOr(get(lastSuggestionsAtom), []),
    locationSuggestionsState: get(locationSuggestionsResultAtom),
    location: get(draftFieldFamily('locationText')),
    projectTypeGroupExclude: get(draftFieldFamily('projectCategoryTypeCode')) === 'R' ? others : homes,
    excludeStateGroup: get(excludeStateGroupAtom),
    shouldShowLocationSuggestions: profile === BuildProfile.Malaysia || profile === BuildProfile.Sembrio
  }
})

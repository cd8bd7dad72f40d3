import { atomsOnRequest } from '@core/results/atomsOnRequest'
import { atom } from 'jotai'
import { UpdateAgentProfileUseCase } from '../../about/aboutUseCases'
import { agentProfileAtom } from '../../state/profileAtoms'

/** Empty where the profile has none. */
export const editProfileDataUIAtom = atom(get => {
  const profile = get(agentProfileAtom)
  return {
    jobTitle: profile?.jobTitle ?? '',
    agencyName: profile?.agencyName ?? '',
    agentLicenceId: profile?.agentLicenceId ?? '',
    agencyLicenceId: profile?.agencyLicenceId ?? ''
  }
})

export const setJobTitleAtoms = atomsOnRequest((invoke, _get, jobTitle: string) =>
  invoke(UpdateAgentProfileUseCase, { jobTitle })
)
export const [setJobTitleActionAtom, setJobTitleResultAtom] = setJobTitleAtoms

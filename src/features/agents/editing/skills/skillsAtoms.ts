import { atomsOnRequest } from '@core/results/atomsOnRequest'
import { atom } from 'jotai'
import { skillsDetailsAtom } from '../../state/profileAtoms'
import { catalogueAtoms } from '../catalogueAtoms'
import { GetAllSkillsUseCase, UpdateSkillsUseCase } from './skillUseCases'

export const [triggerFetchSkillsAtom, skillsResultAtom, skillsAtom] = catalogueAtoms(invoke =>
  invoke(GetAllSkillsUseCase)
)

const choiceAtom = atom<readonly number[] | null>(null)
// What was not saved goes with the screen.
choiceAtom.onMount = set => () => set(null)

/** What is ticked, or else saved. */
export const selectedSkillsIdsAtom = atom(
  get => get(choiceAtom) ?? (get(skillsDetailsAtom).agentSkills ?? []).map(({ skillsId }) => skillsId),
  (_get, set, ids: readonly number[]) => set(choiceAtom, ids)
)

export const updateSkillsAtoms = atomsOnRequest((invoke, get, chosen: { skillIds: number[] }) =>
  invoke(UpdateSkillsUseCase, chosen, get(skillsAtom))
)
export const [updateSkillsActionAtom, updateSpecializationsResultAtom] = updateSkillsAtoms

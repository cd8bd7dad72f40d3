import { createActionAtoms } from '@core/results/createActionAtoms'
import { atom } from 'jotai'
import { selectionAtom } from '../../parts/selection/selectionAtom'
import { skillsDetailsAtom } from '../../state/profileAtoms'
import { catalogueAtoms } from '../catalogueAtoms'
import { GetAllSkillsUseCase, UpdateSkillsUseCase } from './skillUseCases'

export const [triggerFetchSkillsAtom, skillsResultAtom, skillsAtom] = catalogueAtoms(invoke =>
  invoke(GetAllSkillsUseCase)
)

const savedIdsAtom = atom(get => (get(skillsDetailsAtom).agentSkills ?? []).map(({ skillsId }) => skillsId))

export const selectedSkillsIdsAtom = selectionAtom(savedIdsAtom, id => id)
// Discard unsaved changes when the screen closes.
selectedSkillsIdsAtom.onMount = select => () => select(null)

export const updateSkillsAtoms = createActionAtoms((invoke, get, selection: { skillIds: number[] }) =>
  invoke(UpdateSkillsUseCase, selection, get(skillsAtom), get(savedIdsAtom))
)
export const [updateSkillsActionAtom, updateSpecializationsResultAtom] = updateSkillsAtoms

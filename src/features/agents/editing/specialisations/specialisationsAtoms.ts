import { atomsOnRequest } from '@core/results/atomsOnRequest'
import { atom } from 'jotai'
import { specialisationDetailsAtom } from '../../state/profileAtoms'
import { catalogueAtoms } from '../catalogueAtoms'
import { GetAllSpecializationsUseCase, UpdateSpecializationsUseCase } from './specialisationUseCases'

export const [triggerFetchSpecialisationsAtom, specialisationsResultAtom, specialisationsAtom] = catalogueAtoms(
  invoke => invoke(GetAllSpecializationsUseCase)
)

/** Stays when the screen is left: the agent finds the ticks again. */
const choiceAtom = atom<readonly string[] | null>(null)

/** What is ticked, or else saved. */
export const selectedSpecialisationIdsAtom = atom(
  get => get(choiceAtom) ?? (get(specialisationDetailsAtom).services ?? []).map(({ id }) => String(id)),
  (_get, set, ids: readonly string[]) => set(choiceAtom, ids)
)

export const updateSpecializationsAtoms = atomsOnRequest((invoke, get, chosen: { specializationIds: number[] }) =>
  invoke(UpdateSpecializationsUseCase, chosen, get(specialisationsAtom))
)
export const [updateSpecializationsActionAtom, updateSpecializationsResultAtom] = updateSpecializationsAtoms

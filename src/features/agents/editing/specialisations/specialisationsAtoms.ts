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

const savedIdsAtom = atom(get => (get(specialisationDetailsAtom).services ?? []).map(({ id }) => String(id)))

/** What is ticked, or else saved. Null drops the ticks. */
export const selectedSpecialisationIdsAtom = atom(
  get => get(choiceAtom) ?? get(savedIdsAtom),
  (_get, set, ids: readonly string[] | null) => set(choiceAtom, ids)
)

export const areSpecialisationsChangedAtom = atom(get => {
  const [ticked, saved] = [get(selectedSpecialisationIdsAtom), get(savedIdsAtom)]
  return ticked.length !== saved.length || !ticked.every(id => saved.includes(id))
})

export const updateSpecializationsAtoms = atomsOnRequest((invoke, get, chosen: { specializationIds: number[] }) =>
  invoke(UpdateSpecializationsUseCase, chosen, get(specialisationsAtom))
)
export const [updateSpecializationsActionAtom, updateSpecializationsResultAtom] = updateSpecializationsAtoms

import { numericId } from '@core/network/numericId'
import { createActionAtoms } from '@core/results/createActionAtoms'
import { atom } from 'jotai'
import { selectionAtom } from '../../parts/selection/selectionAtom'
import { specialisationDetailsAtom } from '../../state/profileAtoms'
import { catalogueAtoms } from '../catalogueAtoms'
import { GetAllSpecializationsUseCase, UpdateSpecializationsUseCase } from './specialisationUseCases'

export const [triggerFetchSpecialisationsAtom, specialisationsResultAtom, specialisationsAtom] = catalogueAtoms(
  invoke => invoke(GetAllSpecializationsUseCase)
)

const savedIdsAtom = atom(get => (get(specialisationDetailsAtom).services ?? []).map(({ id }) => String(id)))

/** IDs of the ticked specialities. Unsaved changes are kept when the screen closes. */
export const selectedSpecialisationIdsAtom = selectionAtom(savedIdsAtom, id => id)

export const areSpecialisationsChangedAtom = atom(get => {
  const [ticked, saved] = [get(selectedSpecialisationIdsAtom), get(savedIdsAtom)]
  return ticked.length !== saved.length || !ticked.every(id => saved.includes(id))
})

export const updateSpecializationsAtoms = createActionAtoms((invoke, get, selection: { specializationIds: number[] }) =>
  invoke(UpdateSpecializationsUseCase, selection, get(specialisationsAtom), get(savedIdsAtom).map(numericId))
)
export const [updateSpecializationsActionAtom, updateSpecializationsResultAtom] = updateSpecializationsAtoms

import { createActionAtoms } from '@core/results/createActionAtoms'
import { atom } from 'jotai'
import { selectionAtom } from '../parts/selection/selectionAtom'
import { operatesInDetailsAtom } from '../state/profileAtoms'
import { UpdateHdbEstatesUseCase, UpdateRegionsUseCase } from './areaUseCases'
import { LevelCode } from './LevelCode'

function createSelection(level: LevelCode) {
  const savedAtom = atom(get => {
    const { regions, hdbEstates } = get(operatesInDetailsAtom)
    const areas = level === LevelCode.Regions ? regions : hdbEstates
    return (areas ?? []).map(({ code }) => code).filter(Boolean)
  })
  const selectedAtom = selectionAtom(savedAtom, code => code)
  // Discard unsaved changes when the screen closes.
  selectedAtom.onMount = select => () => select(null)
  return { savedAtom, selectedAtom }
}

const selections = {
  [LevelCode.Regions]: createSelection(LevelCode.Regions),
  [LevelCode.HdbEstates]: createSelection(LevelCode.HdbEstates)
}

/** Returns the atom with the selected areas. Until the agent changes them, these are the saved areas. */
export const selectedOperateIdsAtomFamily = (level: LevelCode) => selections[level].selectedAtom

export const updateRegionsAtoms = createActionAtoms((invoke, get, { regionCodes }: { regionCodes: string[] }) =>
  invoke(UpdateRegionsUseCase, { regions: regionCodes }, get(selections[LevelCode.Regions].savedAtom))
)
export const updateHdbEstatesAtoms = createActionAtoms((invoke, get, selection: { hdbEstatesCodes: string[] }) =>
  invoke(UpdateHdbEstatesUseCase, selection, get(selections[LevelCode.HdbEstates].savedAtom))
)
export const [updateRegionsActionAtom, updateRegionsResultAtom] = updateRegionsAtoms
export const [updateHdbEstatesActionAtom, updateHdbEstatesResultAtom] = updateHdbEstatesAtoms

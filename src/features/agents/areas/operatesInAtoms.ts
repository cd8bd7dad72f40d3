import { createActionAtoms } from '@core/results/createActionAtoms'
import { atom } from 'jotai'
import { choiceAtom } from '../parts/selection/choiceAtom'
import { operatesInDetailsAtom } from '../state/profileAtoms'
import { UpdateHdbEstatesUseCase, UpdateRegionsUseCase } from './areaUseCases'
import { LevelCode } from './LevelCode'

function selectionOf(level: LevelCode) {
  const savedAtom = atom(get => {
    const { regions, hdbEstates } = get(operatesInDetailsAtom)
    const areas = level === LevelCode.Regions ? regions : hdbEstates
    return (areas ?? []).map(({ code }) => code).filter(Boolean)
  })
  const selectedAtom = choiceAtom(savedAtom, code => code)
  // Drop unsaved ticks when the screen closes.
  selectedAtom.onMount = select => () => select(null)
  return { savedAtom, selectedAtom }
}

const selections = {
  [LevelCode.Regions]: selectionOf(LevelCode.Regions),
  [LevelCode.HdbEstates]: selectionOf(LevelCode.HdbEstates)
}

/** Returns the ticked areas, or the saved ones if nothing has been changed. */
export const selectedOperateIdsAtomFamily = (level: LevelCode) => selections[level].selectedAtom

export const updateRegionsAtoms = createActionAtoms((invoke, get, { regionCodes }: { regionCodes: string[] }) =>
  invoke(UpdateRegionsUseCase, { regions: regionCodes }, get(selections[LevelCode.Regions].savedAtom))
)
export const updateHdbEstatesAtoms = createActionAtoms((invoke, get, chosen: { hdbEstatesCodes: string[] }) =>
  invoke(UpdateHdbEstatesUseCase, chosen, get(selections[LevelCode.HdbEstates].savedAtom))
)
export const [updateRegionsActionAtom, updateRegionsResultAtom] = updateRegionsAtoms
export const [updateHdbEstatesActionAtom, updateHdbEstatesResultAtom] = updateHdbEstatesAtoms

import { atomsOnRequest } from '@core/results/atomsOnRequest'
import { atom } from 'jotai'
import { operatesInDetailsAtom } from '../state/profileAtoms'
import { UpdateHdbEstatesUseCase, UpdateRegionsUseCase } from './areaUseCases'
import { LevelCode } from './LevelCode'

export const updateRegionsAtoms = atomsOnRequest((invoke, _get, { regionCodes }: { regionCodes: string[] }) =>
  invoke(UpdateRegionsUseCase, { regions: regionCodes })
)
export const updateHdbEstatesAtoms = atomsOnRequest((invoke, _get, chosen: { hdbEstatesCodes: string[] }) =>
  invoke(UpdateHdbEstatesUseCase, chosen)
)
export const [updateRegionsActionAtom, updateRegionsResultAtom] = updateRegionsAtoms
export const [updateHdbEstatesActionAtom, updateHdbEstatesResultAtom] = updateHdbEstatesAtoms

function selectionOf(level: LevelCode) {
  const storeAtom = atom<string[] | null>(null)
  // What was not saved goes with the screen.
  storeAtom.onMount = set => () => set(null)

  const savedAtom = atom(get => {
    const { regions, hdbEstates } = get(operatesInDetailsAtom)
    const areas = level === LevelCode.Regions ? regions : hdbEstates
    return (areas ?? []).map(({ code }) => code).filter(Boolean)
  })
  return { storeAtom, selectedAtom: atom(get => get(storeAtom) ?? get(savedAtom)) }
}

const selections = {
  [LevelCode.Regions]: selectionOf(LevelCode.Regions),
  [LevelCode.HdbEstates]: selectionOf(LevelCode.HdbEstates)
}

/** What is ticked on the screen; null while nothing has been changed. */
export const selectedIdsStoreAtomFamily = (level: LevelCode) => selections[level].storeAtom
/** What is ticked, or else saved. */
export const selectedOperateIdsAtomFamily = (level: LevelCode) => selections[level].selectedAtom

import { atomsOnRequest } from '@core/results/atomsOnRequest'
import { atom } from 'jotai'
import { operatesInDetailsAtom } from '../state/profileAtoms'
import { UpdateHdbEstatesUseCase, UpdateRegionsUseCase } from './areaUseCases'
import { LevelCode } from './LevelCode'

/** Both save the codes of all chosen areas of their kind. */
export const updateAreasAtoms = {
  [LevelCode.Regions]: atomsOnRequest((invoke, _get, regions: string[]) => invoke(UpdateRegionsUseCase, { regions })),
  [LevelCode.HdbEstates]: atomsOnRequest((invoke, _get, hdbEstatesCodes: string[]) =>
    invoke(UpdateHdbEstatesUseCase, { hdbEstatesCodes })
  )
}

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

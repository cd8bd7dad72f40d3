import { failure, Loading, type Result, success } from '@core/results/Result'
import { type Invoke, invokeAtom } from '@core/results/rootContainer'
import type { ProjectDetails } from '@service/project-details/ProjectDetails'
import { atom, type Getter } from 'jotai'
import { lastValueFrom, type Observable } from 'rxjs'
import { LoadProjectDetailsUseCase } from '../../draft/lookups/LoadProjectDetailsUseCase'
import { ProjectType } from '../../draft/ProjectType'
import { addressIn, projectPlace } from '../../draft/projectData'
import { currentLocaleAtom } from '../../flow/accountAtoms'
import { draftFieldFamily } from '../../flow/draftAtoms'
import { listingCreationIdAtom } from '../../flow/routeAtoms'
import { editsAtom, settleEditsAtom } from '../edits'
import { SetNumberOfFloorUseCase } from '../unit-details/setUseCases'
import { isProjectVerifiedAtom } from './isProjectVerifiedAtom'
import { checkErrorsAgainAtom } from './nextAtoms'
import { allPropertySubTypesAtom, allPropertyTypesAtom } from './options'
import { pickedProjectAtom } from './projectDetailsAtoms'
import {
  ClearLocationFieldsUseCase,
  ReturnToBuildingUseCase,
  SetDistrictUseCase,
  SetHdbEstateUseCase,
  SetLocationTextUseCase,
  SetPostalCodeUseCase,
  SetProjectDataUseCase,
  SetProjectIdUseCase,
  SetProjectIsVerifiedUseCase,
  SetProjectNameUseCase,
  SetProjectTypeUseCase,
  SetPropertyNameUseCase,
  SetPropertySubTypeUseCase,
  SetPropertyTypeUseCase,
  SetRegionUseCase
} from './setUseCases'
import { isTypeForTypedInAtom } from './typeAtoms'

const stored = async (written: Observable<Result<void>>) => {
  const result = await lastValueFrom(written)
  if (result.status === 'failure') throw result.exception
}

const resultAtom = atom<Result<void> | undefined>(undefined)
const selectionsAtom = atom(() => ({ newest: 0 }))

/** Result of the latest selection. */
export const selectProjectResultAtom = atom(get => get(resultAtom))

/** Cancels a selection that is still loading. */
export const leaveSelectionAtom = atom(null, (get, set) => {
  get(selectionsAtom).newest += 1
  set(resultAtom, undefined)
})

/**
 * Replaces the draft's location with a project from the search, once that has loaded. Resolves to true if the draft has
 * the project and the agent hasn't moved on meanwhile.
 */
export const selectProjectActionAtom = atom(null, async (get, set, projectId: string): Promise<boolean> => {
  const id = get(listingCreationIdAtom)
  if (!id) return false
  // A project without a name couldn't be loaded when the draft was opened, so load it now.
  if (String(get(draftFieldFamily('projectId'))) === projectId && get(draftFieldFamily('projectName'))) return true
  const selections = get(selectionsAtom)
  const own = ++selections.newest
  set(resultAtom, Loading)
  const invoke = get(invokeAtom)
  const loaded = await lastValueFrom(invoke(LoadProjectDetailsUseCase, { projectId, locale: get(currentLocaleAtom) }))
  if (own !== selections.newest) return false
  if (loaded.status !== 'success') {
    set(resultAtom, loaded)
    return false
  }
  // Pending edits belong to the old location.
  await set(settleEditsAtom)
  if (own !== selections.newest) return false
  Object.assign(get(pickedProjectAtom), { projectId, details: loaded.data })
  let result = success()
  try {
    await get(editsAtom).run(() => take(invoke, get, id, projectId, loaded.data))
    await set(checkErrorsAgainAtom)
  } catch (exception) {
    result = failure(exception)
  }
  if (own !== selections.newest) return false
  set(resultAtom, result)
  return result.status === 'success'
})

async function take(invoke: Invoke, get: Getter, id: string, projectId: string, data: ProjectDetails) {
  const address = addressIn(data, get(draftFieldFamily('projectLocationId')))
  const place = projectPlace(data, address)
  await stored(invoke(ClearLocationFieldsUseCase, { id, isBuildingFound: true }))
  await stored(invoke(SetProjectDataUseCase, { id, data, primaryAddress: address }))
  await stored(invoke(SetProjectIdUseCase, { id, projectId }))
  await stored(invoke(SetProjectIsVerifiedUseCase, { id, isVerified: true }))
  await stored(invoke(SetProjectTypeUseCase, { id, projectType: ProjectType.Verified }))
  await stored(invoke(SetProjectNameUseCase, { id, name: data.name }))
  await stored(invoke(SetLocationTextUseCase, { id, locationText: place.locationText }))
  await stored(invoke(SetRegionUseCase, { id, region: place.region }))
  await stored(invoke(SetDistrictUseCase, { id, district: place.district }))
  await stored(invoke(SetHdbEstateUseCase, { id, hdbEstate: place.hdbEstate }))
  await stored(invoke(SetPostalCodeUseCase, { id, postalCode: place.postalCode, address }))
  await stored(invoke(SetNumberOfFloorUseCase, { id }))

  const subType = get(allPropertySubTypesAtom).find(({ code }) => code === data.property_type_code)
  const typeCode = subType?.parentCode ?? data.property_type_group
  const type = get(allPropertyTypesAtom).find(({ code }) => code === typeCode)
  await stored(invoke(SetPropertyTypeUseCase, { id, type: type?.code, text: type?.description }))
  const subTypeCode = subType?.code ?? data.property_type_code
  await stored(invoke(SetPropertySubTypeUseCase, { id, type: subTypeCode, text: subType?.description }))
  await stored(invoke(ReturnToBuildingUseCase, { id }))
}

/** The search text when the agent last entered an address by hand. Later corrections don't change it. */
const enteredAtom = atom(() => ({ searched: '' }))

/** For an address that the search doesn't find. Keeps a name that the agent has already entered by hand. */
export const enterManuallyActionAtom = atom(null, async (get, set, searched: string) => {
  const id = get(listingCreationIdAtom)
  if (!id) return
  set(leaveSelectionAtom)
  await set(settleEditsAtom)
  const isTypedIn = get(draftFieldFamily('projectType')) === ProjectType.Unverified
  const typed = isTypedIn ? get(draftFieldFamily('propertyName')) : null
  const entered = get(enteredAtom)
  const name = (searched !== entered.searched && searched) || typed || searched
  entered.searched = searched
  const invoke = get(invokeAtom)
  const hasProject = get(isProjectVerifiedAtom)
  const isLeft = hasProject || !get(draftFieldFamily('propertyName'))
  const keepsType = hasProject || get(isTypeForTypedInAtom)
  await get(editsAtom).run(async () => {
    if (hasProject) await stored(invoke(ClearLocationFieldsUseCase, { id }))
    await stored(invoke(SetProjectIsVerifiedUseCase, { id, isVerified: false }))
    await stored(invoke(SetProjectTypeUseCase, { id, projectType: ProjectType.Unverified }))
    await stored(invoke(SetPropertyNameUseCase, { id, propertyName: name }))
    await stored(invoke(SetLocationTextUseCase, { id, locationText: name }))
    if (!keepsType) await stored(invoke(SetPropertyTypeUseCase, { id }))
    if (isLeft) await stored(invoke(ReturnToBuildingUseCase, { id }))
  })
  await set(checkErrorsAgainAtom)
})

/** Clears the location when the agent starts the search over. */
export const clearLocationFieldsActionAtom = atom(null, async (get, set) => {
  const id = get(listingCreationIdAtom)
  if (!id) return
  await set(settleEditsAtom)
  const invoke = get(invokeAtom)
  await get(editsAtom).run(async () => {
    await stored(invoke(ClearLocationFieldsUseCase, { id }))
    await stored(invoke(SetLocationTextUseCase, { id, locationText: '' }))
    await stored(invoke(SetPropertyNameUseCase, { id, propertyName: '' }))
  })
})

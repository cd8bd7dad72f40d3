import { failure, Loading, type Result, success } from '@core/results/Result'
import { type Invoke, invokeAtom } from '@core/results/rootContainer'
import type { ProjectDetails } from '@service/project-details/ProjectDetails'
import { atom, type Getter } from 'jotai'
import { lastValueFrom, type Observable } from 'rxjs'
import { LoadProjectDetailsUseCase } from '../../draft/lookups/LoadProjectDetailsUseCase'
import { ProjectType } from '../../draft/ProjectType'
import { addressIn, projectLocation } from '../../draft/projectData'
import { hasOnlyName } from '../../draft/sections/ListingLocationRepository'
import { currentLocaleAtom } from '../../flow/accountAtoms'
import { draftFieldFamily, listingAtom } from '../../flow/draftAtoms'
import { listingCreationIdAtom } from '../../flow/routeAtoms'
import { checkErrorsAgainAtom } from '../bindCheck'
import { storedIn } from '../createSetUseCase'
import { editsAtom, flushEditsAtom } from '../edits'
import { SetNumberOfFloorUseCase } from '../unit-details/setUseCases'
import { isProjectVerifiedAtom } from './isProjectVerifiedAtom'
import { allPropertySubTypesAtom, allPropertyTypesAtom } from './options'
import { lastSelectedProjectAtom } from './projectDetailsAtoms'
import {
  ClearLocationFieldsUseCase,
  ReturnToBuildingUseCase,
  SetDistrictUseCase,
  SetHdbEstateUseCase,
  SetLocationTextUseCase,
  SetMaskedLocationUseCase,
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
import { canKeepPropertyTypeAtom } from './typeAtoms'

const awaitWrite = async (written: Observable<Result<void>>) => {
  const result = await lastValueFrom(written)
  if (result.status === 'failure') throw result.exception
}

const resultAtom = atom<Result<void> | undefined>(undefined)
const selectionsAtom = atom(() => ({ newest: 0 }))

/** Result of loading the project that the agent selected last. */
export const selectProjectResultAtom = atom(get => get(resultAtom))

/** Cancels the selection of a project that is still loading. */
export const cancelSelectionAtom = atom(null, (get, set) => {
  get(selectionsAtom).newest += 1
  set(resultAtom, undefined)
})

/**
 * Loads a project from the search, and then replaces the draft's location with it. Resolves to true if the draft has
 * the project and the agent hasn't cancelled or replaced the selection meanwhile.
 */
export const selectProjectActionAtom = atom(null, async (get, set, projectId: string): Promise<boolean> => {
  const id = get(listingCreationIdAtom)
  if (!id) return false
  // If the draft's project has no name, it couldn't be loaded when the draft was opened, so load it now.
  if (String(get(draftFieldFamily('projectId'))) === projectId && get(draftFieldFamily('projectName'))) return true
  const selections = get(selectionsAtom)
  const selectionNumber = ++selections.newest
  set(resultAtom, Loading)
  const invoke = get(invokeAtom)
  const loaded = await lastValueFrom(invoke(LoadProjectDetailsUseCase, { projectId, locale: get(currentLocaleAtom) }))
  if (selectionNumber !== selections.newest) return false
  if (loaded.status !== 'success') {
    set(resultAtom, loaded)
    return false
  }
  // Store pending edits first, because they belong to the old location.
  await set(flushEditsAtom)
  if (selectionNumber !== selections.newest) return false
  Object.assign(get(lastSelectedProjectAtom), { projectId, details: loaded.data })
  let result = success()
  try {
    await get(editsAtom).run(() => storeProject(invoke, get, id, projectId, loaded.data))
    await set(checkErrorsAgainAtom)
  } catch (exception) {
    result = failure(exception)
  }
  if (selectionNumber !== selections.newest) return false
  set(resultAtom, result)
  return result.status === 'success'
})

const propertyUseField = storedIn('unitDetailsPropertyUse')

async function storeProject(invoke: Invoke, get: Getter, id: string, projectId: string, data: ProjectDetails) {
  const address = addressIn(data, get(draftFieldFamily('projectLocationId')))
  const location = projectLocation(data, address)
  const hadProject = Boolean(get(draftFieldFamily('projectId')))
  const formerSubType = get(draftFieldFamily('propertySubType'))
  const propertyUse = get(draftFieldFamily('unitDetailsPropertyUse'))
  await awaitWrite(invoke(ClearLocationFieldsUseCase, { id, isBuildingFound: true }))
  await awaitWrite(invoke(SetProjectDataUseCase, { id, data, primaryAddress: address }))
  await awaitWrite(invoke(SetProjectIdUseCase, { id, projectId }))
  await awaitWrite(invoke(SetProjectIsVerifiedUseCase, { id, isVerified: true }))
  await awaitWrite(invoke(SetProjectTypeUseCase, { id, projectType: ProjectType.Verified }))
  await awaitWrite(invoke(SetProjectNameUseCase, { id, name: data.name }))
  await awaitWrite(invoke(SetLocationTextUseCase, { id, locationText: location.locationText }))
  await awaitWrite(invoke(SetRegionUseCase, { id, region: location.region }))
  await awaitWrite(invoke(SetDistrictUseCase, { id, district: location.district }))
  await awaitWrite(invoke(SetHdbEstateUseCase, { id, hdbEstate: location.hdbEstate }))
  await awaitWrite(invoke(SetPostalCodeUseCase, { id, postalCode: location.postalCode, address }))
  await awaitWrite(invoke(SetNumberOfFloorUseCase, { id }))

  const subType = get(allPropertySubTypesAtom).find(({ code }) => code === data.property_type_code)
  const typeCode = subType?.parentCode ?? data.property_type_group
  const type = get(allPropertyTypesAtom).find(({ code }) => code === typeCode)
  await awaitWrite(invoke(SetPropertyTypeUseCase, { id, type: type?.code, text: type?.description }))
  const subTypeCode = subType?.code ?? data.property_type_code
  await awaitWrite(invoke(SetPropertySubTypeUseCase, { id, type: subTypeCode, text: subType?.description }))
  // Storing the type has cleared the property use. Restore it if the agent had filled it in for the same type before
  // selecting any building.
  if (!hadProject && subTypeCode === formerSubType) {
    await awaitWrite(invoke(propertyUseField.set, propertyUseField.input(id, propertyUse)))
  }
  await awaitWrite(invoke(ReturnToBuildingUseCase, { id }))
}

/**
 * Search text at the agent's last switch to manual entry. If the text is still the same at the next switch, the
 * building keeps the name that was entered by hand.
 */
const lastManualEntryAtom = atom(() => ({ searched: '' }))

/**
 * Switches to manual entry for an address that the search doesn't find. A new search text becomes the building's name.
 * Otherwise, the name that the agent has already entered stays.
 */
export const enterManuallyActionAtom = atom(null, async (get, set, searched: string) => {
  const id = get(listingCreationIdAtom)
  if (!id) return
  set(cancelSelectionAtom)
  await set(flushEditsAtom)
  const isEnteredByHand = get(draftFieldFamily('projectType')) === ProjectType.Unverified
  const enteredName = isEnteredByHand ? get(draftFieldFamily('propertyName')) : null
  const lastEntry = get(lastManualEntryAtom)
  const name = (searched !== lastEntry.searched && searched) || enteredName || searched
  lastEntry.searched = searched
  const invoke = get(invokeAtom)
  const hasProject = get(isProjectVerifiedAtom)
  const listing = get(listingAtom)
  // Another name for a building with answers is a correction, so keep its answers.
  const isLeaving = hasProject || (listing && hasOnlyName(listing))
  const mayReturn = isLeaving || !get(draftFieldFamily('propertyName'))
  const canKeepType = hasProject || get(canKeepPropertyTypeAtom)
  await get(editsAtom).run(async () => {
    if (isLeaving) await awaitWrite(invoke(ClearLocationFieldsUseCase, { id }))
    // The exact location of offices is hidden by default. If the agent shows it, correcting the name must not hide it.
    if (!hasProject && listing?.maskedLocation === false) {
      await awaitWrite(invoke(SetMaskedLocationUseCase, { id, value: false }))
    }
    await awaitWrite(invoke(SetProjectIsVerifiedUseCase, { id, isVerified: false }))
    await awaitWrite(invoke(SetProjectTypeUseCase, { id, projectType: ProjectType.Unverified }))
    await awaitWrite(invoke(SetPropertyNameUseCase, { id, propertyName: name }))
    await awaitWrite(invoke(SetLocationTextUseCase, { id, locationText: name }))
    if (!canKeepType) await awaitWrite(invoke(SetPropertyTypeUseCase, { id }))
    if (mayReturn) await awaitWrite(invoke(ReturnToBuildingUseCase, { id }))
  })
  await set(checkErrorsAgainAtom)
})

/** Clears the location when the agent starts the search over. */
export const clearLocationFieldsActionAtom = atom(null, async (get, set) => {
  const id = get(listingCreationIdAtom)
  if (!id) return
  await set(flushEditsAtom)
  const invoke = get(invokeAtom)
  await get(editsAtom).run(async () => {
    await awaitWrite(invoke(ClearLocationFieldsUseCase, { id }))
    await awaitWrite(invoke(SetLocationTextUseCase, { id, locationText: '' }))
    await awaitWrite(invoke(SetPropertyNameUseCase, { id, propertyName: '' }))
  })
})

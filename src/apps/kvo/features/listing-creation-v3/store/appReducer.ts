import { Module, ModuleStatus } from '../../../base/constants/listingModules'
import { AppActions, type AppPayloads } from './actions'
import { createReducer, type Operations } from './createReducer'
import type { AppState, ModuleRecord } from './states'

type Operation<T extends keyof AppPayloads> = Operations<AppState, AppPayloads>[T]

const withModule = (state: AppState, index: number, changes: Partial<ModuleRecord>): AppState => ({
  ...state,
  modules: state.modules.map((each, place) => (place === index ? { ...each, ...changes } : each))
})

/** Moving forward completes the current module and unlocks the next one. */
export const updateActiveModule: Operation<typeof AppActions.UpdateActiveModule> = (state, { payload }) => {
  const { activeModuleIndex: active, modules } = state
  const { moduleIndex: target } = payload
  if (!modules[target] || target === active) return state
  const moved = { ...state, activeModuleIndex: target }
  if (target < active) return moved
  const left = withModule(moved, active, { status: ModuleStatus.Complete })
  const isOpen = modules[target].status !== ModuleStatus.Disabled
  return isOpen ? left : withModule(left, target, { status: ModuleStatus.Incomplete })
}

export const updateModulesStatus: Operation<typeof AppActions.UpdateModulesStatus> = (state, { payload }) => {
  const { errorModules, ignoredModules = [] } = payload
  const modules = state.modules.map(each => {
    if (each.name === Module.Preview || ignoredModules.includes(each.name)) return each
    const hasError = errorModules.includes(each.name)
    return { ...each, status: hasError ? ModuleStatus.Error : ModuleStatus.Complete, validate: hasError }
  })
  return { ...state, modules }
}

export const updateModule: Operation<typeof AppActions.UpdateModule> = (state, { payload }) =>
  withModule(state, payload.moduleIndex, { status: payload.status, validate: payload.validate })

export const updateModuleValidationStatus: Operation<typeof AppActions.UpdateModuleValidationStatus> = (
  state,
  { payload }
) => withModule(state, payload.moduleIndex, { validate: payload.validate })

export const updateProjectDetails: Operation<typeof AppActions.UpdateProjectDetails> = (state, { payload }) => ({
  ...state,
  projectDetail: payload
})

export const updateFieldPosition: Operation<typeof AppActions.UpdateFieldPosition> = (state, { payload }) => ({
  ...state,
  fieldPositions: { ...state.fieldPositions, [payload.field]: payload.layout }
})

const withModal = (state: AppState, changes: Partial<AppState['supendedImagesModal']>): AppState => ({
  ...state,
  supendedImagesModal: { ...state.supendedImagesModal, ...changes }
})

const withValidation = (state: AppState, changes: Partial<AppState['galleryModuleValidation']>): AppState => ({
  ...state,
  galleryModuleValidation: { ...state.galleryModuleValidation, ...changes }
})

export const appReducer = createReducer<AppState, AppPayloads>({
  [AppActions.UpdateLoadingMessageId]: (state, { payload }) => ({ ...state, loadingMessageId: payload }),
  [AppActions.UpdateActiveModule]: updateActiveModule,
  [AppActions.UpdateModulesStatus]: updateModulesStatus,
  [AppActions.UpdateModule]: updateModule,
  [AppActions.UpdateModuleValidationStatus]: updateModuleValidationStatus,
  [AppActions.UpdateProjectDetails]: updateProjectDetails,
  [AppActions.UpdateFieldPosition]: updateFieldPosition,
  [AppActions.UpdateScrollableErrorField]: (state, { payload }) => ({ ...state, scrollableErrorField: payload }),
  [AppActions.SetGalleryModuleValidation]: (state, { payload }) => withValidation(state, { hasMinimumImages: payload }),
  [AppActions.SetGallerySuspendedImagesValidation]: (state, { payload: { suspendedImages } }) =>
    withValidation(state, { suspendedImages }),
  [AppActions.SetGallerySuspendImagesModalVisibility]: (state, { payload }) => withModal(state, { isVisible: payload }),
  [AppActions.SetGallerySuspendImagesModalVisibilityIgnore]: (state, { payload }) =>
    withModal(state, { ignoreSuspendedImages: payload })
})

import type { ValidationResponse } from '../rules/validation'
import type { Lcv3Store } from '../store/Lcv3Store'
import type { FieldPath } from '../store/paths'
import type { ModuleName, ModuleRecord } from '../store/states'
import { type FieldsConfig } from '../tables/FieldConfig'
import { fieldsConfigs } from '../tables/market'

export interface FieldError extends ValidationResponse {
  field: FieldPath
}

/** What is wrong with each module. One that is in order has no entry; the gallery's is empty. */
export type ModuleErrors = { [M in ModuleName]?: FieldError[] }

export interface ListingCheck {
  store: Lcv3Store
  startIndex: number
  endIndex?: number
  allowDisabledModules?: boolean
  skipValidation?: (status: ModuleRecord['status']) => boolean
}

export const getModuleConfig = (module: ModuleName): FieldsConfig => fieldsConfigs[module] ?? {}

export const validateListing = async (_: ListingCheck): Promise<ModuleErrors> => ({})

/** Says which module has errors, and leads there. */
export const showAllModulesError = (
  _store: Lcv3Store,
  _errorModules: readonly ModuleName[],
  _ignoredModules: readonly ModuleName[] = []
): void => {}

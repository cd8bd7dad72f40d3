import { useLcv3Store } from '../store/useLcv3Store'
import type { ValidationRules } from '../tables/FieldConfig'
import type { ValidationMapperName } from '../tables/names'
import {
  type FieldRules,
  getValidationResponse,
  mapValidationsApiDataWithConfig,
  type ValidationResponse
} from './validation'

const passed = getValidationResponse()

export const useValidationRules = (validations?: ValidationRules, mapper?: ValidationMapperName): FieldRules =>
  mapValidationsApiDataWithConfig(useLcv3Store(), validations, mapper)

export const useValidation = (_value: unknown, _rules: FieldRules): ValidationResponse => passed

import type { Lcv3Store } from '../store/Lcv3Store'
import type { FieldPath } from '../store/paths'
import type { ValidationRules } from '../tables/FieldConfig'
import type { ValidationMapperName } from '../tables/names'

export interface ValidationResponse {
  hasError: boolean
  /** The rule that failed. */
  validationRule: string
  value: unknown
  message: { en: string; th: string }
}

/** A check that its field runs, since it asks a service. */
export interface ValidatorRecord {
  field: FieldPath
  /** Never rejects. Its messages are ids of texts. */
  callbackFn: (value: unknown) => Promise<Pick<ValidationResponse, 'hasError' | 'message'> & { response: null }>
  params: readonly []
}

/** All rules of a field: its own, and those that a mapper or the service adds. */
export interface FieldRules extends ValidationRules {
  maxCount?: number
  customApiValidator?: ValidatorRecord
  biasValidator?: { field: string; bias: true }
}

export const getValidationResponse = (
  hasError = false,
  validationRule = '',
  value: unknown = '',
  en = '',
  th = ''
): ValidationResponse => ({ hasError, validationRule, value, message: { en, th } })

/** What the service checks of a field, by the name that it has there, such as "unit_photos". */
export const getValidationRules = (_name: string, _store: Lcv3Store): FieldRules => ({})

export const mapValidationsApiDataWithConfig = (
  _store: Lcv3Store,
  validations: ValidationRules = {},
  _mapper?: ValidationMapperName
): FieldRules => validations

/** The first rule that fails. Checks that ask a service are left to the fields. */
export const validateRules = async (
  _value: unknown,
  _rules: FieldRules,
  _store: Lcv3Store
): Promise<ValidationResponse> => getValidationResponse()

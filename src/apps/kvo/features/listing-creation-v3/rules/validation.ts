import type { Lcv3Store } from '../store/Lcv3Store'
import type { FieldPath } from '../store/paths'
import type { ValidationRules } from '../tables/FieldConfig'
import type { ValidationMapperName } from '../tables/names'
import { getValidationResponse, type ValidationResponse } from './response'
import { ValidationFunctions } from './ValidationFunctions'
import { ValidationMapperFunctions } from './ValidationMapperFunctions'

export { getValidationResponse, type ValidationResponse } from './response'
export { getValidationRules } from './serverRules'

/** A validator that `validateRules` skips, because it may send a request. The field runs it separately. */
export interface ValidatorRecord {
  field: FieldPath
  /** Never rejects. The messages are text IDs. */
  callbackFn: (value: unknown) => Promise<Pick<ValidationResponse, 'hasError' | 'message'> & { response: null }>
  params: readonly []
}

/** All rules of a field: from its config, from a mapper and from the service. */
export interface FieldRules extends ValidationRules {
  maxCount?: number
  customApiValidator?: ValidatorRecord
  biasValidator?: { field: string; bias: true }
}

/**
 * Returns a field's rules in the order in which they are checked. `required` comes first, so that an empty field gets
 * the error message for missing answers.
 */
export function mapValidationsApiDataWithConfig(
  store: Lcv3Store,
  validations: ValidationRules = {},
  mapper?: ValidationMapperName
): FieldRules {
  const mapped = mapper && ValidationMapperFunctions[mapper]?.(store)
  const { required = false, type, ...others }: FieldRules = { ...mapped, ...validations }
  return { required: Boolean(required), type, ...others }
}

type AnyCheck = (value: unknown, parameter: unknown, store: Lcv3Store) => Promise<ValidationResponse>
const checks = ValidationFunctions as Readonly<Record<string, AnyCheck | undefined>>

/**
 * Resolves to the first rule that fails. Skips validators that send requests, because the fields run those themselves.
 */
export async function validateRules(value: unknown, rules: FieldRules, store: Lcv3Store): Promise<ValidationResponse> {
  for (const [name, parameter] of Object.entries(rules)) {
    if (!parameter) continue
    try {
      const response = await checks[name]?.(value, parameter, store)
      if (response?.hasError) return response
    } catch {
      // An invalid pattern from the service must not block the agent.
    }
  }
  return getValidationResponse()
}

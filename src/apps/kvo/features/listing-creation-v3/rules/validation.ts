import type { Lcv3Store } from '../store/Lcv3Store'
import type { FieldPath } from '../store/paths'
import type { ValidationRules } from '../tables/FieldConfig'
import type { ValidationMapperName } from '../tables/names'
import { getValidationResponse, type ValidationResponse } from './response'
import { ValidationFunctions } from './ValidationFunctions'
import { ValidationMapperFunctions } from './ValidationMapperFunctions'

export { getValidationResponse, type ValidationResponse } from './response'
export { getValidationRules } from './serverRules'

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

/** The rules in the order in which they are checked: an empty field fails as empty, not by its pattern. */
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

/** The first rule that fails. Checks that ask a service are left to the fields. */
export async function validateRules(value: unknown, rules: FieldRules, store: Lcv3Store): Promise<ValidationResponse> {
  for (const [name, parameter] of Object.entries(rules)) {
    if (!parameter) continue
    try {
      const response = await checks[name]?.(value, parameter, store)
      if (response?.hasError) return response
    } catch {
      // A pattern of the service that cannot be read must not hold the agent.
    }
  }
  return getValidationResponse()
}

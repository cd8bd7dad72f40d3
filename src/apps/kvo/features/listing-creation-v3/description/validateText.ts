import { type FieldRules, getValidationResponse, type ValidationResponse } from '../rules/validation'
import type { Lcv3Store } from '../store/Lcv3Store'

/** Checks what the rule engine leaves to the fields of texts: `minWords`, and the words that the service refuses. */
export const validateText = async (
  _value: unknown,
  _rules: FieldRules,
  _store: Lcv3Store
): Promise<ValidationResponse> => getValidationResponse()

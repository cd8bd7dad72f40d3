import { countWords } from '@feature/listing-creation/fields/description/countWords'
import { isDiscriminatory } from '../../../base/network/isDiscriminatory'
import { type FieldRules, getValidationResponse, type ValidationResponse } from '../rules/validation'
import type { Lcv3Store } from '../store/Lcv3Store'

/** Texts that failed their last check by the content validator. */
const rejectedTexts = new Set<unknown>()

/** Returns the content validator's last result for a text, without sending a request. */
export function recallVerdict(value: unknown, { biasValidator }: FieldRules): ValidationResponse {
  const message = 'description.biased'
  return biasValidator && rejectedTexts.has(value)
    ? getValidationResponse(true, 'biasValidator', value, message, message)
    : getValidationResponse()
}

/** Checks the rules that `validateRules` skips, because only texts have them: `minWords` and `biasValidator`. */
export async function validateText(value: unknown, rules: FieldRules, store: Lcv3Store): Promise<ValidationResponse> {
  const { minWords, biasValidator } = rules
  if (typeof value !== 'string' || !value) return getValidationResponse()
  if (minWords && countWords(value) < minWords) return getValidationResponse(true, 'minWords', minWords)
  // If the content validator is down, use its last result for this text. Accept texts that it has never rejected.
  const isRejected = biasValidator && (await isDiscriminatory(value, biasValidator.field, store.globals.locale))
  if (isRejected) rejectedTexts.add(value)
  else if (isRejected === false) rejectedTexts.delete(value)
  return recallVerdict(value, rules)
}

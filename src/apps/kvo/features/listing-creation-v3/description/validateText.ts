import { countWords } from '@feature/listing-creation/fields/description/countWords'
import { turnsPeopleAway } from '../../../base/network/turnsPeopleAway'
import { type FieldRules, getValidationResponse, type ValidationResponse } from '../rules/validation'
import type { Lcv3Store } from '../store/Lcv3Store'

/** Texts that the service has refused when it last answered about them. */
const refused = new Set<unknown>()

/** What is known of a text without another question, which may not be answered. */
export function recallVerdict(value: unknown, { biasValidator }: FieldRules): ValidationResponse {
  const message = 'description.biased'
  return biasValidator && refused.has(value)
    ? getValidationResponse(true, 'biasValidator', value, message, message)
    : getValidationResponse()
}

/** Checks what the rule engine leaves to the fields of texts: `minWords`, and the words that the service refuses. */
export async function validateText(value: unknown, rules: FieldRules, store: Lcv3Store): Promise<ValidationResponse> {
  const { minWords, biasValidator } = rules
  if (typeof value !== 'string' || !value) return getValidationResponse()
  if (minWords && countWords(value) < minWords) return getValidationResponse(true, 'minWords', minWords)
  // The service may be away for long; agents have to go on meanwhile.
  const isRefused = biasValidator && (await turnsPeopleAway(value, biasValidator.field, store.globals.locale))
  if (isRefused) refused.add(value)
  else if (isRefused === false) refused.delete(value)
  return recallVerdict(value, rules)
}

import { countWords } from '@feature/listing-creation/fields/description/countWords'
import { turnsPeopleAway } from '../../../base/network/turnsPeopleAway'
import { type FieldRules, getValidationResponse, type ValidationResponse } from '../rules/validation'
import type { Lcv3Store } from '../store/Lcv3Store'

/** Checks what the rule engine leaves to the fields of texts: `minWords`, and the words that the service refuses. */
export async function validateText(
  value: unknown,
  { minWords, biasValidator }: FieldRules,
  store: Lcv3Store
): Promise<ValidationResponse> {
  if (typeof value !== 'string' || !value) return getValidationResponse()
  if (minWords && countWords(value) < minWords) return getValidationResponse(true, 'minWords', minWords)
  // The service may be away for long; agents have to go on meanwhile.
  if (biasValidator && (await turnsPeopleAway(value, biasValidator.field, store.globals.locale))) {
    const message = 'description.biased'
    return getValidationResponse(true, 'biasValidator', value, message, message)
  }
  return getValidationResponse()
}

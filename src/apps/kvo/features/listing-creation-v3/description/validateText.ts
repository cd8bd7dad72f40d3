import { countWords } from '@feature/listing-creation/fields/description/countWords'
import { contentValidatorUrl } from '../../../base/addresses/serviceUrls'
import { COUNTRY } from '../../../base/constants/build'
import { logFailure } from '../../../base/logging/logFailure'
import { NetworkService } from '../../../base/network/NetworkService'
import { RequestError } from '../../../base/network/RequestError'
import { type FieldRules, getValidationResponse, type ValidationResponse } from '../rules/validation'
import type { Lcv3Store } from '../store/Lcv3Store'

/** Whether a text turns people away. The service may be away for long; agents have to go on meanwhile. */
async function isBiased(value: string, key: string, { globals }: Lcv3Store): Promise<boolean> {
  try {
    const { contain } = await NetworkService.post<{ contain?: boolean }>(
      `/${COUNTRY}/contents/contains/wordLists/racist`,
      { data: { contents: [{ key, value }] } },
      { headers: { 'Content-Type': 'application/json' } },
      contentValidatorUrl(globals.locale)
    )
    return contain === true
  } catch (error) {
    logFailure('Error while checking a text for words that turn people away', error)
    const answer = error instanceof RequestError ? error.response?.data : undefined
    return (answer as { statusCode?: number } | undefined)?.statusCode === 403
  }
}

/** Checks what the rule engine leaves to the fields of texts: `minWords`, and the words that the service refuses. */
export async function validateText(
  value: unknown,
  { minWords, biasValidator }: FieldRules,
  store: Lcv3Store
): Promise<ValidationResponse> {
  if (typeof value !== 'string' || !value) return getValidationResponse()
  if (minWords && countWords(value) < minWords) return getValidationResponse(true, 'minWords', minWords)
  if (biasValidator && (await isBiased(value, biasValidator.field, store))) {
    const message = 'description.biased'
    return getValidationResponse(true, 'biasValidator', value, message, message)
  }
  return getValidationResponse()
}

import { contentValidatorUrl } from '../../../../base/addresses/serviceUrls'
import { COUNTRY } from '../../../../base/constants/build'
import { logFailure } from '../../../../base/logging/logFailure'
import { NetworkService } from '../../../../base/network/NetworkService'
import { RequestError } from '../../../../base/network/RequestError'
import { stores } from '../../../../base/network/stores'
import { type CheckAnswer, Validation } from './Validation'
import { textOf } from './values'

/** Asks the service whether a text turns people away. */
export class RasistWordsValidation extends Validation {
  override isRemote = true

  async isValid(value: unknown): Promise<boolean | CheckAnswer> {
    const text = textOf(value)
    if (!text) return true
    try {
      const { contain } = await NetworkService.post<{ contain?: boolean }>(
        `/${COUNTRY}/contents/contains/wordLists/racist`,
        { data: { contents: [{ key: this.value || 'title', value: text }] } },
        { headers: { 'Content-Type': 'application/json' } },
        contentValidatorUrl(stores().appState.locale)
      )
      return contain !== true
    } catch (error) {
      logFailure('Error while validating field for rasist words', error)
      const answer = error instanceof RequestError ? error.response?.data : undefined
      const isRefused = (answer as { statusCode?: number } | undefined)?.statusCode === 403
      // The service may be away for long; agents have to save meanwhile.
      return isRefused ? false : { isValid: true, isUnanswered: true }
    }
  }
}

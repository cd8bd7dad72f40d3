import { isDiscriminatory } from '../../../../base/network/isDiscriminatory'
import { stores } from '../../../../base/network/stores'
import { type CheckResult, Validation } from './Validation'
import { textOf } from './values'

/** Checks on the server whether a text is discriminatory. */
export class RasistWordsValidation extends Validation {
  override isRemote = true

  async isValid(value: unknown): Promise<boolean | CheckResult> {
    const text = textOf(value)
    if (!text) return true
    const isRejected = await isDiscriminatory(text, String(this.value || 'title'), stores().appState.locale)
    // Accept the text if the service is down, because agents have to be able to save even during a long outage.
    return isRejected === undefined ? { isValid: true, hasNoResponse: true } : !isRejected
  }
}

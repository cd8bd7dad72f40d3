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
    // The service may be down for long, and agents still have to save.
    return isRejected === undefined ? { isValid: true, hasNoResponse: true } : !isRejected
  }
}

import { stores } from '../../../../base/network/stores'
import { turnsPeopleAway } from '../../../../base/network/turnsPeopleAway'
import { type CheckAnswer, Validation } from './Validation'
import { textOf } from './values'

/** Asks the service whether a text turns people away. */
export class RasistWordsValidation extends Validation {
  override isRemote = true

  async isValid(value: unknown): Promise<boolean | CheckAnswer> {
    const text = textOf(value)
    if (!text) return true
    const isRefused = await turnsPeopleAway(text, String(this.value || 'title'), stores().appState.locale)
    // The service may be away for long; agents have to save meanwhile.
    return isRefused === undefined ? { isValid: true, isUnanswered: true } : !isRefused
  }
}

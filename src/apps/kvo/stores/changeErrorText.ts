import { mayHaveSucceeded, wasNeverSent } from '@core/network/mayHaveSucceeded'
import type { TextId } from '../base/texts/Texts'

/** Returns the message for a change that has failed, or whose outcome is unknown. */
export function changeErrorText(error?: unknown): TextId {
  if (wasNeverSent(error)) return 'common.not_changed_offline'
  return error !== undefined && mayHaveSucceeded(error) ? 'common.change_unknown' : 'common.unexpected_error'
}

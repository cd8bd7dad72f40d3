import { mayHaveHappened, wasNeverSent } from '@core/network/mayHaveHappened'
import type { TextId } from '../base/texts/Texts'

/** What the agent is told of a change that has failed, or of which nobody knows what has become. */
export function changeFault(error?: unknown): TextId {
  if (wasNeverSent(error)) return 'common.not_changed_offline'
  return error !== undefined && mayHaveHappened(error) ? 'common.change_unknown' : 'common.unexpected_error'
}

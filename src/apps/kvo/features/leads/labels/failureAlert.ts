import type { AlertContent } from '../../../base/contexts/useGlobalAlertVimble'
import type { FormatMessage } from '../../../base/contexts/useLocalize'
import type { TextId } from '../../../base/texts/Texts'

/** Returns the alert for a change that failed, or whose outcome is unknown. */
export const failureAlert = (
  formatMessage: FormatMessage,
  isDone: false | undefined,
  failureTextId: TextId
): AlertContent =>
  isDone === false
    ? { color: 'red', heading: formatMessage({ id: failureTextId }) }
    : {
        color: 'orange',
        heading: formatMessage({ id: 'lead.labels.unknown' }),
        description: formatMessage({ id: 'lead.labels.unknown.desc' })
      }

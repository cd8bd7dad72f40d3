import { LABEL_NAME_MAX_LENGTH } from '../../../base/constants/leads'
import type { FormatMessage } from '../../../base/contexts/useLocalize'

/** Returns the error message for an invalid label name, or undefined if the name is valid. */
export function validateLabelName(
  name: string,
  formatMessage: FormatMessage,
  isDuplicate: boolean
): string | undefined {
  if (!name) return formatMessage({ id: 'market.watch.watchlist_no_name_error' })
  if (name.length > LABEL_NAME_MAX_LENGTH) {
    return formatMessage({ id: 'lead.labels.label_name_length_error' }, { limit: LABEL_NAME_MAX_LENGTH })
  }
  // The service uses both characters as separators.
  if (/[|;]/.test(name)) return formatMessage({ id: 'lead.labels.label_name_unsupported_chars_error' })
  return isDuplicate ? formatMessage({ id: 'lead.labels.label_duplicate_name_error' }) : undefined
}

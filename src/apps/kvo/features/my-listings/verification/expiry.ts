import { type DateValue, readDate } from '@core/dates/readDate'
import type { FormatMessage } from '../../../base/contexts/useLocalize'
import { type CountedTextId, localeSingularOrMultiple } from '../../../base/formats/localeSingularOrMultiple'
import type { TextId } from '../../../base/texts/Texts'
import { VerifiedListingStatus } from './VerifiedListingStatus'

/** A verification counts as expiring soon from this many days before its end. */
export const EXPIRING_SOON_THRESHOLD_DAYS = 14

const day = 86_400_000

/** Returns the number of whole days until a verification expires, rounded towards zero. */
export function getDaysUntilVLExpiry(date: DateValue): number {
  const end = readDate(date)?.valueOf() ?? Number.NaN
  // Adding 0 turns -0 into 0.
  return Math.trunc((end - Date.now()) / day) + 0
}

export const isVLExpiringSoon = (date: DateValue): boolean => getDaysUntilVLExpiry(date) <= EXPIRING_SOON_THRESHOLD_DAYS

export function getVLStatusText(
  status: VerifiedListingStatus,
  textLocaleKey: TextId | CountedTextId,
  expiryDate: DateValue | null | undefined,
  formatMessage?: FormatMessage
): string {
  if (!formatMessage) return ''
  if (status !== VerifiedListingStatus.ExpiringSoon || !expiryDate)
    return formatMessage({ id: textLocaleKey as TextId })
  // Don't show a negative number if the service is late to remove an expired verification.
  const days = Math.max(getDaysUntilVLExpiry(expiryDate), 0)
  return formatMessage({ id: localeSingularOrMultiple(textLocaleKey as CountedTextId, days) }, { days })
}

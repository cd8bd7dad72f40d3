import type { FormatMessage } from '../../../../base/contexts/useLocalize'
import type { TextId } from '../../../../base/texts/Texts'
import type { ModerationResult } from '../mediaRequests'

// Reasons for a suspension, by reason ID. The first list is for photos that a person has reviewed, and the second for
// photos that were only checked automatically.
export const PHOTO_MODERATED_DESCRIPTION_MAP: Partial<Record<string, TextId>> = {
  1: 'media_suspension_phone',
  2: 'media_suspension_watermark',
  '1-2': 'suspended_photo.phone_and_watermark'
}
export const PHOTO_NOT_MODERATED_DESCRIPTION_MAP: Partial<Record<string, TextId>> = {
  1: 'suspended_photo.seems_phone',
  2: 'suspended_photo.seems_watermark',
  '1-2': 'suspended_photo.seems_phone_and_watermark'
}

/** Returns why a photo is hidden from buyers. */
export function getSuspendedReason(
  formatMessage: FormatMessage,
  { moderatedAt, reasons }: Pick<ModerationResult, 'moderatedAt' | 'reasons'>
): string {
  const ids = reasons.map(({ reasonId }) => reasonId)
  const all = moderatedAt ? PHOTO_MODERATED_DESCRIPTION_MAP : PHOTO_NOT_MODERATED_DESCRIPTION_MAP
  const id = all[ids.join('-')] ?? PHOTO_NOT_MODERATED_DESCRIPTION_MAP[String(ids[0])]
  return formatMessage({ id: id ?? 'suspended_photo.default_reason' })
}

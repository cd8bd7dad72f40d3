import { failureReason } from '@core/result-screens/failureReason'
import { rejectedMembers } from '../../draft/rejectedMembers'
import type { TextKey, useTexts } from '../../texts/useTexts'

/** Title of the step in which the agent edits a field, by the field's name in the payload. */
const stepOf: Partial<Record<string, TextKey>> = {
  listingType: 'listing_type',
  dates: 'listing_type',
  lister: 'listing_type',
  cobroke: 'listing_type',
  lease: 'listing_type',
  referenceNumber: 'listing_type',
  location: 'location',
  project: 'location',
  unitDetails: 'unit_details',
  parkingFee: 'unit_details',
  price: 'price',
  referenceNote: 'description',
  media: 'gallery'
}

/** Returns the message for a listing that couldn't be saved. */
export function saveErrorText(exception: unknown, t: ReturnType<typeof useTexts>): string {
  const members = rejectedMembers(exception)
  const isRejected = (text: string) => members.some(member => member.startsWith(text))
  if (isRejected('headlines')) return t(isRejected('descriptions') ? 'save_refused_texts' : 'save_refused_headline')
  if (isRejected('descriptions')) return t('save_refused_description')
  const step = members.map(member => stepOf[member.split('.')[0]!]).find(Boolean)
  const rejectionText = () => (step ? t('save_refused_step', { step: t(step) }) : t('save_refused'))
  return failureReason(exception, () => (members.length > 0 ? rejectionText() : undefined))
}

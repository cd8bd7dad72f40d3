import { failureReason } from '@core/result-screens/failureReason'
import { rejectedMembers } from '../../draft/rejectedMembers'
import type { TextKey, useTexts } from '../../texts/useTexts'

/**
 * Title of the step in which the agent edits a field, by the field's path in the payload. A longer path takes precedence
 * over its beginning.
 */
const stepOf: Partial<Record<string, TextKey>> = {
  listingType: 'listing_type',
  dates: 'listing_type',
  lister: 'listing_type',
  cobroke: 'listing_type',
  lease: 'listing_type',
  'lease.yearRemaining': 'location',
  referenceNumber: 'listing_type',
  location: 'location',
  'location.address.block': 'unit_details',
  'location.address.floor': 'unit_details',
  'location.address.unit': 'unit_details',
  project: 'location',
  'project.metaByType.unverified.floors': 'unit_details',
  unitDetails: 'unit_details',
  'unitDetails.rentalType': 'listing_type',
  'unitDetails.isAvailableNow': 'listing_type',
  'unitDetails.directionCode': 'location',
  'unitDetails.titleType': 'location',
  'unitDetails.landTitleType': 'location',
  'unitDetails.isBumiLot': 'location',
  parkingFee: 'unit_details',
  price: 'price',
  referenceNote: 'description',
  media: 'gallery'
}

function stepFor(member: string): TextKey | undefined {
  const names = member.split('.')
  return names.map((_, index) => stepOf[names.slice(0, index + 1).join('.')]).findLast(Boolean)
}

/** Returns the message for a listing that couldn't be saved. */
export function saveErrorText(exception: unknown, t: ReturnType<typeof useTexts>): string {
  const members = rejectedMembers(exception)
  const isRejected = (text: string) => members.some(member => member.startsWith(text))
  if (isRejected('headlines')) return t(isRejected('descriptions') ? 'save_refused_texts' : 'save_refused_headline')
  if (isRejected('descriptions')) return t('save_refused_description')
  const step = members.map(stepFor).find(Boolean)
  const rejectionText = () => (step ? t('save_refused_step', { step: t(step) }) : t('save_refused'))
  return failureReason(exception, () => (members.length > 0 ? rejectionText() : undefined))
}

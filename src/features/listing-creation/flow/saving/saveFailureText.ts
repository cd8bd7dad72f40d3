import { failureReason } from '@core/result-screens/failureReason'
import { refusedPlaces } from '../../draft/refusedPlaces'
import type { TextKey, useTexts } from '../../texts/useTexts'

/** The step in which the agent edits each member of a listing. */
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
export function saveFailureText(exception: unknown, t: ReturnType<typeof useTexts>): string {
  const places = refusedPlaces(exception)
  const isRefused = (text: string) => places.some(place => place.startsWith(text))
  if (isRefused('headlines')) return t(isRefused('descriptions') ? 'save_refused_texts' : 'save_refused_headline')
  if (isRefused('descriptions')) return t('save_refused_description')
  const step = places.map(place => stepOf[place.split('.')[0]!]).find(Boolean)
  const refused = () => (step ? t('save_refused_step', { step: t(step) }) : t('save_refused'))
  return failureReason(exception, () => (places.length > 0 ? refused() : undefined))
}

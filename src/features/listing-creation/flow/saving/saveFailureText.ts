import { HTTPError } from '@core/network/errors'
import { failureReason } from '@core/result-screens/failureReason'
import type { useTexts } from '../../texts/useTexts'

/** The places in the listing that the server has refused. */
function refusedPlaces(exception: unknown): string[] {
  if (!(exception instanceof HTTPError)) return []
  const { error } = (exception.data ?? {}) as { error?: { details?: object } }
  return Object.keys(error?.details ?? {})
}

/** What an agent is told when the listing was not saved. */
export function saveFailureText(exception: unknown, t: ReturnType<typeof useTexts>): string {
  const places = refusedPlaces(exception)
  const isRefused = (text: string) => places.some(place => place.startsWith(text))
  if (isRefused('headlines')) return t(isRefused('descriptions') ? 'save_refused_texts' : 'save_refused_headline')
  if (isRefused('descriptions')) return t('save_refused_description')
  return failureReason(exception, () => (places.length > 0 ? t('save_refused') : undefined))
}

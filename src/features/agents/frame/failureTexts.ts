import { ConnectionError, HTTPError } from '@core/network/errors'
import { mayHaveHappened } from '@core/network/mayHaveHappened'
import { NotTakenError } from '../data/taken'
import type { TextKey } from '../texts/useAgentsTranslation'

/** What is true after a save that has failed: the service may have taken what it did not answer. */
export function failureTexts(exception: unknown): { title: TextKey; message: TextKey } {
  const error = exception instanceof Error && exception.cause instanceof HTTPError ? exception.cause : exception
  // Without a cause it was never sent.
  if (error instanceof ConnectionError && error.cause === undefined) {
    return { title: 'failed_to_save', message: 'failed_to_save_offline' }
  }
  return !(exception instanceof NotTakenError) &&
    mayHaveHappened(error instanceof HTTPError ? error.response.status : undefined)
    ? { title: 'save_unconfirmed', message: 'save_unconfirmed_retry' }
    : { title: 'failed_to_save', message: 'failed_to_save_retry' }
}

/** Whether the service may have done what it did not answer. */
export const isUnconfirmed = (exception: unknown): boolean => failureTexts(exception).title === 'save_unconfirmed'

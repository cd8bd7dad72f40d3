import { FailedRequest } from '@core/network/errors'

export const isNotFound = (error: unknown) => error instanceof FailedRequest && error.answer?.status === 404

/**
 * Reads a listing that may have become something else than the app knows. Where no status is named, services may look
 * among active listings alone.
 */
export async function inAnyStatus<T>(get: (statusCode?: string) => Promise<T>, statusCode?: string): Promise<T> {
  try {
    return await get(statusCode)
  } catch (error) {
    if (!isNotFound(error)) throw error
    return get('ACT,COMP,DEL,DRAFT,EXP,SUSP,PAUSE')
  }
}

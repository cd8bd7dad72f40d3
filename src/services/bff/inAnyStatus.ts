import { isNotFound } from '@core/network/isNotFound'

/** For a listing that may have changed since its status was read. */
export const anyStatus = 'ACT,COMP,DEL,DRAFT,EXP,SUSP,PAUSE'

/**
 * Reads a listing that may have become something else than the app knows. Where no status is named, services may look
 * among active listings alone.
 */
export async function inAnyStatus<T>(get: (statusCode?: string) => Promise<T>, statusCode?: string): Promise<T> {
  try {
    return await get(statusCode)
  } catch (error) {
    if (!isNotFound(error)) throw error
    return get(anyStatus)
  }
}

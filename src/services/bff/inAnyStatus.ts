import { isNotFound } from '@core/network/isNotFound'

/** Query value that matches a listing in any status. */
export const anyStatus = 'ACT,COMP,DEL,DRAFT,EXP,SUSP,PAUSE'

/**
 * Reads a listing whose status may have changed. Without a status, services may only look for active listings, so a 404
 * leads to a second request for any status.
 */
export async function inAnyStatus<T>(get: (statusCode?: string) => Promise<T>, statusCode?: string): Promise<T> {
  try {
    return await get(statusCode)
  } catch (error) {
    if (!isNotFound(error)) throw error
    return get(anyStatus)
  }
}

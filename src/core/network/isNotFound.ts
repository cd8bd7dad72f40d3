import { FailedRequest } from './errors'
import { isDefinitiveFailure } from './isDefinitiveFailure'

/** Whether the service returned a 404, for a missing record or an unknown endpoint. */
export const isNotFound = (error: unknown): boolean =>
  error instanceof FailedRequest && error.failedResponse?.status === 404 && isDefinitiveFailure(error)

import { FailedRequest } from './errors'
import { isVerdict } from './isVerdict'

/** Whether the service returned a 404, for a missing record or an unknown endpoint. */
export const isNotFound = (error: unknown): boolean =>
  error instanceof FailedRequest && error.answer?.status === 404 && isVerdict(error)

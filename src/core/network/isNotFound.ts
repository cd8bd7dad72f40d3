import { FailedRequest } from './errors'
import { isVerdict } from './isVerdict'

/** Whether the service knows nothing of what was asked for, or does not know the request. */
export const isNotFound = (error: unknown): boolean =>
  error instanceof FailedRequest && error.answer?.status === 404 && isVerdict(error)

import { FailedRequest } from './errors'
import { isDefinitiveFailure } from './isDefinitiveFailure'

/** The two formats in which services explain an error to users. */
interface ErrorBody {
  /** One message for everything, or one or more for each field. */
  errors?: string | Record<string, unknown> | null
  error?: { message?: unknown } | null
}

/** Messages with addresses, JSON or status codes are meant for developers. */
const isReadable = (text: unknown): text is string =>
  typeof text === 'string' && text.trim() !== '' && !/https?:|[{}<>]|\bstatus(Code)?\b|Exception|Error:/i.test(text)

/**
 * Returns the service's own message about why it rejected a request, if it has one for users. Otherwise, callers show
 * their own.
 */
export function reasonOf(error: unknown): string | undefined {
  if (!(error instanceof FailedRequest) || !isDefinitiveFailure(error)) return undefined
  const { errors, error: generalError } = (error.failedResponse?.data || {}) as ErrorBody
  const texts = typeof errors === 'object' && errors ? Object.values(errors).flat() : [errors ?? generalError?.message]
  return texts.filter(isReadable).slice(0, 2).join('. ') || undefined
}

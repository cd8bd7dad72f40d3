import { FailedRequest } from './errors'
import { isDefinitiveFailure } from './isDefinitiveFailure'

/** The two formats in which services explain an error to users. */
interface ErrorBody {
  /** One message for the whole request, or one or more messages for each field. */
  errors?: string | Record<string, unknown> | null
  error?: { message?: unknown } | null
}

/** Whether a message is meant for users. Messages with URLs, JSON or status codes are for developers. */
const isReadable = (text: unknown): text is string =>
  typeof text === 'string' && text.trim() !== '' && !/https?:|[{}<>]|\bstatus(Code)?\b|Exception|Error:/i.test(text)

/**
 * Returns the service's message about why it rejected a request, if it has one for users. Otherwise, callers show a
 * message of their own.
 */
export function reasonOf(error: unknown): string | undefined {
  if (!(error instanceof FailedRequest) || !isDefinitiveFailure(error)) return undefined
  const { errors, error: generalError } = (error.failedResponse?.data || {}) as ErrorBody
  const texts = typeof errors === 'object' && errors ? Object.values(errors).flat() : [errors ?? generalError?.message]
  return texts.filter(isReadable).slice(0, 2).join('. ') || undefined
}

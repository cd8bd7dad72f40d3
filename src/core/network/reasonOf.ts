import { FailedRequest } from './errors'
import { isDefinitiveFailure } from './isDefinitiveFailure'

/** The two formats in which services explain a refusal to users. */
interface Refusal {
  /** One message for everything, or one or more for each field. */
  errors?: string | Record<string, unknown> | null
  error?: { message?: unknown } | null
}

/** Messages with addresses, JSON or status codes are meant for developers. */
const isReadable = (text: unknown): text is string =>
  typeof text === 'string' && text.trim() !== '' && !/https?:|[{}<>]|\bstatus(Code)?\b|Exception|Error:/i.test(text)

/** The service's own message about a refusal, if it has one for users. Otherwise, callers show their own. */
export function reasonOf(error: unknown): string | undefined {
  if (!(error instanceof FailedRequest) || !isDefinitiveFailure(error)) return undefined
  const { errors, error: whole } = (error.answer?.data || {}) as Refusal
  const texts = typeof errors === 'object' && errors ? Object.values(errors).flat() : [errors ?? whole?.message]
  return texts.filter(isReadable).slice(0, 2).join('. ') || undefined
}

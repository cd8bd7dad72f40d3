import { FailedRequest } from './errors'
import { isVerdict } from './isVerdict'

/** The two forms in which services tell people why they refuse something. */
interface Refusal {
  /** One text for everything, or one or several for each field. */
  errors?: string | Record<string, unknown> | null
  error?: { message?: unknown } | null
}

/** Addresses, records and statuses are meant for developers. */
const isReadable = (text: unknown): text is string =>
  typeof text === 'string' && text.trim() !== '' && !/https?:|[{}<>]|\bstatus(Code)?\b|Exception|Error:/i.test(text)

/** What a service says to people of its refusal. For anything else, whoever asks has words of their own. */
export function reasonOf(error: unknown): string | undefined {
  if (!(error instanceof FailedRequest) || !isVerdict(error)) return undefined
  const { errors, error: whole } = (error.answer?.data || {}) as Refusal
  const texts = typeof errors === 'object' && errors ? Object.values(errors).flat() : [errors ?? whole?.message]
  return texts.filter(isReadable).slice(0, 2).join('. ') || undefined
}

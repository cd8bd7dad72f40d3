import { RequestError } from '../../../base/network/RequestError'

export type Failure = (message?: string) => unknown

/** The failure of a create that got no answer: the listing may be there. It is the id of a text. */
export const MAYBE_CREATED = 'edit_listings.maybe_created'

export class Unanswered extends Error {}

/** Whether the server may have done what it was asked for. */
export const isUnanswered = (error: unknown) => error instanceof RequestError && !error.response

/** What the server says of a failure: that of the first field, a text for all, or nothing. */
export function reasonOf(error: unknown): string | undefined {
  if (error instanceof Unanswered) return MAYBE_CREATED
  const body = error instanceof RequestError ? (error.response?.data as FailureBody | undefined) : undefined
  const { errors } = body ?? {}
  if (typeof errors === 'object' && errors !== null) {
    const [first] = Object.entries(errors)
    return first ? `${first[0]}: ${first[1]}` : ''
  }
  return errors ?? body?.error?.message
}

interface FailureBody {
  errors?: string | Record<string, unknown>
  error?: { message?: string }
}

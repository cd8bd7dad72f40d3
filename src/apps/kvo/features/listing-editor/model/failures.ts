import { NO_INTERNET_ERROR } from '../../../base/constants/network'
import { RequestError } from '../../../base/network/RequestError'

export type Failure = (message?: string) => unknown

/** Why something was not saved where the server has not said it, by the ids of its texts. */
export const SaveFault = {
  /** A create was not clearly answered: the listing may be there. */
  MaybeCreated: 'edit_listings.maybe_created',
  /** An update was not, and the listing could not be read either. */
  MaybeUpdated: 'edit_listings.maybe_updated',
  Offline: 'edit_listings.offline'
} as const
export type SaveFault = (typeof SaveFault)[keyof typeof SaveFault]

export const isSaveFault = (reason: string | undefined): reason is SaveFault =>
  Object.values<string | undefined>(SaveFault).includes(reason)

export class Unanswered extends Error {
  constructor(readonly fault: SaveFault) {
    super(fault)
  }
}

/** A `SaveFault`, or what the server says of a failure: that of the first field, a text for all, or nothing. */
export function reasonOf(error: unknown): string | undefined {
  if (error === NO_INTERNET_ERROR) return SaveFault.Offline
  if (error instanceof Unanswered) return error.fault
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

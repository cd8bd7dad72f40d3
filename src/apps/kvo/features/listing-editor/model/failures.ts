import { wasNeverSent } from '@core/network/mayHaveHappened'
import { reasonOf as saidOf } from '@core/network/reasonOf'

export type Failure = (message?: string) => unknown

/** Why something was not saved where the server has not said it, by the ids of its texts. */
export const SaveFault = {
  /** A create was not clearly answered: the listing may be there. */
  MaybeCreated: 'edit_listings.maybe_created',
  /** An update was not, and the listing does not show it yet. */
  MaybeUpdated: 'edit_listings.maybe_updated',
  Offline: 'edit_listings.offline',
  /** Something else was not, such as a new order of the photos. */
  Unknown: 'edit_listings.unknown'
} as const
export type SaveFault = (typeof SaveFault)[keyof typeof SaveFault]

export const isSaveFault = (reason: string | undefined): reason is SaveFault =>
  Object.values<string | undefined>(SaveFault).includes(reason)

export class Unanswered extends Error {
  constructor(readonly fault: SaveFault) {
    super(fault)
  }
}

/** A `SaveFault`, or what the server says of its refusal; nothing for other failures. */
export function reasonOf(error: unknown): string | undefined {
  if (wasNeverSent(error)) return SaveFault.Offline
  return error instanceof Unanswered ? error.fault : saidOf(error)
}

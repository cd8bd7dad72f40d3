import { wasNeverSent } from '@core/network/mayHaveSucceeded'
import { reasonOf as saidOf } from '@core/network/reasonOf'

export type Failure = (message?: string) => unknown

/** Failures without a message from the server, as IDs of the texts to show. */
export const SaveFault = {
  /** A create request had no clear response, so the listing may exist. */
  MaybeCreated: 'edit_listings.maybe_created',
  /** An update had no clear response, and the listing doesn't show it yet. */
  MaybeUpdated: 'edit_listings.maybe_updated',
  Offline: 'edit_listings.offline',
  /** Another change had no clear response, such as a new order of the photos. */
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

/** Returns a `SaveFault` or the server's message. Undefined for other failures. */
export function reasonOf(error: unknown): string | undefined {
  if (wasNeverSent(error)) return SaveFault.Offline
  return error instanceof Unanswered ? error.fault : saidOf(error)
}

import { wasNeverSent } from '@core/network/mayHaveSucceeded'
import { reasonOf as saidOf } from '@core/network/reasonOf'

export type FailureCallback = (message?: string) => unknown

/** Failures without a message from the server, as IDs of the texts to show. */
export const SaveErrorText = {
  /** A create request had no clear response, so the listing may exist. */
  MaybeCreated: 'edit_listings.maybe_created',
  /** An update had no clear response, and the listing doesn't show it yet. */
  MaybeUpdated: 'edit_listings.maybe_updated',
  Offline: 'edit_listings.offline',
  /** Another change had no clear response, such as a new order of the photos. */
  Unknown: 'edit_listings.unknown'
} as const
export type SaveErrorText = (typeof SaveErrorText)[keyof typeof SaveErrorText]

export const isSaveErrorText = (reason: string | undefined): reason is SaveErrorText =>
  Object.values<string | undefined>(SaveErrorText).includes(reason)

export class UnclearOutcomeError extends Error {
  constructor(readonly textId: SaveErrorText) {
    super(textId)
  }
}

/** Returns a `SaveErrorText` or the server's message. Undefined for other failures. */
export function reasonOf(error: unknown): string | undefined {
  if (wasNeverSent(error)) return SaveErrorText.Offline
  return error instanceof UnclearOutcomeError ? error.textId : saidOf(error)
}

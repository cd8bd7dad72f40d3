import { wasNeverSent } from '@core/network/mayHaveSucceeded'
import { reasonOf as saidOf } from '@core/network/reasonOf'

export type FailureCallback = (message?: string) => unknown

/** Text IDs of the errors for which the server has no message. */
export const SaveErrorText = {
  /** It is unknown whether a create request succeeded, so the listing may exist. */
  MaybeCreated: 'edit_listings.maybe_created',
  /** It is unknown whether an update succeeded, and the listing doesn't show the changes yet. */
  MaybeUpdated: 'edit_listings.maybe_updated',
  Offline: 'edit_listings.offline',
  /** It is unknown whether a change other than a save succeeded, such as a new order of the photos. */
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

/**
 * Returns the reason for a failed request, to show to the agent: a `SaveErrorText` or the server's message. Undefined
 * if the reason is unknown.
 */
export function reasonOf(error: unknown): string | undefined {
  if (wasNeverSent(error)) return SaveErrorText.Offline
  return error instanceof UnclearOutcomeError ? error.textId : saidOf(error)
}

import { key } from '@core/container/container'
import type { RefreshedSignIn, RenewalResponse } from './refreshSignIn'

/** The service's complete response to a renewal. */
export type WholeRenewalResponse = RenewalResponse & { idToken?: string | null }

/**
 * Copies a renewed sign-in to the flavour's own record. Called when a renewal starts, so that it can tell whether the
 * record changes in the meantime. The function that it resolves to is called with the new tokens, and without a
 * response if another tab or the flavour itself has renewed them.
 */
export interface CopyRefreshedTokens {
  (): Promise<(renewal: RefreshedSignIn, answer?: WholeRenewalResponse) => Promise<void>>
  /**
   * Resolves when the flavour's own pending requests have been answered. One of them may also have renewed the sign-in,
   * and then the refusal of this renewal means nothing.
   */
  untilAnswered?(): Promise<unknown>
}

export const copyRefreshedTokensId = key<CopyRefreshedTokens>('copyRefreshedTokens')

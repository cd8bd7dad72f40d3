import { key } from '@core/container/container'
import type { RefreshedSignIn, RefreshResponse } from './refreshSignIn'

/** The complete response to a token refresh. */
export type FullRefreshResponse = RefreshResponse & { idToken?: string | null }

/**
 * Copies refreshed tokens to the flavour's own record. Called when a refresh starts, so that it can tell whether the
 * record changes in the meantime. Resolves to a function that is called with the new tokens, and without a response if
 * another tab or the flavour itself has refreshed them.
 */
export interface CopyRefreshedTokens {
  (): Promise<(renewal: RefreshedSignIn, response?: FullRefreshResponse) => Promise<void>>
  /**
   * Resolves when the flavour's own pending requests have completed. One of them may also have refreshed the tokens,
   * and then the rejection of this refresh means nothing.
   */
  untilAnswered?(): Promise<unknown>
}

export const copyRefreshedTokensId = key<CopyRefreshedTokens>('copyRefreshedTokens')

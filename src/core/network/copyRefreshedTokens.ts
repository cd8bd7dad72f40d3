import { key } from '@core/container/container'
import type { RefreshedSignIn, RefreshResponse } from './refreshSignIn'

export type FullRefreshResponse = RefreshResponse & { idToken?: string | null }

/**
 * Copies refreshed tokens to the Kelvaro or Sembrio app, which stores its own copy. Call this before the refresh, so
 * that changes to the app's copy in the meantime are noticed. Then pass the new tokens to the returned function. Leave
 * out `response` if another tab or the app's own client has refreshed the tokens.
 */
export interface CopyRefreshedTokens {
  (): Promise<(renewal: RefreshedSignIn, response?: FullRefreshResponse) => Promise<void>>
  /**
   * Called after a rejected refresh. Waits for the pending requests of Sembrio's own client: if one of them has
   * refreshed the tokens, the agent stays signed in.
   */
  untilAnswered?(): Promise<unknown>
}

export const copyRefreshedTokensId = key<CopyRefreshedTokens>('copyRefreshedTokens')

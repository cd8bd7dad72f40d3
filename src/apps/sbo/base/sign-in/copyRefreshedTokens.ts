import type { CopyRefreshedTokens } from '@core/network/copyRefreshedTokens'
import { waitForPendingRequests } from './signedFetch'
import { readSignIn, refreshTokens, type SignIn } from './storedSignIn'

/** The stored tokens before the last refresh. */
let signInBeforeRefresh: SignIn | undefined

/**
 * Copies tokens that were refreshed by the features shared with Kelvaro, so that Sembrio's own requests use them, too.
 */
export const copyRefreshedTokens: CopyRefreshedTokens = Object.assign(
  async () => {
    const before = await readSignIn()
    signInBeforeRefresh = before
    return async ({ refreshToken: auth_rt }: { refreshToken: string }, response?: Tokens) => {
      // If there is no response, another tab or Sembrio's own client has already refreshed and stored the tokens.
      const { accessToken: auth_at, idToken } = response ?? {}
      if (before && auth_at) await refreshTokens({ auth_at, auth_idt: idToken ?? auth_at, auth_rt }, before)
    }
  },
  { untilAnswered: async () => signInBeforeRefresh && waitForPendingRequests(signInBeforeRefresh) }
)

interface Tokens {
  accessToken?: string
  idToken?: string | null
}

import type { CopyRefreshedTokens } from '@core/network/copyRefreshedTokens'
import { waitForPendingRequests } from './signedFetch'
import { readSignIn, refreshTokens, type SignIn } from './storedSignIn'

/** The sign-in as it was before the last token refresh. */
let signInBeforeRefresh: SignIn | undefined

/** Copies tokens that the shared features have refreshed into Sembrio's own record. */
export const copyRefreshedTokens: CopyRefreshedTokens = Object.assign(
  async () => {
    const before = await readSignIn()
    signInBeforeRefresh = before
    return async ({ refreshToken: auth_rt }: { refreshToken: string }, response?: Tokens) => {
      // Without a response, another tab or Sembrio itself has refreshed the tokens, and stored all three.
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
